#pragma once
#include "engine/animation/Animator.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"

namespace game {

// Takes things of a scene away while something else has the player: they can be neither seen nor touched, but stay what
// they are. What isn't named is left alone.
class Hiding : public engine::Component {
 public:
  engine::Ref<engine::SpriteRenderer> sr;
  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::Collider2D> collider2D;
  template <class V> static void Describe(V& v) { FIELDS(sr, rootAnimator, collider2D); }

 protected:
  void Show(bool isShown);
};

class DisableComponentInBattle : public Hiding {
 public:
  void ChangeState(bool isBattle) { Show(!isBattle); }
  void OnFrame() override;
};

class DisableComponentInConversation : public Hiding {
 public:
  std::vector<engine::Ref<engine::SpriteRenderer>> srArray;
  void ConversationStart() { ChangeState(false); }
  void ConversationEnd() { ChangeState(true); }
  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    Hiding::Describe(v);
    FIELDS(srArray);
  }

 private:
  void ChangeState(bool isShown);
};

// In talks, fights, menus, changes of scene, and whenever the player is busy.
class DisabloeComponentWhenBusy : public Hiding {
 public:
  engine::Ref<engine::Object> go;  // switched off as a whole
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    Hiding::Describe(v);
    FIELDS(go);
  }
};

}  // namespace game
