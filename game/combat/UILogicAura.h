#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The auras at the left, with the settings button.
class UILogicAura : public UILogicBase {
 public:
  virtual void SetLeftUIobj(bool isActive) = 0;
  virtual void SetSettingButton(bool isActive) = 0;
  virtual void TurnOffAllAura() = 0;
  // Shows which auras have been learned.
  virtual void UpdateAuraLearn() = 0;
};

}  // namespace game
