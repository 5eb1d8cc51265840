#pragma once
#include "engine/core/Random.h"

namespace game {

// What comes again and again, but not by the clock: after the last time it takes `least` to `most` seconds.
struct Recurring {
  float least = 0, most = 0;
  float left = 0;  // seconds until it comes next

  // Let time pass; true when it is time again.
  bool IsDue(float passed) {
    left -= passed;
    if (left > 0) return false;
    Restart();
    return true;
  }
  void Restart() { left = engine::Random::Float(least, most); }
};

}  // namespace game
