/*
 * Each frame weighs what the running auras add against what drains away, and shows the result by
 * tint and needle. At the maximum the pressure falls to zero and the auras are shut off for ten
 * seconds; the needle spins as long and shows no pressure until it is done.
 */
#include "game/combat/hud/PressureMeter.h"

#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<PressureMeter> known("PressureMeter");

constexpr float TIME_TO_DISABLE_AURA = 10;
constexpr float kEmpty = 40, kSweep = -160;  // degrees of the needle, and from there to full
constexpr float kSpins = 5960;               // degrees that it turns while nothing goes
constexpr float kLeastTint = 0.2f;

}  // namespace

void PressureMeter::OnFrame() {
  PlayerData& player = PlayerData::Instance();
  Weigh(float(Time::delta));
  float share = player.currentPressure / player.maxPressure;
  // At half pressure the tint is half way from the default color to `finalColor`; below a fifth it
  // stays at 0.2.
  pressureMeter->color = Color{} + (finalColor - Color{}) * std::max(share, kLeastTint);
  if (player.currentPressure >= player.maxPressure) Overheat();
  else if (!spinning_.IsRunning()) pointer->transform.SetLocalEuler({0, 0, kEmpty + kSweep * share});
}

void PressureMeter::Weigh(float delta) {
  PlayerData& player = PlayerData::Instance();
  float gain = -player.pressureDegen * delta;
  if (player.isHealthRegOn) gain += player.pressureGenFromHealing * delta;
  if (player.isFortificationOn) gain += player.pressureGenFromFortification * delta;
  // Rest stores no credit below zero, and the upper end is just enough for `Overheat`.
  player.currentPressure = Clamp(player.currentPressure + gain, 0, player.maxPressure);
}

void PressureMeter::Overheat() {
  PlayerData::Instance().currentPressure = 0;
  if (smoke) smoke->Play();
  Play("pressureMeterbreak");
  UIProxy::Call(&UILogicAura::TurnOffAllAuraForAShortTime, TIME_TO_DISABLE_AURA);
  pointer->transform.SetLocalEuler({0, 0, kEmpty});
  spinning_ = Spin(&pointer->transform, {0, 0, kEmpty + kSpins}, TIME_TO_DISABLE_AURA).Ease(Linear).Link(object);
}

}  // namespace game
