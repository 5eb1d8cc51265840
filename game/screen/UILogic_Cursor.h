#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The mouse cursor's picture.
class UILogic_Cursor : public UILogicBase {
 public:
  virtual void SetDefaultCursor() = 0;
};

}  // namespace game
