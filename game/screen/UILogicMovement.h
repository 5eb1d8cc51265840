#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The four arrows that lead out of a scene.
class UILogicMovement : public UILogicBase {
 public:
  // Takes every action off the arrows.
  virtual void RemoveListeners() = 0;
};

}  // namespace game
