#pragma once
#include <map>

#include "game/core/UILogicBase.h"

namespace game {

// How the player answered the story's questions.
class GlobalStatistics : public UILogicBase {
 public:
  // Each question counts once in a game.
  void PlayerMadeDecision(int question, int decision) { decisions_.try_emplace(question, decision); }
  template <class V> static void Describe(V&) {}

 private:
  std::map<int, int> decisions_;
};

}  // namespace game
