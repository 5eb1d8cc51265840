#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The banner with the name of the place.
class UILogicLocation : public UILogicBase {
 public:
  virtual void Stop() = 0;
  // Forgets which names were shown.
  virtual void ClearList() = 0;
};

}  // namespace game
