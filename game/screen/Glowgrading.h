#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The effects that lie over the main camera's picture.
class Glowgrading : public UILogicBase {
 public:
  virtual void ResetToDefault() = 0;
  // The light in which the dead come back, after a delay.
  virtual void BackFromParallel(float delay) = 0;
};

}  // namespace game
