#pragma once
#include "game/core/State.h"

namespace game {

// A scene that nobody has written yet: a bare stage with its name and a button for each way out.
class PlainStage : public State {
 public:
  explicit PlainStage(FSMState state) : state_(state) {}

 private:
  [[maybe_unused]] FSMState state_;
};

}  // namespace game
