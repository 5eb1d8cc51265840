/*
 * Lets scenery pay out coins by a tap or by blows. Both ways stop early once the spot is acquired
 * and otherwise end in Give, which throws the coins through RewardController and records the place
 * there. OnStart reads that record back, so a spot emptied on an earlier visit starts as taken.
 */
#include "game/combat/rewards/CoinSpots.h"

#include "engine/input/Tap.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {
namespace {

const Known<ClickToGetItem> knownClick("ClickToGetItem");
const Known<HitToGetItem> knownHit("HitToGetItem");

constexpr double kTrembles = 0.2, kFades = 1;

}  // namespace

void CoinSpot::OnStart() {
  isAcquired_ = RewardController::Instance().isCoinAcquired(coinLocation);
  if (isAcquired_ && disappearIfAcquire) object->SetActive(false);
}

void CoinSpot::OnFrame() {
  // An emptied spot loses its collider here, which is why a sliceable one switches this component
  // off in HitTrigger.
  if (auto collider = object->Get<Collider2D>()) collider->SetEnabled(!isAcquired_ && Selector::IsOn());
}

void CoinSpot::Tremble(float strength) { Shake(&object->transform, strength, kTrembles); }

void CoinSpot::Give() {
  // Marked before the check, so that of two spots with the same place both count as taken, though
  // only the first one pays.
  isAcquired_ = true;
  auto& rewards = RewardController::Instance();
  if (rewards.isCoinAcquired(coinLocation)) return;
  rewards.AddCoins(startTrans->transform.Position(), endTrans->transform.Position(), coinNum);
  rewards.AcquiredCoin(coinLocation);
}

void CoinSpot::FadeAway() {
  auto sprite = object->Get<SpriteRenderer>();
  if (sprite && disappearIfAcquire) Fade(sprite, 0, kFades).OnEnd([this] { object->SetActive(false); });
}

void ClickToGetItem::GetCoin() {
  if (IsAcquired()) return;
  Tremble(ShakingPower);
  Give();
  FadeAway();
}

void HitToGetItem::OnCreated() {
  currentHP_ = maxHP;
  if (auto part = object->Get<TriggerHandler>()) part->OnTrigger.Subscribe(this, &HitToGetItem::HitTrigger);
}

void HitToGetItem::HitTrigger(const Blow& blow) {
  if (IsAcquired()) return;
  // The slash's range counts up to 1: with a ShakingPower of 1 and a range of 0.5 the strength is
  // 0.05.
  if (blow.type == AttackType::slash) Tremble(ShakingPower * Clamp01(blow.slash.curslashRange) / 10);
  if (blow.type == AttackType::lightningStrike) Play("lightningStrikeImpact");
  currentHP_ -= blow.damage;
  // With 200 points, blows of 90 leave 110, then 20, then -70, and the third one brings out the
  // coins.
  if (currentHP_ > 0) return;
  Give();
  if (!sliceable) return FadeAway();
  object->SetTag("Slice");
  SetEnabled(false);  // the blade goes on meeting it
}

}  // namespace game
