#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The skill bar at the right, with the book button and the katana.
class UILogicSkillUI : public UILogicBase {
 public:
  virtual void SetRightUI(bool isActive) = 0;
  virtual void SetbookButtonAndKatanaIcon(bool isActive) = 0;
};

}  // namespace game
