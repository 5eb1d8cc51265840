#pragma once
#include <vector>

#include "engine/graphics/LineRenderer.h"
#include "engine/objects/References.h"
#include "engine/physics/Physics2D.h"
#include "engine/tweens/Tween.h"
#include "game/combat/TriggerHandler.h"
#include "game/screen/Ropes.h"

namespace game {

// What the strings of a web and the thread of a spider share: a rope that can be hit, and that fades.
class SpiderThread : public engine::Component {
 public:
  void OnCreated() override;
  void OnDisabled() override;
  template <class V> static void Describe(V&) {}

 protected:
  void Push(const Slash& slash);
  void Fade(float to, double seconds);

  engine::Ref<RopeBridge3D> ropeBridge3D;
  engine::Ref<LineCollision> lineCollision;
  engine::Ref<engine::LineRenderer> lr;
  float originalAlpha = 1;
  engine::Tween fade;
};

// One string of a thrown web. It slows the player as long as it holds; cuts part it.
class WebString : public SpiderThread {
 public:
  void SetHP(float hp) { maxHP = currentHP = hp; }
  // Whole again, and sticky.
  void ResetWebString();
  // Lets go of the player and fades.
  void FadeOut();
  bool Holds() const { return isThisStingAlive; }

  void OnCreated() override;
  void OnFrame() override;
  void OnDisabled() override;
  template <class V> static void Describe(V& v) { FIELDS(maxHP); }

 private:
  void BeHit(const Blow& blow);
  void Flash();
  void LetGo();
  float maxHP = 50, currentHP = 50, slowdownTimer = 0;
  bool isThisStingAlive = false;
};

// The thread on which a spider comes down. Slashes push it, nothing cuts it.
class RetrieveWebString : public SpiderThread, public engine::ContactHandler2D {
 public:
  // The spider has landed.
  void UpdateWebstring();
  void FadeOut() { Fade(0, 1); }
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { OPERATIONS(UpdateWebstring); }
};

// One web: a lump flies at the player, and its strings stick left and right of him, above and below.
class SpiderWebController : public engine::Component {
 public:
  void ThrowSpiderWeb();
  void SetWebHP(float hp);
  // Its spider is dead: nothing holds any more.
  void FadeOutAll();

  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    FIELDS(startingPoint, endPoints, webStringArray, webMissle, maxX, minX, maxY, minY);
  }

 private:
  void ShootWeb();
  void ThrowEndPoint();
  void UpdateCollider();
  engine::Vec3 RandomPos() const;

  engine::Ref<engine::Object> startingPoint, webMissle;
  std::vector<engine::Ref<engine::Object>> endPoints;
  std::vector<engine::Ref<WebString>> webStringArray;
  float maxX = 1.2f, minX = -1.2f, maxY = 0.6f, minY = -0.6f;
};

}  // namespace game
