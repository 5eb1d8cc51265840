#include "engine/input/Input.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/objects/Object.h"

namespace engine {
namespace {

constexpr const char* kDirections[] = {"", "up", "down", "left", "right"};

std::unique_ptr<Action> ReadAction(const std::string& map, const std::string& name, const Data& data) {
  auto action = std::make_unique<Action>();
  action->map = map, action->name = name;
  for (auto& key : data.Items()) action->bindings.push_back({key.Text(), key.Text(), 0});
  for (int direction = 1; direction <= 4; ++direction)
    for (auto& key : data[kDirections[direction]].Items()) {
      action->isVector = true;
      action->bindings.push_back({key.Text(), key.Text(), direction});
    }
  return action;
}

Vec2 Towards(int direction) {
  constexpr Vec2 kWays[] = {{1, 0}, {0, 1}, {0, -1}, {-1, 0}, {1, 0}};
  return kWays[direction];
}

}  // namespace

Input::Input() {
  for (auto& file : Files::Ending("input.lua"))
    for (auto& [map, actions] : LoadLua(file).Named()) {
      maps_[map] = true;
      for (auto& [name, keys] : actions.Named()) actions_.push_back(ReadAction(map, name, keys));
    }
}

Action& Input::Get(const std::string& map, const std::string& name) {
  auto& self = Use<Input>();
  for (auto& action : self.actions_)
    if (action->map == map && action->name == name) return *action;
  Log::Warning("There is no action ", map, "/", name);
  self.actions_.push_back(ReadAction(map, name, {}));
  return *self.actions_.back();
}

void Input::SetMapEnabled(const std::string& map, bool enabled) { Use<Input>().maps_[map] = enabled; }
bool Input::IsMapEnabled(const std::string& map) { return Use<Input>().maps_[map]; }
const Input::Pointer& Input::MainPointer() { return Use<Input>().pointer_; }
Device Input::CurrentDevice() { return Use<Input>().device_; }
Event<Device>& Input::DeviceChanged() { return Use<Input>().deviceChanged_; }
Event<const std::string&>& Input::Typed() { return Use<Input>().typed_; }
bool Input::WantsToQuit() { return Use<Input>().quit_; }

void Input::AddSurface(int order, Surface surface) {
  auto& surfaces = Use<Input>().surfaces_;
  surfaces.push_back({order, std::move(surface)});
  std::stable_sort(surfaces.begin(), surfaces.end(), [](auto& a, auto& b) { return a.first > b.first; });
}

void Input::SetDevice(Device device) {
  if (device != device_) deviceChanged_(device_ = device);
}

void Input::Button(const std::string& path, bool down) {
  bool& was = down_[path];
  if (was == down) return;  // keys repeat, triggers tremble
  was = down;
  SetDevice(path.starts_with("pad:") ? Device::Pad : Device::Keys);
  if (!(down && Bind(path))) Change(path, down);
}

// One press, one action: who hears it is settled before the first handler is called, and once one has acted the rest
// are passed over. Whoever was told of a start is told when it came to nothing.
void Input::Change(const std::string& path, bool down) {
  std::vector<Reached> reached;
  for (auto& action : actions_) {
    Vec2 before = action->value_;
    for (auto& binding : action->bindings)
      if (binding.path == path) action->value_ += Towards(binding.direction) * (down ? 1.f : -1.f);
    if (Same(before, action->value_) || !maps_[action->map]) continue;
    bool isNew = Same(before, Vec2{}) || action->isVector;
    for (size_t i = 0; i < action->handlers_.size(); ++i) reached.push_back({action.get(), i, action->value_, isNew && down});
  }
  auto call = [](const Reached& r, Phase phase) {
    if (!r.action || r.handler >= r.action->handlers_.size() || !r.action->handlers_[r.handler].owner) return false;
    auto handler = r.action->handlers_[r.handler].call;
    return handler({phase, r.value});
  };
  if (!down) {
    for (auto& r : reached) call(r, r.action && r.action->isVector ? Phase::Performed : Phase::Cancelled);
    return;
  }
  for (size_t i = 0; i < reached.size(); ++i) {
    bool acted = call(reached[i], Phase::Started);
    acted = call(reached[i], Phase::Performed) || acted;
    if (!acted) continue;
    for (size_t k = 0; k < i; ++k) call(reached[k], Phase::Cancelled);
    return;
  }
}

bool Input::Bind(const std::string& path) {
  if (!rebinding_) return false;
  if (path != "Escape") rebinding_->bindings[rebindingIndex_].path = path;
  rebinding_ = nullptr;
  if (auto done = std::exchange(rebound_, nullptr)) done();
  return true;
}

void Input::Rebind(Action& action, size_t binding, std::function<void()> done) {
  auto& self = Use<Input>();
  self.rebinding_ = &action, self.rebindingIndex_ = binding, self.rebound_ = std::move(done);
}
void Input::CancelRebind() { Use<Input>().Bind("Escape"); }

std::string Input::Overrides() {
  std::string text;
  for (auto& action : Use<Input>().actions_)
    for (size_t i = 0; i < action->bindings.size(); ++i)
      if (auto& binding = action->bindings[i]; binding.path != binding.first)
        text += Text(action->map, "/", action->name, "/", i, "=", binding.path, "\n");
  return text;
}

void Input::SetOverrides(const std::string& text) {
  ResetBindings();
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) {
    size_t equals = line.find('='), slash = line.rfind('/', equals);
    if (equals == line.npos || slash == line.npos) continue;
    for (auto& action : Use<Input>().actions_) {
      size_t index = size_t(std::atoi(line.c_str() + slash + 1));
      if (action->map + "/" + action->name == line.substr(0, slash) && index < action->bindings.size())
        action->bindings[index].path = line.substr(equals + 1);
    }
  }
}

