#pragma once
#include "engine/objects/Object.h"

namespace engine {

// Lets the pointer reach the things of the world: the front-most with a collider and something that listens to the
// pointer gets it. The game switches it off while nothing there may be touched, as in conversations.
class WorldPointer {
 public:
  // Call it once, when the game starts.
  static void Connect();
  static void SetOn(bool on);
  static bool IsOn();
  // Who hears a press at a place of the window; a finger also reaches what lies close by, unless it is to be exact.
  static Ref<Component> At(Vec2 screen, bool isExact = false);

 private:
  bool on_ = true;
};

}  // namespace engine
