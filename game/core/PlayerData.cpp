#include "game/core/PlayerData.h"

#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"

namespace game {

void PlayerData::SetBattle(bool isBattle, bool forceToCall) {
  if (isBattle == isBattle_ && !forceToCall) return;
  isBattle_ = isBattle;
  OnBattle(isBattle);
}

bool PlayerData::IsListening() const {
  return isOnConversation && !(hasFreeHands && engine::Dialogue::Silence() > 0);
}

void PlayerData::SetAttackModeManual(bool isManual) {
  isAttackModeManual = isManual;
  OnAttackModeManul(isManual);
}

void PlayerData::ResetValue() {
  isOnBusy.Clear();
  isMenuOn.Set(Screen::place, false);  // the scene's own screens end with it
  isPickingUp = hasHitATrigger = false;
  isHealthRegOn = isLightningBladeOn = isFortificationOn = false;
  isInParriedState = isBlock = isShield = isExecutionOn = isCasting = isAiming = isKillerVisionOn = false;
  isDisableSelector = false;
  isPlayerPointerOn = isEnableMeleeShake = isLSActive = true;
  ResetHPAndEnergy();
  currentPressure = 0;
  currentLSTimer = lightningStrikeCD;
  currentKillVisionPoint = maxKillerVisionPoint * 0.5f;
  parryBufferTime = 0, parryBufferStack = 0;
  Intercept = 0, SlashStreak = 0;
  slash.SlashVector = slash.SlashMidPointPos = {};
  slash.SlashAngle = 0;
}

void PlayerData::ResetHPAndEnergy() { currentHP = maxHP, currentEnergy = maxEnergy; }

void PlayerData::TakeStatistics(const PlayerBaseSettings& statistics) {
  static_cast<PlayerBaseSettings&>(*this) = statistics;
}

// The lightning blade adds to the hit itself, not to what the streak adds.
float PlayerData::TotalDamage(const Slash& slash) const {
  float hit = SlashDamage * slash.damageModifier;
  return hit * SlashStreak * 0.03f + (isLightningBladeOn ? hit * lightningBladeModifier : hit);
}

float PlayerData::GetDamage(int streak) const {
  return SlashDamage * streak * 0.03f + (isLightningBladeOn ? SlashDamage * lightningBladeModifier : SlashDamage);
}

float PlayerData::GetSlashDamagePercentage() const { return GetDamage(SlashStreak) / GetDamage(1) * 100; }

float PlayerData::LightningStrikeDamage(float energy, int streak) const {
  float m = magicPower;
  return m * (energy * 0.012f + 1.25f) + (3 * m * (m / 35) + m * (m / 35) * float(streak) * 0.15f);
}

float PlayerData::currentEnergyReg() const {
  float regained = isFortificationOn ? energyReg * auraEnergyRegModifier : energyReg;
  float slow = isSlowDown ? regained * slowDownEffectness * slowDownStack : 0;
  float ice = isIce ? regained * iceEffectness : 0;
  return regained + energyRegPerStack * parryBufferStack - slow - ice;
}

// Every attribute begins at 10.
int PlayerData::GetPlayerLevel() const {
  int level = -50;
  for (const char* name : {"Aggressive", "Calm", "Courage", "Energetic", "Insight"})
    level += engine::Use<engine::StoryStore>().Int(std::string("Attributes.") + name);
  return level;
}

void PlayerData::TakeDamage(float damage) {
  if (isExecutionOn) return;
  damage *= 1 - defense;
  if (isIce) damage += damage * iceEffectness;
  OnDamage(damage);
  currentHP -= damage;
}

void PlayerData::CompanionTakeDamage(float damage, float blockDamage) {
  if (!isExecutionOn) OnCompanionDamage(damage, blockDamage);
}

}  // namespace game
