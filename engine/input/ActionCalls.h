#pragma once
#include "engine/input/Action.h"
#include "engine/objects/Calls.h"

namespace engine {

inline std::span<const EnumName> Names(Phase) {
  static constexpr EnumName names[] = {{"started", 0}, {"performed", 1}, {"cancelled", 2}};
  return names;
}

// In data an action is its map and its name: "GamePlay/Exit".
template <> struct Convert<Ref<Action>> {
  static void Read(const Data& data, Ref<Action>& value, Reading& reading);
  static Data Write(const Ref<Action>& value) { return value ? Data(value->map + "/" + value->name) : Data(); }
};

// Lets a key or pad button do something in a scene while its object is shown:
//   ActionCalls = { action = "GamePlay/Exit", calls = call("Desk", "Book.Close") }
class ActionCalls : public Component {
 public:
  Ref<Action> action;
  Phase phase = Phase::Performed;
  Calls calls;

  void OnEnabled() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) { FIELDS(action, phase, calls); }

 private:
  bool Hear(const ActionEvent& event);
};

}  // namespace engine
