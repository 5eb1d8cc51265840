#pragma once
#include "engine/audio/SoundInstance.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Collider2D.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// A fireball of the knight, from its pool: it grows and wanders for some seconds, opens its eyes, and leaps at the
// player. Cut down before it arrives, it harms nobody.
class KnightFireBall : public engine::Component {
 public:
  float XMax = 2.3f, XMin = -1.5f, YMax = 0.23f, YMin = -0.5f;  // where it may wander to
  float timeMax = 10, timeMin = 8, MaxHP = 150, damage = 0;

  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;
  void OnDestroyed() override;
  template <class V> static void Describe(V& v) {
    FIELDS(XMax, XMin, YMax, YMin, timeMax, timeMin, MaxHP, damage);
    FIELDS(fireBall, eyes, body, fireBallDestory, fireOnBlock, fireOnHit);
  }

 private:
  void Moving();
  void LookAtPlayer();
  void Attack();
  void Release();
  void FireballTrigger(const Blow& blow);
  void FireBallDestoried();

  engine::Ref<engine::Object> fireBall, eyes;  // what burns and swells, and what says that it comes
  engine::Ref<engine::Collider2D> body;
  engine::Ref<engine::ParticleSystem> fireBallDestory;
  engine::Template fireOnBlock, fireOnHit;
  engine::SoundInstance burningSound_;
  engine::Sequence look_, flash_;
  engine::Vec3 size_;
  float currentHP_ = 0;
};

}  // namespace game
