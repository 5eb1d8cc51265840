#pragma once
#include <algorithm>

namespace game {

// What a bar shows behind its value: a fall is followed slowly, so that one sees what was lost, a rise at once.
class Trail {
 public:
  // `fall` is how much it follows in this frame.
  float Follow(float now, float fall) { return shown_ = now < shown_ ? std::max(now, shown_ - fall) : now; }

  float Shown() const { return shown_; }

 private:
  float shown_ = 0;
};

}  // namespace game
