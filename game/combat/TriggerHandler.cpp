#include "game/combat/TriggerHandler.h"

#include "engine/core/Time.h"
#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<TriggerHandler> known("TriggerHandler");

void TriggerHandler::OnCreated() {
  if (!onHit.Empty()) OnTrigger.Subscribe(this, &TriggerHandler::TellScene);
}

void TriggerHandler::Slice(const Slash& slash) {
  if (std::exchange(currentFrame_, engine::Time::frame) == engine::Time::frame) return;
  const PlayerData& player = PlayerData::Instance();
  AttackType type = player.isLightningBladeOn ? AttackType::lightningBlade : AttackType::slash;
  OnTrigger({player.TotalDamage(slash), type, slash});
}

void TriggerHandler::LightStrikeDamage(float damage) {
  OnTrigger({damage, AttackType::lightningStrike, PlayerData::Instance().slash});
}

// The released slash lies there one step after the blade has hit; that touch is the same blow.
void TriggerHandler::OnTriggerEnter2D(const engine::Contact2D&) {
  if (!enableTriggerDetection || engine::Time::frame - currentFrame_ <= 1) return;
  const PlayerData& player = PlayerData::Instance();
  OnTrigger({player.TotalDamage(player.slash), AttackType::slash, player.slash});
}

void TriggerHandler::OnDisabled() {
  if (object->Tag() == "Slice") disableAndSliceTrigger();
}

}  // namespace game
