#pragma once
#include "engine/core/Math.h"

namespace engine {

// Lets the pointer reach the things of the world: the front-most with a collider and something that listens to the
// pointer gets it. The game switches it off while nothing there may be touched, as in conversations.
class WorldPointer {
 public:
  // Call it once, when the game starts.
  static void Connect();
  static void SetOn(bool on);
  static bool IsOn();

 private:
  bool on_ = true;
};

}  // namespace engine
