#pragma once
#include <vector>

#include "engine/pools/Template.h"
#include "game/core/Config.h"
#include "game/core/NPCType.h"

namespace game {

#define COMPANION_SOUNDS(_) _(none, 0) _(PunchMedium, 1) _(HealOnce, 2) _(GunFire, 3) _(LanceAttack, 4) _(PunchLight, 5)
NAMED_ENUM(CompanionAttackSound, COMPANION_SOUNDS)

// What each companion brings into a fight, at the player's level 0 and more with each level.
struct CompanionConfig {
  struct Row {
    Companion companionType = Companion::none;
    float maxHP = 0, damage = 0;
    float blockRate = 0;  // how often a hit is blocked, 0 to 1
    float defense = 0;    // the part of a hit that is absorbed
    float ability = 0;    // what the healer gives back
    float cd = 0;         // seconds between two attacks
    float hpPerLevel = 0, damagePerLevel = 0, blockPerLevel = 0, defensePerLevel = 0;
    engine::Template attackParticle;  // the effect
    CompanionAttackSound companionAttackSound = CompanionAttackSound::none;
    bool aimMonster = true;  // the effect appears on the enemy

    template <class V> static void Describe(V& v) {
      FIELDS(companionType, maxHP, damage, blockRate, defense, ability, cd, hpPerLevel, damagePerLevel, blockPerLevel,
             defensePerLevel, attackParticle, companionAttackSound, aimMonster);
    }
  };
  std::vector<Row> companionInfoList;

  // Somebody without a row has no health and no harm in him.
  const Row& Of(Companion companion) const;

  template <class V> static void Describe(V& v) { FIELDS(companionInfoList); }
};

}  // namespace game
