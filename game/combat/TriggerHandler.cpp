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
  struckAt_ = engine::Time::now;
  const PlayerData& player = PlayerData::Instance();
  AttackType type = player.isLightningBladeOn ? AttackType::lightningBlade : AttackType::slash;
  OnTrigger({player.TotalDamage(slash), type, slash});
}

void TriggerHandler::LightStrikeDamage(float damage) {
  OnTrigger({damage, AttackType::lightningStrike, PlayerData::Instance().slash});
}

// The released slash lies there for a tenth of a second. What it has hit meanwhile, or the blade before it, may turn in
// it and touch it again: that is the same blow.
void TriggerHandler::OnTriggerEnter2D(const engine::Contact2D& contact) {
  constexpr double kLies = 0.15;
  bool isSlash = contact.other && contact.other->object->layer == engine::Layer::PlayerWeapon;
  if (!enableTriggerDetection || !isSlash || engine::Time::now - struckAt_ < kLies) return;
  struckAt_ = engine::Time::now;
  const PlayerData& player = PlayerData::Instance();
  OnTrigger({player.TotalDamage(player.slash), AttackType::slash, player.slash});
}

void TriggerHandler::OnDisabled() {
  if (object->Tag() == "Slice") disableAndSliceTrigger();
}

}  // namespace game
