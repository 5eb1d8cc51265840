#include "game/combat/EnergyBarController.h"

#include <cmath>

#include "engine/core/Time.h"
#include "game/combat/AttackingManager.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<EnergyBarController> known("EnergyBarController");

constexpr float kTrailFalls = 120;  // energy a second
constexpr float kSoonOver = 3;      // seconds before its end in which the help of a parry blinks

}  // namespace

void EnergyBarController::OnCreated() {
  AttackingManager::Instance().parryTrigger.Subscribe(this, &EnergyBarController::ShowEnergyRestorePS);
}

void EnergyBarController::ShowEnergyRestorePS(float) {
  PlayerData& player = PlayerData::Instance();
  player.currentEnergy += player.energyInstantRegParry;
  if (energyBarRestore) energyBarRestore->Play();
}

void EnergyBarController::SetEnergyCostOnAutoAttack() {
  PlayerData& player = PlayerData::Instance();
  energyCost_ = player.slash.curslashRange / player.slashBase * player.GetSlashCostBase();
}

void EnergyBarController::OnFrame() {
  PlayerData& player = PlayerData::Instance();
  ShowEnergyRegIcons();
  if (suppressBar) suppressBar->SetFill(player.auraCost() / player.maxEnergy);
  if (!player.IsBattle()) {
    energyCost_ = 0;  // what he cuts on his way costs nothing
    return energyBar->SetFill(1);
  }
  float delta = float(Time::delta), before = player.currentEnergy;
  player.parryBufferTime = std::max(0.f, player.parryBufferTime - delta);
  if (player.parryBufferTime == 0) player.parryBufferStack = 0;
  if (player.isAiming) {
    SetEnergyCostOnAutoAttack();
    energyBar->SetFill((player.currentEnergy - energyCost_) / player.maxEnergy);
  } else {
    player.currentEnergy -= std::exchange(energyCost_, 0);
    energyBar->SetFill(player.currentEnergy / player.maxEnergy);
    RegEnergy(delta);
  }
  player.currentEnergy = std::min(player.currentEnergy, player.curMaxEnergy());
  if (!energyBarBG) return;
  energyBarBG->SetFill(trail_.Follow(before, kTrailFalls * delta) / player.maxEnergy);
  energyCapsule->color = player.currentEnergy < 0 ? yellow : white;
}

void EnergyBarController::RegEnergy(float delta) {
  PlayerData& player = PlayerData::Instance();
  if (player.isCasting) return;
  player.currentEnergy += player.currentEnergyReg() * delta * (player.isBlock ? 0.5f : 1);
}

void EnergyBarController::ShowEnergyRegIcons() {
  const PlayerData& player = PlayerData::Instance();
  bool helps = player.IsBattle() && player.parryBufferTime > 0;
  float blink = player.parryBufferTime > kSoonOver ? 1 : 0.5f + std::fmod(float(Time::realNow), 0.5f);
  for (size_t i = 0; i < energyReg.size(); ++i) {
    energyReg[i]->object->SetActive(helps && int(i) < player.parryBufferStack);
    energyReg[i]->color.a = blink;
  }
}

}  // namespace game
