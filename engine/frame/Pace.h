#pragma once
#include <algorithm>
#include <chrono>

#include "engine/core/Time.h"

namespace engine {

// Says how many steps are due when a picture is about to be drawn, so that the game keeps its speed on any display.
class Pace {
 public:
  // `elapsed` is the time since the last call. A picture that came a little early still gets its step, and after a long
  // pause the game goes on where it was.
  int Due(double elapsed) {
    constexpr double kEarly = 0.002, kHair = 0.0001;
    constexpr int kMost = 3;
    owed_ += elapsed;
    int whole = int(std::min((owed_ + kEarly) / Time::kStep, kMost + 1.0));
    owed_ = whole > kMost ? 0 : owed_ - whole * Time::kStep;
    // A display that is a hair faster or slower than 60 Hz gets one step for each picture. The small difference is
    // dropped: else it would add up until a picture has two steps or none.
    if (whole) owed_ -= std::clamp(owed_, -kHair, kHair);
    return std::min(whole, kMost);
  }
  // How long it takes until the next step is due.
  std::chrono::duration<double> Left() const { return std::chrono::duration<double>(Time::kStep - owed_); }

 private:
  double owed_ = 0;
};

}  // namespace engine
