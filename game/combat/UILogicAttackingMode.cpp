#include "game/combat/UILogicAttackingMode.h"

#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<UILogicAttackingMode> known("UILogicAttackingMode");

void UILogicAttackingMode::AwakeInit() { Init(PlayerData::Instance().isAttackModeManual); }

void UILogicAttackingMode::Init(bool isManual) {
  if (button) button->picture = pictures.at(isManual ? 0 : 1);
}

void UILogicAttackingMode::SetState(bool isManual) {
  Init(isManual);
  PlayerData::Instance().SetAttackModeManual(isManual);
  Play("MenuClick");
  if (button) Punch(Shakeable::Size(&button->object->transform), {0.3f, 0.3f, 0}, 0.3);
}

void UILogicAttackingMode::Toggole() { SetState(!PlayerData::Instance().isAttackModeManual); }

}  // namespace game
