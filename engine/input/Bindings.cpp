#include "engine/input/Bindings.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/LuaData.h"
#include "engine/data/Reading.h"

namespace engine {
namespace {

constexpr const char* kDirections[] = {"", "up", "down", "left", "right"};
constexpr Vec2 kWays[] = {{1, 0}, {0, 1}, {0, -1}, {-1, 0}, {1, 0}};

std::unique_ptr<Action> ReadAction(const std::string& map, const std::string& name, const Data& data) {
  auto action = std::make_unique<Action>();
  action->map = map, action->name = name;
  action->stays = data["stays"].Bool();
  for (auto& key : data.Items()) action->bindings.push_back({key.Text(), key.Text(), 0});
  for (int direction = 1; direction <= 4; ++direction)
    for (auto& key : data[kDirections[direction]].Items()) {
      action->isVector = true;
      action->bindings.push_back({key.Text(), key.Text(), direction});
    }
  return action;
}

}  // namespace

std::string DeviceOf(const std::string& path) { return path.substr(0, path.find(':') + 1); }

void Action::Add(Ref<Referable> owner, std::string key, int order, std::function<bool(const ActionEvent&)> call) {
  for (auto& handler : handlers_)
    if (handler->owner == owner && handler->key == key) return;
  handlers_.push_back(std::make_shared<Handler>(Handler{owner, std::move(key), order, std::move(call)}));
}

void Action::Remove(Ref<Referable> owner, const std::string& key) {
  std::erase_if(handlers_, [&](HandlerRef& handler) {
    bool gone = !handler->owner || (handler->owner == owner && handler->key == key);
    if (gone) handler->owner = nullptr;  // a press on its way to it passes it over
    return gone;
  });
}

Bindings::Bindings() {
  for (auto& file : Files::Ending("input.lua")) {
    Data maps = LoadLua(file);
    Reading reading(file);
    for (auto& [map, actions] : maps.Named()) {
      auto scope = reading.In(map);
      for (auto& [name, keys] : actions.Named()) {
        actions_.push_back(ReadAction(map, name, keys));
        for (auto& binding : actions_.back()->bindings)
          if (!IsButton(binding.path)) reading.Problem(name + ": there is no key " + binding.path);
      }
    }
    if (actions_.empty()) reading.Problem("has no actions: no key does anything");
  }
}

Action& Bindings::Get(const std::string& map, const std::string& name) {
  for (auto& action : actions_)
    if (action->map == map && action->name == name) return *action;
  Log::Warning("There is no action ", map, "/", name);
  actions_.push_back(ReadAction(map, name, {}));
  return *actions_.back();
}

void Bindings::SetMapEnabled(const std::string& map, bool enabled) {
  for (size_t i = 0; i < actions_.size(); ++i) {
    Action& action = *actions_[i];
    if (action.map != map || action.isOn_ == enabled) continue;
    action.isOn_ = enabled;
    if (!enabled) End(action);
  }
}

void Bindings::Button(const std::string& path, bool down) {
  bool& was = down_[path];
  if (was == down) return;  // keys repeat, triggers tremble
  was = down;
  if (down) {
    if (Take(path)) taken_.insert(path);
    else Press(path);
    return;
  }
  // A key that became a new binding didn't count as pressed, so it doesn't count as let go.
  bool wasTaken = taken_.erase(path) > 0;
  if (!wasTaken) Release(path);
}

// Who hears of a press is settled before the first is called, and once one has acted the rest are passed over. So the
// Escape that closes a screen opens no other.
void Bindings::Press(const std::string& path) {
  std::vector<Reached> reached;
  for (auto& action : actions_) {
    Vec2 before = action->value_;
    for (auto& binding : action->bindings)
      if (binding.path == path) action->value_ += kWays[binding.direction];
    bool tells = !Same(before, action->value_) && action->isOn_ && (action->isVector || Same(before, Vec2{}));
    for (auto& handler : action->handlers_)
      if (tells) reached.push_back({action.get(), handler});
  }
  std::stable_sort(reached.begin(), reached.end(),
                   [](auto& a, auto& b) { return a.handler->order < b.handler->order; });
  for (auto& [action, handler] : reached) {
    auto tell = [&](Phase phase) { return handler->owner && action && handler->call({phase, action->value_}); };
    bool isFirst = !handler->begun;
    handler->begun = true;
    bool acted = isFirst && tell(Phase::Started);
    if (tell(Phase::Performed) || acted) return;
  }
}

void Bindings::Release(const std::string& path) {
  for (size_t i = 0; i < actions_.size(); ++i) {
    Action& action = *actions_[i];
    Vec2 before = action.value_;
    for (auto& binding : action.bindings)
      if (binding.path == path) action.value_ += -kWays[binding.direction];
    if (Same(before, action.value_)) continue;
    if (Same(action.value_, Vec2{})) End(action);
    else if (action.isVector)
      for (auto handlers = action.handlers_; auto& handler : handlers)
        if (handler->begun && handler->owner) handler->call({Phase::Performed, action.value_});
  }
}

// Those who were told that the action started are told that it ended.
void Bindings::End(Action& action) {
  for (auto handlers = action.handlers_; auto& handler : handlers)
    if (std::exchange(handler->begun, false) && handler->owner) handler->call({Phase::Cancelled, {}});
}

void Bindings::ReleaseAll() {
  for (auto held = down_; auto& [path, down] : held)
    if (down) Button(path, false);
}

// An action that stays keeps its keys to itself, but for those that it shares from the beginning.
bool Bindings::Stays(const std::string& path) const {
  bool stays = false;
  for (auto& action : actions_)
    for (auto& binding : action->bindings) {
      if (binding.first != path) continue;
      if (!action->stays) return false;
      stays = true;
    }
  return stays;
}

bool Bindings::Take(const std::string& path) {
  if (!rebinding_) return false;
  if (Stays(path)) {
    CancelRebind(path);
    return true;
  }
  if (DeviceOf(path) != DeviceOf(rebinding_->bindings[rebindingIndex_].first)) return true;
  Set(*rebinding_, rebindingIndex_, path);
  CancelRebind();
  changed();
  return true;
}

void Bindings::Set(Action& action, size_t index, const std::string& path) {
  std::string old = action.bindings[index].path;
  for (auto& other : actions_)
    for (auto& binding : other->bindings)
      if (other->map == action.map && binding.path == path) binding.path = old;
  action.bindings[index].path = path;
}

void Bindings::Rebind(Action& action, size_t binding, Rebound done) {
  if (binding >= action.bindings.size()) return;
  CancelRebind();
  ReleaseAll();
  rebinding_ = &action, rebindingIndex_ = binding, rebound_ = std::move(done);
}

void Bindings::CancelRebind(const std::string& refused) {
  rebinding_ = nullptr;
  if (auto done = std::exchange(rebound_, nullptr)) done(refused);
}

std::string Bindings::Overrides() const {
  std::string text;
  for (auto& action : actions_)
    for (size_t i = 0; i < action->bindings.size(); ++i)
      if (auto& binding = action->bindings[i]; binding.path != binding.first)
        text += Text(action->map, "/", action->name, "/", i, "=", binding.path, "\n");
  return text;
}

using Actions = std::vector<std::unique_ptr<Action>>;

static bool IsTakenByOthers(const Actions& actions, const Action& action, const std::string& path) {
  for (auto& other : actions)
    if (other.get() != &action && other->map == action.map)
      for (auto& binding : other->bindings)
        if (binding.path == path) return true;
  return false;
}

// Of a text from another version only a part may be taken. Where two actions of a map have one button then, the one
// that the player changed goes back to its first.
static void DropDoubles(const Actions& actions) {
  bool isClean = true;
  for (auto& action : actions)
    for (auto& binding : action->bindings) {
      if (binding.path == binding.first || !IsTakenByOthers(actions, *action, binding.path)) continue;
      binding.path = binding.first;
      isClean = false;
    }
  if (!isClean) DropDoubles(actions);  // that first one may have been given away
}

void Bindings::SetOverrides(const std::string& text) {
  Reset();
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) {
    size_t equals = line.find('='), slash = line.rfind('/', equals);
    if (equals == line.npos || slash == line.npos) continue;
    std::string path = line.substr(equals + 1);
    if (!IsButton(path) || Stays(path)) continue;
    for (auto& action : actions_) {
      size_t index = std::strtoul(line.c_str() + slash + 1, nullptr, 10);
      bool isMeant = action->map + "/" + action->name == line.substr(0, slash) && !action->stays;
      if (isMeant && index < action->bindings.size()) action->bindings[index].path = path;
    }
  }
  DropDoubles(actions_);
  changed();
}

void Bindings::Reset() {
  ReleaseAll();
  for (auto& action : actions_)
    for (auto& binding : action->bindings) binding.path = binding.first;
  changed();
}

}  // namespace engine
