#pragma once
#include <algorithm>
#include <array>

#include "engine/core/Event.h"
#include "engine/input/Input.h"

namespace game {

// A held key that fires at once, then again and again, each time a little sooner: after 1/2 s, 1/3 s, 1/4 s ... up to
// its speed stage.
class KeyRepeat {
 public:
  bool Step(bool isPressed, int speedStage, double time) {
    if (!isPressed) {
      keyPressTimer = keyPressCounter = 0;
      return false;
    }
    if ((keyPressTimer -= time) > 0) return false;
    keyPressCounter = std::clamp(keyPressCounter + 1, 1., double(speedStage));
    keyPressTimer = 1 / (keyPressCounter + 1);
    return true;
  }

 private:
  double keyPressTimer = 0, keyPressCounter = 0;
};

// Repeats a button. Its owner steps it in every frame.
class CustomKeystrokeButton : public engine::Referable {
 public:
  CustomKeystrokeButton(engine::Action& action, int speedStage = 4) : inputAction(&action), speedStage(speedStage) {}
  engine::Event<> OnButtonTrigger;
  void Step(double time) {
    if (repeat_.Step(inputAction->Value().x > 0.1f, speedStage, time)) OnButtonTrigger();
  }

 private:
  engine::Action* inputAction;
  int speedStage;
  KeyRepeat repeat_;
};

// Repeats four directions, each by itself.
class CustomKeystrokeNavigation : public engine::Referable {
 public:
  CustomKeystrokeNavigation(engine::Action& action, int speedStage = 4)
      : inputAction(&action), speed_stage(speedStage) {}
  engine::Event<> OnUpTirgger, OnLeftTirgger, OnDownTirgger, OnRightTirgger;
  void Step(double time) {
    engine::Vec2 to = inputAction->Value();
    const bool pressed[] = {to.y >= 0.1f, to.x <= -0.1f, to.y <= -0.1f, to.x >= 0.1f};
    engine::Event<>* const events[] = {&OnUpTirgger, &OnLeftTirgger, &OnDownTirgger, &OnRightTirgger};
    for (size_t i = 0; i < 4; ++i)
      if (keyDataArray[i].Step(pressed[i], speed_stage, time)) (*events[i])();
  }

 private:
  engine::Action* inputAction;
  int speed_stage;
  std::array<KeyRepeat, 4> keyDataArray;
};

}  // namespace game
