#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The picture of death.
class UILogicDead : public UILogicBase {
 public:
  virtual void SetBlackImage(bool isOn) = 0;
  virtual void SetBlackColorFadeOut() = 0;
};

}  // namespace game
