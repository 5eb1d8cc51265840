#pragma once
#include "engine/physics/Collider3D.h"
#include "engine/pools/Template.h"
#include "game/core/AudioManager.h"
#include "game/combat/AttackingManager.h"
#include "game/combat/ConditionManager.h"

namespace game {

// On everything that flies at the player: what it does to him when it arrives.
class Damage : public engine::Component {
 public:
  float damage = 0, blockDamage = 0, parryDamage = 0;
  BlockSoundType blockSoundType = BlockSoundType::spell;
  ConditionManager::ConditionType condition = ConditionManager::ConditionType::None;  // what a hit leaves behind
  engine::Ref<engine::Object> thrower;

  void SetDamage(float hit, float block) {
    damage = hit;
    blockDamage = block;
  }
  template <class V> static void Describe(V& v) { FIELDS(damage, blockDamage, parryDamage, blockSoundType, condition); }
};

// What is seen when it arrives.
class ParticleExplosion : public engine::Component {
 public:
  engine::Template ExplosionOnBlock, ExplosionOnHit;
  bool inOnBlade = true;  // the first one bursts at the blade, not where the thing was
  template <class V> static void Describe(V& v) { FIELDS(ExplosionOnBlock, ExplosionOnHit, inOnBlade); }
};

// The player's body, as things that fly meet it.
class PlayerCollider3D : public engine::Component, public engine::ContactHandler3D {
 public:
  void OnTriggerEnter3D(const engine::Contact3D& contact) override;
  template <class V> static void Describe(V&) {}
};

}  // namespace game
