#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The main camera: its rest position, its shakes and zooms.
class UILogicCamera : public UILogicBase {
 public:
  // Back to rest, at once.
  virtual void ResetMainCameraPos() = 0;
  // Whether taps reach things in the world.
  virtual void SetRaycaster2D(bool isOn) = 0;
  virtual void SetBleedingEffect(bool isOn) = 0;
};

}  // namespace game
