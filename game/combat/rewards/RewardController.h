#pragma once
#include <vector>

#include "engine/objects/References.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/BattleManager.h"
#include "game/combat/RewardConfig.h"
#include "game/combat/rewards/AddCoinAfterBattle.h"
#include "game/core/FSMState.h"

namespace game {

// Pays for won fights and for what scenes hide: coins that jump out and lie about. What the player leaves lying is his
// all the same when he goes.
class RewardController : public engine::Component, public MonoSingleton<RewardController> {
 public:
  // Throws coins from one place to another.
  void AddCoins(engine::Vec3 startPos, engine::Vec3 finalPos, int count);
  // Takes up all that lie.
  void AutoPickupItem();

  // A place that gives its coins once in a game.
  bool isCoinAcquired(CoinLocation place) const;
  void AcquiredCoin(CoinLocation place);

  void OnCreated() override;
  template <class V> static void Describe(V& v) { FIELDS(coinPrefab, coinLandYValue); }

 private:
  void Done(const BattleManager::MinionBattleEnd& end);
  void AutoPickup(FSMState) { AutoPickupItem(); }
  void OnBattle(bool isBattle);
  void Throw(engine::Vec3 from, engine::Vec3 to, int count);

  engine::Template coinPrefab;
  float coinLandYValue = -1;
  std::vector<engine::Ref<AddCoinAfterBattle>> coinList_;  // those that lie in this scene
  engine::Sequence showCoinSeq_;
  int toCome_ = 0;  // coins of a won fight that haven't jumped out yet
};

}  // namespace game