void Input::ResetBindings() {
  for (auto& action : Use<Input>().actions_)
    for (auto& binding : action->bindings) binding.path = binding.first;
}

Input::Finger& Input::FingerOf(long id) {
  for (auto& finger : fingers_)
    if (finger.id == id) return finger;
  fingers_.emplace_back().id = id;
  return fingers_.back();
}

Ref<Component> Input::Under(Vec2 screen) const {
  for (auto& [order, surface] : surfaces_)
    if (Ref<Component> found = surface(screen)) return found;
  return nullptr;
}

static PointerHandler* HandlerOf(const Ref<Component>& component) {
  return component && component->IsRunning() ? dynamic_cast<PointerHandler*>(component.Get()) : nullptr;
}

void Input::Move(Finger& finger, Vec2 to) {
  PointerEvent event{to, to - finger.at, int(&finger - fingers_.data())};
  finger.at = to;
  if (&finger == fingers_.data()) pointer_.position = to;
  if (finger.down) {
    if (auto* target = HandlerOf(finger.target)) target->OnPointerDrag(event);
    return;
  }
  Ref<Component> under = Under(to);
  if (under == finger.hover) return;
  if (auto* left = HandlerOf(finger.hover)) left->OnPointerExit(event);
  finger.hover = under;
  if (auto* entered = HandlerOf(under)) entered->OnPointerEnter(event);
}

void Input::Press(Finger& finger, Vec2 at) {
  Move(finger, at);
  finger.down = true;
  finger.target = Under(at);
  if (&finger == fingers_.data()) pointer_.held = pointer_.pressed = true;
  if (auto* target = HandlerOf(finger.target)) target->OnPointerDown({at, {}, int(&finger - fingers_.data())});
}

void Input::Release(Finger& finger) {
  if (!finger.down) return;
  finger.down = false;
  if (&finger == fingers_.data()) {
    // A tap that comes and goes within one frame is still seen as held for that frame.
    if (pointer_.pressed) lateRelease_ = true;
    else pointer_.held = false, pointer_.released = true;
  }
  PointerEvent event{finger.at, {}, int(&finger - fingers_.data())};
  Ref<Component> target = std::exchange(finger.target, nullptr);
  if (auto* handler = HandlerOf(target)) handler->OnPointerUp(event);
  if (auto* handler = HandlerOf(target); handler && Under(event.screen) == target) handler->OnPointerClick(event);
}

// What is hidden while a finger holds it gets its up at once: nothing may wait for ever for a release.
void Input::DropHidden() {
  for (auto& finger : fingers_) {
    if (!finger.target || finger.target->IsRunning()) continue;
    Ref<Component> target = std::exchange(finger.target, nullptr);
    if (auto* handler = dynamic_cast<PointerHandler*>(target.Get())) handler->OnPointerUp({finger.at, {}, 0});
  }
}

}  // namespace engine
