/*
 * Takes a coin from its leap to the moment it is picked up. Whether the coin object is active is
 * the only record of its being left, so Show switches the visible parts and the collider together.
 * AddCoin pays one coin to the Store by itself, whereas HideCoin pays nothing and leaves the
 * counting to its caller.
 */
#include "game/combat/rewards/AddCoinAfterBattle.h"

#include "engine/core/Random.h"
#include "engine/input/Tap.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<AddCoinAfterBattle> known("AddCoinAfterBattle");

constexpr Vec3 kLeaps{0, 0.5f, 0};
constexpr float kShadowBelow = 0.25f, kShadowDark = 0.3f;
constexpr double kFlight = 1.2, kAppears = 1;

}  // namespace

void AddCoinAfterBattle::Show(bool isShown) {
  for (auto& part : {coin, coinShadow, coinLoop}) part->SetActive(isShown);
  object->Get<Collider2D>()->SetEnabled(isShown);  // nobody touches what he has taken
}

void AddCoinAfterBattle::ShowCoin(Vec3 from, Vec3 to) {
  Show(true);
  smokeEffect->Play();
  object->transform.SetPosition(from + kLeaps);
  Jump(&object->transform, to, 0.4f, 2, kFlight).Ease(OutCubic);
  // 900, give or take up to 30, so that coins thrown together don't spin alike.
  Spin(&coin->transform, {0, 900.f + float(Random::Int(-30, 30)), 0}, kAppears).Ease(OutCubic);
  // A coin that was shown before still has the alpha its last fade left, so both sprites start
  // again from nothing.
  coinSr->color.a = 0;
  Fade(coinSr, 1, kAppears);
  coinShadow->transform.SetLocalPosition({0, -kShadowBelow, 0});
  coinShadowSr->color.a = 0;
  Fade(coinShadowSr, kShadowDark, kAppears);
}

void AddCoinAfterBattle::OnPointerClick(const PointerEvent&) {
  // AddCoin doesn't ask whether the coin is still there, so this check keeps a tap from being paid
  // twice.
  if (Selector::IsOn() && IsThisCoinLeft()) AddCoin();
}

void AddCoinAfterBattle::AddCoin() {
  HideCoin();
  Store::Instance().AddItem("Coin", false, 1, false);
  Play("coin");
}

void AddCoinAfterBattle::HideCoin() {
  coinExplode->Play();
  Show(false);
}

}  // namespace game
