#pragma once
#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"

namespace engine {

// Whether the things of the world can be used. The game switches it off while something else has the player.
class Selector {
 public:
  static bool IsOn();
  static void SetOn(bool on);

 private:
  bool on_ = true;
};

// Makes a thing of the world do something when it is clicked: Tap = { call("Door.Open"), call("Lamp", "Lamp.Light") }.
// It needs a collider on its object.
class Tap : public Component, public PointerHandler {
 public:
  Calls calls;
  void OnPointerClick(const PointerEvent&) override {
    if (Selector::IsOn()) calls.Run();
  }
  template <class V> static void Describe(V& v) { FIELDS(calls); }
};

}  // namespace engine
