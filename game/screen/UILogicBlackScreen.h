#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The black that hides a change of scene, and the feather that writes while the next one loads.
class UILogicBlackScreen : public UILogicBase {
 public:
  virtual void SetBlackScreen(bool isOn) = 0;
  virtual void SetLoadingFeather(bool isOn) = 0;
};

}  // namespace game
