#pragma once
#include "engine/core/Random.h"

namespace game {

// What comes again and again, but not by the clock: after the last time it takes `least` to `most` seconds.
struct Recurring {
  float least = 0, most = 0;
  float wait = 0;  // until the next time, counted from the last
  float passed = 0;

  // Lets time pass; true when it is time again.
  bool IsDue(float seconds) {
    passed += seconds;
    if (passed < wait) return false;
    Restart();
    return true;
  }
  void Restart() {
    passed = 0;
    wait = engine::Random::Float(least, most);
  }
};

}  // namespace game
