#pragma once
#include <vector>

#include "game/core/Config.h"
#include "game/core/Numbers.h"
#include "game/core/PlayerData.h"

namespace game {

// What one level of each of the five attributes does to the player, and what levels cost at the fountain.
struct FountainConfig {
  struct LevelUp {
    // Raises the player's statistics by `levels`, downwards too; they stay within their bounds.
    void Apply(PlayerBaseSettings& player, int levels = 1) const;
    NUMBERS_IN(LevelUp, maxHP, maxEnergy, energyGen, defense, attackPower, magicPower, lsCD, teamBonus)
  };
  LevelUp courage, aggressive, energetic, calm, insight;
  std::vector<int> coinCost;  // of the first purchase, the second, ...

  template <class V> static void Describe(V& v) {
    v.Field("courage", &FountainConfig::courage);
    v.Field("aggressive", &FountainConfig::aggressive);
    v.Field("energetic", &FountainConfig::energetic);
    v.Field("calm", &FountainConfig::calm);
    v.Field("insight", &FountainConfig::insight);
    v.Field("coinCost", &FountainConfig::coinCost);
  }
};

}  // namespace game
