#pragma once
#include <algorithm>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Math.h"
#include "engine/core/Ref.h"

namespace engine {

enum class Phase { Started, Performed, Cancelled };

// What an action says to its handlers. Buttons have a value of 1 while they are down.
struct ActionEvent {
  Phase phase = Phase::Performed;
  Vec2 value;
};

// Something that the player can ask for by key or pad: "Click", "OpenMenu". Actions and their first bindings are data
// (`input.lua`); a binding is the name of a key ("Return"), of a pad button ("pad:a") or "mouse:right".
class Action : public Referable {
 public:
  // The directions 1 to 4 are up, down, left and right of a vector.
  struct Binding { std::string path, first; int direction = 0; };

  std::string map, name;
  bool isVector = false;
  bool stays = false;  // nobody may lose its keys
  std::vector<Binding> bindings;

  // A handler that answers true has acted: the press does nothing else. It hears of the start, of what is performed
  // (a vector: at each change), and, if it heard of the start, of the end. Lower orders are asked first. Attaching one
  // twice attaches it once.
  template <class T, class C> void Subscribe(T* owner, bool (C::*handler)(const ActionEvent&), int order = 0) {
    Add(owner, KeyOf(handler), order, [=](const ActionEvent& e) { return (owner->*handler)(e); });
  }
  // For those who only care that it was performed.
  template <class T, class C> void Subscribe(T* owner, bool (C::*handler)(), int order = 0) {
    Add(owner, KeyOf(handler), order,
        [=](const ActionEvent& e) { return e.phase == Phase::Performed && (owner->*handler)(); });
  }
  template <class T, class M> void Unsubscribe(T* owner, M handler) { Remove(owner, KeyOf(handler)); }

  bool Has(const std::string& path) const {
    return std::any_of(bindings.begin(), bindings.end(), [&](auto& binding) { return binding.path == path; });
  }
  // What it is now, for those who look each frame; nothing while its map is off.
  Vec2 Value() const { return isOn_ ? value_ : Vec2{}; }
  bool IsHeld() const { return !Same(Value(), Vec2{}); }

 private:
  friend class Bindings;
  struct Handler {
    Ref<Referable> owner;
    std::string key;
    int order = 0;
    std::function<bool(const ActionEvent&)> call;
    bool begun = false;  // it was told of a start and waits for the end
  };
  using HandlerRef = std::shared_ptr<Handler>;
  template <class M> static std::string KeyOf(M member) {
    return {reinterpret_cast<const char*>(&member), sizeof(member)};
  }
  void Add(Ref<Referable> owner, std::string key, int order, std::function<bool(const ActionEvent&)> call);
  void Remove(Ref<Referable> owner, const std::string& key);

  std::vector<HandlerRef> handlers_;
  Vec2 value_;
  bool isOn_ = true;
};

}  // namespace engine
