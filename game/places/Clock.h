#pragma once
#include "engine/core/Time.h"
#include "engine/objects/Component.h"

namespace game {

// Tells talks for how long its object has been shown: `wait Until("Flight", 18)` lets a line come when its thing
// happens, however fast somebody reads.
class Clock : public engine::Component {
 public:
  double seconds = 0;
  void OnEnabled() override { seconds = 0; }
  void OnFrame() override { seconds += engine::Time::delta; }
  template <class V> static void Describe(V&) {}
};

}  // namespace game
