#include "game/combat/UILogicAura.h"

#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<UILogicAura> known("UILogicAura");

void UILogicAura::SetLeftUIobj(bool isActive) {
  if (leftUIobj) leftUIobj->SetEnabled(isActive);
}

void UILogicAura::SetSettingButton(bool isActive) {
  if (settingsButtons) settingsButtons->SetActive(isActive);
}

void UILogicAura::TurnOffAllAura() {
  PlayerData& player = PlayerData::Instance();
  player.isHealthRegOn = player.isLightningBladeOn = player.isFortificationOn = false;
}

void UILogicAura::UnlearnAura(AuraType type) {
  TurnOffAllAura();
  SetLearned(type, false);
}

void UILogicAura::SetLearned(AuraType type, bool isLearned) {
  bool PlayerData::*const learned[] = {&PlayerData::isHealingAuraLearn, &PlayerData::isLightningBladeAuraLearn, &PlayerData::isFortificationAuraLearn};
  PlayerData::Instance().*learned[size_t(type)] = isLearned;
  UpdateAuraLearn();
}

void UILogicAura::UpdateAuraLearn() {
  PlayerData& player = PlayerData::Instance();
  if (cap1) cap1->SetActive(!player.isHealingAuraLearn);
  if (cap2) cap2->SetActive(!player.isLightningBladeAuraLearn);
  if (cap3) cap3->SetActive(!player.isFortificationAuraLearn);
}

}  // namespace game
