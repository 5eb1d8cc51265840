#include "game/combat/KillerVisionController.h"

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "game/combat/AttackingManager.h"
#include "game/core/PlayerData.h"

namespace game {
namespace {

const engine::Known<KillerVisionController> known("KillerVisionController");

constexpr float kDrained = 10;   // points a second while it lasts
constexpr float kForParry = 5;

}  // namespace

void KillerVisionController::OnCreated() {
  PlayerData& player = PlayerData::Instance();
  player.OnBattle.Subscribe(this, &KillerVisionController::SetKillerVisionActive);
  player.OnDamage.Subscribe(this, &KillerVisionController::GainKillerVisionPointByAttacked);
  AttackingManager::Instance().parryTrigger.Subscribe(this, &KillerVisionController::GainKillerVisionPointByParry);
}

void KillerVisionController::SetKillerVisionActive(bool isBattle) {
  if (isBattle) return;
  engine::Broadcast(KillerVision{false});
  SetKillerVisionButtonActive(false);
}

void KillerVisionController::SetKillerVisionButtonActive(bool isReady) {
  isKillerVisionReady_ = isReady;
  if (shinyButtonParticle) shinyButtonParticle->SetActive(isReady);
}

void KillerVisionController::GainKillerVisionPointByAttacked(float damage) {
  PlayerData::Instance().currentKillVisionPoint += damage;
}
void KillerVisionController::GainKillerVisionPointByParry(float) {
  PlayerData::Instance().currentKillVisionPoint += kForParry;
}

void KillerVisionController::KillerVisionButtonPress() {
  if (!isKillerVisionReady_) return;
  SetKillerVisionButtonActive(false);
  if (shinyButtonParticleExplode) shinyButtonParticleExplode->Play();
  engine::Broadcast(KillerVision{true});
}

void KillerVisionController::OnFrame() {
  PlayerData& player = PlayerData::Instance();
  float fill = player.IsBattle() ? player.currentKillVisionPoint / player.maxKillerVisionPoint : 0;
  if (fillBarImage) fillBarImage->SetFill(fill);
  if (!player.IsBattle()) return;
  bool isOn = player.isKillerVisionOn;
  float change = isOn ? -kDrained : player.GetKillerVisionGain();
  float points = player.currentKillVisionPoint + change * float(engine::Time::delta);
  player.currentKillVisionPoint = engine::Clamp(points, 0, player.maxKillerVisionPoint);
  SetKillerVisionButtonActive(!isOn && player.currentKillVisionPoint >= player.maxKillerVisionPoint);
  if (isOn && player.currentKillVisionPoint <= 0) engine::Broadcast(KillerVision{false});
}

}  // namespace game
