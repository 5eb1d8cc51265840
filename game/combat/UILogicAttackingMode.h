#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The switch between the own hand and the blade that aims.
class UILogicAttackingMode : public UILogicBase {
 public:
  virtual void Init(bool isManual) = 0;
};

}  // namespace game
