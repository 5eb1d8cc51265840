#pragma once
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Collider2D.h"

namespace game {

// A circle of chalk round something that can be talked to or used. It is gone while the player can't attend to it, and
// while a tap on the thing would do nothing. Taps are refused by themselves then, so the thing keeps its collider: the
// blade and the ring find it by that.
// Whoever taps into a circle means what it lies round, also where only ground or a wall is to be seen there.
class ChalkCircleController : public engine::Component {
 public:
  // For good: the thing stays tappable without a circle, or can't be tapped any more.
  void ForceCircleOff() { Settle(true); }
  void DisableParentCollider() { Settle(false); }

  // The thing that is meant by a tap at this place of the window: null outside of circles, and where something lies on
  // the ground inside of one.
  static engine::Ref<engine::Component> MeantAt(engine::Vec2 screen);

  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(sprites);
    OPERATIONS(ForceCircleOff, DisableParentCollider);
  }

 private:
  bool IsOfUse() const;
  float DistanceTo(engine::Vec2 screen) const;
  bool IsDrawnOn(const engine::Object& sheet) const;
  void Settle(bool tappable);

  std::vector<engine::Picture> sprites;  // one of them, by chance
  engine::Ref<engine::Collider2D> parentCollider;
  engine::Ref<engine::SpriteRenderer> sr;
  bool isUpdatingCircle = true;
  bool wasFree_ = false, isOfUse_ = false;
};

}  // namespace game
