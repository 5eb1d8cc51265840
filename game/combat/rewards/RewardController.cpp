#include "game/combat/rewards/RewardController.h"

#include "engine/core/Signals.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/pools/Pools.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<RewardController> known("RewardController");

constexpr double kBreath = 2;    // seconds between the last blow and the coins
constexpr float kArrow = 0.42f, kBeside = 0.26f;  // from the middle to the first coin, and on to the next

// To the right and to the left of the arrow in turn.
float Aside(int coin) { return (kArrow + kBeside * float(coin / 2)) * (coin % 2 ? -1.f : 1.f); }

}  // namespace

void RewardController::OnCreated() {
  Subscribe<BattleManager::MinionBattleEnd>(this, &RewardController::Done);
  FSM::Instance().StateOut.Subscribe(this, &RewardController::AutoPickup);
  PlayerData::Instance().OnBattle.Subscribe(this, &RewardController::OnBattle);
}

// Nobody fights over what lies about.
void RewardController::OnBattle(bool isBattle) {
  if (isBattle) AutoPickupItem();
}

void RewardController::Done(const BattleManager::MinionBattleEnd& end) {
  int count = Config<RewardConfig>().GetCoinNum(end.minionType);
  toCome_ += count;
  showCoinSeq_ = Sequence().Wait(kBreath).Call([this, count, x = end.itemDropPos.x] {
    if (toCome_ < count) return;  // the scene was left, and they were paid there
    toCome_ -= count;
    Throw({x, coinLandYValue, 0}, {0, coinLandYValue, 0}, count);
  });
  showCoinSeq_.Link(object);
}

void RewardController::AddCoins(Vec3 startPos, Vec3 finalPos, int count) { Throw(startPos, finalPos, count); }

void RewardController::Throw(Vec3 from, Vec3 to, int count) {
  for (int i = 0; i < count; ++i) {
    Ref<AddCoinAfterBattle> coin = Spawn("Rewards", coinPrefab, from)->Get<AddCoinAfterBattle>(Where::Below);
    coin->ShowCoin(from, to + Vec3{Aside(i), 0, 0});
    coinList_.push_back(coin);
  }
  if (count > 0) Play("ChestDrop");
}

void RewardController::AutoPickupItem() {
  int found = std::exchange(toCome_, 0);
  showCoinSeq_.Kill();
  for (auto& coin : coinList_) {
    if (!coin || !coin->IsThisCoinLeft()) continue;
    coin->HideCoin();
    ++found;
  }
  coinList_.clear();
  if (found == 0) return;
  Store::Instance().AddItem("Coin", false, found, false);
  Play("coin");
}

bool RewardController::isCoinAcquired(CoinLocation place) const {
  return place != CoinLocation::None && Use<StoryStore>().Bool(RewardConfig::VariableOf(place));
}

void RewardController::AcquiredCoin(CoinLocation place) {
  if (place != CoinLocation::None) Use<StoryStore>().Set(RewardConfig::VariableOf(place), true);
}

}  // namespace game
