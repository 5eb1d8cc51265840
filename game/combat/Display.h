#pragma once
#include "game/combat/UILogicAura.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/UIProxy.h"

namespace game {

// Both sides of the display at once.
inline void SetDisplay(Hides why, bool isActive) {
  UIProxy::Call(&UILogicSkillUI::SetRightUI, why, isActive);
  UIProxy::Call(&UILogicAura::SetLeftUIobj, why, isActive);
}

}  // namespace game
