#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The title screen.
class UILogicMainMenu : public UILogicBase {
 public:
  virtual void UpdateText() = 0;
};

}  // namespace game
