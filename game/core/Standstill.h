#pragma once
#include <optional>
#include <utility>

#include "engine/core/Time.h"

namespace game {

// A fight that waits for whoever has to read. Say each frame whether it does, for a last blow may set the game's speed,
// too.
class Standstill {
 public:
  void Hold(bool isOn) {
    using engine::Time;
    if (isOn && Time::scale > 0) speed_ = std::exchange(Time::scale, 0);
    if (isOn || !speed_) return;
    if (Time::scale == 0) Time::scale = *speed_;  // else somebody has decided otherwise meanwhile
    speed_.reset();
  }

 private:
  std::optional<double> speed_;
};

}  // namespace game
