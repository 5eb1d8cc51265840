#pragma once
#include <map>
#include <string>

#include "game/core/Config.h"
#include "game/core/NPCType.h"

namespace game {

// A coin that lies somewhere once in a game.
#define COIN_LOCATIONS(_)                                                                           \
  _(None, 0) _(PlazaMorningTree1, 20) _(ShopsMorningTree1, 21) _(ShopsNightWindow, 22)              \
  _(JapShrineRoof, 50) _(ToForest3Interior1GoodBeToAlive, 70) _(MistForestMiddleBattle1_3, 100)     \
  _(Desert3Cactus1, 101) _(Desert3SunsetCactus1, 102) _(Desert3SunsetCactus2, 103)                  \
  _(Desert3NightCactus1, 104) _(Desert3CycleCactus1, 105) _(Desert3CycleCactus2, 106)               \
  _(Sewer1Mid, 200) _(Sewer2Left1, 201) _(Sewer2Left2, 202) _(Sewer1Right, 203)
NAMED_ENUM(CoinLocation, COIN_LOCATIONS)

struct RewardConfig {
  std::map<MinionSpawnerType, int> coins;  // by the spawner whose last minion fell
  int usual = 0;                           // for those that aren't named there

  int GetCoinNum(MinionSpawnerType spawner) const;
  // The story variable that says whether the coin of a place was taken.
  static std::string VariableOf(CoinLocation place) { return "CoinSpots." + engine::NameOf(place); }

  template <class V> static void Describe(V& v) { FIELDS(coins, usual); }
};

}  // namespace game
