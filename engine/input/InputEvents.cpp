#include <SDL.h>

#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"

namespace engine {

// Translates the window system's events. Places are turned over: the game counts from the lower left corner.
struct InputEvents {
  Input& input;
  Vec2 window = Graphics::Size();

  static constexpr long kMouse = -1;

  Vec2 Place(float x, float y) const { return {x, window.y - y}; }

  void Mouse(const SDL_Event& e) {
    if (e.motion.which == SDL_TOUCH_MOUSEID) return;  // the finger itself reports it
    auto& finger = input.FingerOf(kMouse);
    if (e.type == SDL_MOUSEMOTION) {
      Vec2 to = Place(float(e.motion.x), float(e.motion.y));
      if (Length(to - finger.at) > 2) input.SetDevice(Device::Mouse);
      return input.Move(finger, to);
    }
    if (e.button.button != SDL_BUTTON_LEFT) return;
    input.SetDevice(Device::Mouse);
    if (e.type == SDL_MOUSEBUTTONDOWN) input.Press(finger, Place(float(e.button.x), float(e.button.y)));
    else input.Release(finger);
  }

  // The first finger on the glass is the main pointer, as the mouse is.
  void Touch(const SDL_Event& e) {
    input.SetDevice(Device::Touch);
    Vec2 at = Place(e.tfinger.x * window.x, e.tfinger.y * window.y);
    if (e.type == SDL_FINGERDOWN) {
      auto& finger = input.FingerOf(input.FingerOf(kMouse).down ? e.tfinger.fingerId : kMouse);
      finger.touch = e.tfinger.fingerId;
      return input.Press(finger, at);
    }
    for (auto& finger : input.fingers_)
      if (finger.down && finger.touch == e.tfinger.fingerId)
        return e.type == SDL_FINGERMOTION ? input.Move(finger, at) : input.Release(finger);
  }

  void Axis(const SDL_ControllerAxisEvent& e) {
    std::string name = std::string("pad:") + SDL_GameControllerGetStringForAxis(SDL_GameControllerAxis(e.axis));
    bool trigger = e.axis >= SDL_CONTROLLER_AXIS_TRIGGERLEFT;
    input.Button(trigger ? name : name + "+", e.value > 16000);
    if (!trigger) input.Button(name + "-", e.value < -16000);
  }

  void Take(const SDL_Event& e) {
    switch (e.type) {
      case SDL_QUIT: input.quit_ = true; break;
      case SDL_KEYDOWN: case SDL_KEYUP:
        if (!e.key.repeat) input.Button(SDL_GetScancodeName(e.key.keysym.scancode), e.type == SDL_KEYDOWN);
        break;
      case SDL_TEXTINPUT: input.typed_(e.text.text); break;
      case SDL_MOUSEMOTION: case SDL_MOUSEBUTTONDOWN: case SDL_MOUSEBUTTONUP: Mouse(e); break;
      case SDL_FINGERDOWN: case SDL_FINGERMOTION: case SDL_FINGERUP: Touch(e); break;
      case SDL_CONTROLLERDEVICEADDED: SDL_GameControllerOpen(e.cdevice.which); break;
      case SDL_CONTROLLERBUTTONDOWN: case SDL_CONTROLLERBUTTONUP:
        input.Button(std::string("pad:") + SDL_GameControllerGetStringForButton(SDL_GameControllerButton(e.cbutton.button)),
                     e.type == SDL_CONTROLLERBUTTONDOWN);
        break;
      case SDL_CONTROLLERAXISMOTION: Axis(e.caxis); break;
      default: break;
    }
  }
};

void Input::Step() {
  pointer_.pressed = pointer_.released = false;
  if (std::exchange(lateRelease_, false)) pointer_.held = false, pointer_.released = true;
  if (fingers_.empty()) FingerOf(InputEvents::kMouse);
  InputEvents events{*this};
  for (SDL_Event e; SDL_PollEvent(&e);) events.Take(e);
  DropHidden();
}

std::string Input::DisplayName(const std::string& path) {
  if (path.starts_with("pad:")) return path.substr(4);
  SDL_Scancode key = SDL_GetScancodeFromName(path.c_str());
  std::string name = SDL_GetKeyName(SDL_GetKeyFromScancode(key));
  return name.empty() ? path : name;
}

}  // namespace engine
