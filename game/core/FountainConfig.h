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
    NUMBERS_IN(maxHP, maxEnergy, energyGen, defense, attackPower, magicPower, lsCD, teamBonus)
  };
  LevelUp courage, aggressive, energetic, calm, insight;
  std::vector<int> coinCost;  // of the first purchase, the second, ...

  template <class V> static void Describe(V& v) { FIELDS(courage, aggressive, energetic, calm, insight, coinCost); }
};

}  // namespace game
