#pragma once
#include <map>
#include <set>

#include "engine/core/Event.h"
#include "engine/input/Action.h"

namespace engine {

// Which key does what: the actions in their maps, the player's own bindings, and the rule that one press does one
// thing. Whether a keyboard has a key, or a pad a button, of that name: "Return", "pad:a".
bool IsButton(const std::string& path);

class Bindings : public Referable {
 public:
  Bindings();
  Action& Get(const std::string& map, const std::string& action);
  void SetMapEnabled(const std::string& map, bool enabled);
  bool IsMapEnabled(const std::string& map) const;

  // A key or button went down or up.
  void Button(const std::string& path, bool down);
  // Lets go of everything that is held, as when the window loses the keyboard.
  void ReleaseAll();

  void Rebind(Action& action, size_t binding, std::function<void()> done);
  void CancelRebind();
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
  void Set(Action& action, size_t binding, const std::string& path);

  std::vector<std::unique_ptr<Action>> actions_;
  std::map<std::string, bool> maps_, down_;
  std::set<std::string> taken_;
  Ref<Action> rebinding_;
  size_t rebindingIndex_ = 0;
  std::function<void()> rebound_;
};

}  // namespace engine
