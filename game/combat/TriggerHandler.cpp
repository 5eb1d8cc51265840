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

// The blade leaves its slash in the air for a tenth of a second. A turning part may touch that slash several times,
// even after the blade itself has hit it. All within `kLies`, a little longer than the slash is there, is one blow.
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
