#include "engine/input/Input.h"

#include <algorithm>

#include "engine/core/Services.h"

namespace engine {

Input::Input() {
  Use<Bindings>();
  Use<Pointers>();
}

Action& Input::Get(const std::string& map, const std::string& action) { return Use<Bindings>().Get(map, action); }
void Input::SetMapEnabled(const std::string& map, bool enabled) { Use<Bindings>().SetMapEnabled(map, enabled); }
const Input::Pointer& Input::MainPointer() { return Use<Pointers>().main; }
void Input::AddSurface(int order, Surface surface) { Use<Pointers>().AddSurface(order, std::move(surface)); }
Device Input::CurrentDevice() { return Use<Input>().device_; }
Event<Device>& Input::DeviceChanged() { return Use<Input>().deviceChanged_; }
Event<const std::string&>& Input::Typed() { return Use<Input>().typed_; }

void Input::Rebind(Action& action, size_t binding, Bindings::Rebound done) {
  Use<Bindings>().Rebind(action, binding, std::move(done));
}
void Input::CancelRebind() { Use<Bindings>().CancelRebind(); }
bool Input::IsRebinding() { return Use<Bindings>().IsRebinding(); }
std::string Input::Overrides() { return Use<Bindings>().Overrides(); }
void Input::SetOverrides(const std::string& text) { Use<Bindings>().SetOverrides(text); }
void Input::ResetBindings() { Use<Bindings>().Reset(); }
Event<>& Input::BindingsChanged() { return Use<Bindings>().changed; }

std::string Input::DisplayName(const Action& action) {
  auto nameOn = [&](const std::string& device) {
    for (auto& binding : action.bindings)
      if (DeviceOf(binding.path) == device) return DisplayName(binding.path);
    return std::string();
  };
  if (CurrentDevice() == Device::Pad) return nameOn("pad:");
  std::string onMouse = CurrentDevice() == Device::Mouse ? nameOn("mouse:") : "";
  return onMouse.empty() ? nameOn("") : onMouse;  // a mouse has keys at its side
}

void Input::PushButton(const std::string& path, bool down) {
  Use<Input>().queue_.push_back({.kind = Happening::Button, .path = path, .down = down});
}
void Input::PushPointer(Touch what, Vec2 screen, long finger) {
  Use<Input>().queue_.push_back({.kind = Happening::Pointer, .touch = what, .at = screen, .finger = finger});
}
void Input::PushWheel(float steps) { Use<Input>().queue_.push_back({.kind = Happening::Wheel, .steps = steps}); }
void Input::PushLoss() { Use<Input>().queue_.push_back({.kind = Happening::Loss}); }

void Input::SetDevice(Device device) {
  if (device != device_) deviceChanged_(device_ = device);
}

void Input::Point(const Happening& h) {
  auto& pointers = Use<Pointers>();
  bool isMouse = h.finger == Pointers::kMouse;
  // A trembling mouse doesn't take over from the hands on the keys. Quick ones report each pixel of their way.
  constexpr float kTrembles = 10;
  if (!isMouse || h.touch != Touch::Move || Length(h.at - restsAt_) > kTrembles)
    SetDevice(isMouse ? Device::Mouse : Device::Touch);
  if (h.touch == Touch::Down) pointers.Press(h.finger, h.at);
  else pointers.Move(h.finger, h.at);
  if (h.touch == Touch::Up) pointers.Release(h.finger);
  if (!isMouse) restsAt_ = pointers.main.position;  // many systems bring the mouse to the finger
}

static Device UsedFor(const std::string& path) {
  std::string device = DeviceOf(path);
  return device == "pad:" ? Device::Pad : device == "mouse:" ? Device::Mouse : Device::Keys;
}

void Input::Deliver(const Happening& h) {
  switch (h.kind) {
    case Happening::Button:
      if (h.down) {  // a stick that nobody holds trembles, too
        SetDevice(UsedFor(h.path));
        restsAt_ = Use<Pointers>().main.position;
      }
      return Use<Bindings>().Button(h.path, h.down);
    case Happening::Pointer: return Point(h);
    case Happening::Wheel: return Use<Pointers>().Wheel(h.steps);
    case Happening::Loss:
      Use<Bindings>().ReleaseAll();
      return Use<Pointers>().ReleaseAll();
  }
}

// What comes and goes within one frame is held for that frame, so that those who look once a frame see it too: its end
// waits for the next one, with all that the same key or finger does after it.
void Input::Step() {
  Listen();
  auto& main = Use<Pointers>().main;
  main.pressed = main.released = false;
  std::swap(queue_, today_);
  for (size_t i = 0; i < today_.size(); ++i) {
    auto isSame = [&](const Happening& h) { return h.Same(today_[i]); };
    bool began = std::any_of(today_.begin(), today_.begin() + long(i),
                             [&](auto& h) { return isSame(h) && h.IsBegin(); });
    bool waits = std::any_of(queue_.begin(), queue_.end(), isSame) || (began && today_[i].IsEnd());
    if (waits) queue_.push_back(today_[i]);
    else Deliver(today_[i]);
  }
  today_.clear();
  // A mouse that lies still doesn't choose for someone who plays with keys.
  if (device_ == Device::Mouse) Use<Pointers>().Look();
  Use<Pointers>().Rest();
}

}  // namespace engine
