#pragma once
#include <string>

#include "engine/canvas/Label.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/core/LanguageTextConfig.h"

namespace game {

// Names the key for the button on which it hangs, for those who play with keys or a pad: a new key shows at once. With
// `presses` the key works the button too, for as long as it could be touched:
//   children = { { prefab = "menus/keyHint", BindingDisplay = { action = "Skill1", presses = true } } }
class BindingDisplay : public engine::Component {
 public:
  std::string map = "InGame", action;
  bool presses = false;
  bool restsInFights = false;  // its button does nothing there, so the key does what else lies on it
  bool teaches = false;  // a mouse has keys at its side: who tells of a key shows it there too

  void OnCreated() override;
  void OnEnabled() override { ShowBinding(); }
  // After it has been given another action.
  void ShowBinding();

  template <class V> static void Describe(V& v) { FIELDS(map, action, presses, restsInFights, teaches, cap, text); }

 private:
  void OnDevice(engine::Device) { ShowBinding(); }
  void OnLanguage(const LanguageChange&) { ShowBinding(); }
  bool Press(const engine::ActionEvent& event);

  engine::Ref<engine::Object> cap;
  engine::Ref<engine::Label> text;
};

}  // namespace game
