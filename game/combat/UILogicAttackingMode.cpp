#include "game/combat/UILogicAttackingMode.h"

#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<UILogicAttackingMode> known("UILogicAttackingMode");

void UILogicAttackingMode::AwakeInit() { Init(PlayerData::Instance().isAttackModeManual); }

void UILogicAttackingMode::SetState(bool isManual) {
  Init(isManual);
  PlayerData::Instance().SetAttackModeManual(isManual);
  Play(&AudioConfig::MenuClick);
}

}  // namespace game
