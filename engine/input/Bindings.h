#pragma once
#include <map>
#include <set>

#include "engine/core/Event.h"
#include "engine/input/Action.h"

namespace engine {

// Whether a keyboard has a key, a pad or a mouse a button, of that name: "Return", "pad:a", "mouse:right".
bool IsButton(const std::string& path);
// SDL's number of the key that goes by a name, 0 if there is none.
int ScancodeOf(const std::string& key);
// What it is a button of: "pad:", "mouse:", or nothing for a keyboard.
std::string DeviceOf(const std::string& path);

// Which key does what: the actions in their maps, the player's own bindings, and the rule that one press does one
// thing.

class Bindings : public Referable {
 public:
  Bindings();
  Action& Get(const std::string& map, const std::string& action);
  void SetMapEnabled(const std::string& map, bool enabled);

  // A key or button went down or up.
  void Button(const std::string& path, bool down);
  // Lets go of everything that is held, as when the window loses the keyboard.
  void ReleaseAll();

  using Rebound = std::function<void(const std::string& refused)>;
  void Rebind(Action& action, size_t binding, Rebound done);
  void CancelRebind(const std::string& refused = "");
  bool IsRebinding() const { return bool(rebinding_); }
  std::string Overrides() const;
  void SetOverrides(const std::string& text);
  void Reset();

  Event<> changed;  // some binding is another one now

 private:
  // A handler that a press will reach; fixed before the first is called.
  struct Reached { Ref<Action> action; Action::HandlerRef handler; };

  void Press(const std::string& path);
  void Release(const std::string& path);
  void End(Action& action);
  bool Take(const std::string& path);
  bool Stays(const std::string& path) const;
  void Set(Action& action, size_t binding, const std::string& path);

  std::vector<std::unique_ptr<Action>> actions_;
  std::map<std::string, bool> down_;
  std::set<std::string> taken_;
  Ref<Action> rebinding_;
  size_t rebindingIndex_ = 0;
  Rebound rebound_;
};

}  // namespace engine
