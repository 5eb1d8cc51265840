#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// How everybody else answered the story's questions.
class GlobalStatistics : public UILogicBase {
 public:
  // Each question counts once in a game.
  virtual void PlayerMadeDecision(int question, int decision) = 0;
};

}  // namespace game
