#pragma once
#include <chrono>
#include <cmath>

#include "engine/core/Time.h"

namespace engine {

// Says how many steps are due when a picture is about to be drawn, so that the game keeps its speed on any display.
class Pace {
 public:
  // `elapsed` is the time since the last call. A picture that came a little early or late still gets whole steps,
  // and after a long pause the game goes on where it was.
  int Due(double elapsed) {
    constexpr double kSlack = 0.002;
    constexpr int kMost = 3;
    owed_ += elapsed;
    double whole = std::round(owed_ / Time::kStep);
    if (std::fabs(owed_ - whole * Time::kStep) > kSlack) whole = std::floor(owed_ / Time::kStep);
    else owed_ = whole * Time::kStep;
    owed_ -= whole * Time::kStep;
    if (whole <= kMost) return int(whole);
    owed_ = 0;
    return kMost;
  }
  // How long it takes until the next step is due.
  std::chrono::duration<double> Left() const { return std::chrono::duration<double>(Time::kStep - owed_); }

 private:
  double owed_ = 0;
};

}  // namespace engine
