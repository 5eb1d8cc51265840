#pragma once
#include "engine/animation/Animator.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"

namespace game {

// Guests and things of the murder rooms and of the Blood Moon that move, and even hurt, but never fight.

// A foot that comes through the ceiling when the room says so.
class GhostBigFoot : public engine::Component {
 public:
  void Attack() { rootAnimator->SetTrigger("Attack"); }
  // The next room has a whole ceiling.
  void Mend() { rootAnimator->SetTrigger("Mend"); }

  // Called by its clip: the warning, and the stamp.
  void ShowIncomingAttack();
  void AttackPlayer();
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, dustPS);
    OPERATIONS(Attack, ShowIncomingAttack, AttackPlayer);
  }

 private:
  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::ParticleSystem> dustPS;
};

// He has smoke instead of a beard, and with every answer the room holds more of it. Talks let him smoke, too.
class GhostOldMan : public engine::Component {
 public:
  void PlayCloud() { cloud->Play(); }
  void StopCloud() { cloud->Stop(); }
  void PlayFog() { PlayFogWithAmount(currentFogAmount += 4.5f); }
  void PlayFogWithAmount(float amount);
  void Smoke();

  template <class V> static void Describe(V& v) {
    FIELDS(cloud, fog, rootAnimator);
    OPERATIONS(PlayCloud, StopCloud, PlayFog, PlayFogWithAmount, Smoke);
  }

 private:
  engine::Ref<engine::ParticleSystem> cloud, fog;
  engine::Ref<engine::Animator> rootAnimator;
  float currentFogAmount = 0;  // born a second
};

// Keeps looking at one point of the world.
class LookAtRotation : public engine::Component {
 public:
  void OnFrame() override { object->transform.LookAt(targetPos); }
  template <class V> static void Describe(V& v) { FIELDS(targetPos); }

 private:
  engine::Vec3 targetPos;
};

// They all look at the one who taps.
class EyesInAJar : public engine::Component {
 public:
  void Click();
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, bubblePs);
    OPERATIONS(Click);
  }

 private:
  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::ParticleSystem> bubblePs;
};

// It would like to say something.
class HeadInAJar : public engine::Component {
 public:
  void PlayBubble() { bubblePS->Play(); }
  template <class V> static void Describe(V& v) {
    FIELDS(bubblePS);
    OPERATIONS(PlayBubble);
  }

 private:
  engine::Ref<engine::ParticleSystem> bubblePS;
};

}  // namespace game
