#pragma once
#include "engine/core/Event.h"
#include "engine/core/Math.h"
#include "game/core/Halt.h"
#include "game/core/PlayerBaseSettings.h"
#include "game/core/Singleton.h"
#include "game/core/Slash.h"

namespace game {

// The lowest and the highest value that levels can give a statistic.
struct Bounds {
  float least, most;
  float Clamp(float value) const { return value < least ? least : value > most ? most : value; }
};

// Why exploration waits.
enum class Busy {
  scene,    // a scripted moment; a plain `isOnBusy = true` means this
  card,     // a found item is shown
  closeUp,  // something is looked at closely
};
// Which screens lie over the picture.
enum class Screen {
  place,  // one of the scene's own: a map, a shop, the fountain; a plain `isMenuOn = true` means this
  book,
  settings,
  saves,
};

// Vazev as the fight and the menus see him: his statistics, what is left of his strength, what he is doing, and the
// formulas on these numbers. Everybody reads and writes the fields directly; only battle mode and the attack mode
// change through their operations, because others listen.
class PlayerData : public Singleton<PlayerData>, public PlayerBaseSettings {
 public:
  engine::Event<bool> OnBattle;                   // a battle begins or ends
  engine::Event<float> OnDamage;                  // what really reached the player
  engine::Event<float, float> OnCompanionDamage;  // damage, and damage when blocked
  engine::Event<> OnConversationStart;
  engine::Event<bool> OnAttackModeManul;
  engine::Event<> OnSheathedStroke;               // he wanted to cut, and the blade is in its scabbard

  static constexpr Bounds kHP{100, 400}, kEnergy{100, 150}, kEnergyReg{20, 30}, kDefense{0, 0.5f}, kAttack{20, 30},
      kMagicPower{30, 45}, kLSCD{6, 7}, kTeamBonus{0, 1};

  // What is left, and what he has gathered.
  float currentHP = 100, currentEnergy = 100, currentPressure = 0;
  float currentLSTimer = 0, currentKillVisionPoint = 0;
  float parryBufferTime = 0;
  int parryBufferStack = 0;  // recent parries, 0 to 3; each speeds up the energy
  int SlashStreak = 0;
  Slash slash;  // that he draws, or drew last
  bool hasHitATrigger = false;
  engine::Vec3 PlayerPosition{0, 0, -3};  // where attacks aim
  float Intercept = 0;                    // the depth at which the pointer touches the world

  // What he is doing.
  bool isInParriedState = false, isBlock = false, isShield = false, isExecutionOn = false;
  bool isCasting = false, isAiming = false, isLSActive = true, isKillerVisionOn = false;
  Halt<Screen> isMenuOn;
  Halt<Busy> isOnBusy;
  bool isOnConversation = false, isPickingUp = false, isSheath = false;
  bool hasFreeHands = false;  // he may use the blade as long as a talk only waits
  bool isPlayerPointerOn = true, isEnableMeleeShake = true, isDisableSelector = false;
  bool isHealthRegOn = false, isLightningBladeOn = false, isFortificationOn = false;

  // Conditions; only their manager writes them.
  bool isDizzy = false, isFire = false, isPoison = false, isSlowDown = false, isIce = false;
  int slowDownStack = 0;
  float slowDownEffectness = 0, iceEffectness = 0;

  bool isMenuManagerOn() const { return isMenuOn.Is(Screen::book); }
  bool isSettingsManagerOn() const { return isMenuOn.Is(Screen::settings); }
  bool isSaveAndLoadMenuOn() const { return isMenuOn.Is(Screen::saves); }
  bool IsBattle() const { return isBattle_; }
  bool IsListening() const;  // to a talk, which keeps his hands still
  // Tells everybody only on a change, or always when forced.
  void SetBattle(bool isBattle, bool forceToCall = false);
  void SetAttackModeManual(bool isManual);
  // Every change of scene: full health and energy, a ready lightning strike, nothing under way.
  void ResetValue();
  void ResetHPAndEnergy();
  // Takes over statistics: those of the configuration at the start and on the title, those of a save.
  void TakeStatistics(const PlayerBaseSettings& statistics);

  float TotalDamage(const Slash& slash) const;
  float GetDamage(int streak) const;
  float GetSlashDamagePercentage() const;  // against the first slash of a streak
  float GetSlashPoiseDamage(const Slash& slash) const { return PoiseDamage * slash.damageModifier; }
  float GetSlashCostBase() const { return isKillerVisionOn ? slashCost * 0.5f : slashCost; }
  float GetKillerVisionGain() const { return isBlock ? killerVisionPointReg * 2 : killerVisionPointReg; }
  float LightningStrikeDamage() const { return LightningStrikeDamage(currentEnergy, SlashStreak); }
  float LightningStrikeDamage(float energy, int streak = 0) const;
  float currentEnergyReg() const;  // a second; below zero when slowed down enough
  float currenthealthReg() const { return isHealthRegOn ? auraHealthReg : 0; }
  float currenthealthDec() const { return isFortificationOn ? auraHealthDec : 0; }
  float auraCost() const { return 30.f * (isHealthRegOn + isLightningBladeOn + isFortificationOn); }
  float curMaxEnergy() const { return maxEnergy - auraCost(); }
  int GetPlayerLevel() const;

  // Takes a hit, after defense and ice. Health may fall below zero; the health bar sees to it.
  void TakeDamage(float damage);
  void CompanionTakeDamage(float damage, float blockDamage);

 private:
  bool isBattle_ = false;
};

}  // namespace game
