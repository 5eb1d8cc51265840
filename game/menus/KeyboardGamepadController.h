#pragma once
#include <memory>

#include "game/core/KeyboardScreens.h"
#include "game/core/Singleton.h"
#include "game/menus/CustomKeystroke.h"

namespace game {

// Lets keys and pads do what fingers do. The screen that is up gets the keys of the menus; with none up they walk, and
// in a fight they fight. One press does one thing: whoever has a use for it ends its way.
class KeyboardGamepadController : public engine::Component, public MonoSingleton<KeyboardGamepadController> {
 public:
  void OnStart() override;
  void OnFrame() override;

 private:
  template <Key key> bool Tell() { return KeyboardScreens::Press(key); }
  template <Key key> void Steer() { KeyboardScreens::Press(key); }
  template <Key key> bool TurnTab();
  bool OpenMenu();
  bool OpenSettingManager();
  bool Block(const engine::ActionEvent& event);
  bool CastLightning();
  bool SeekOut();
  bool ChangeMode();

  std::unique_ptr<CustomKeystrokeNavigation> settingsNavigation;
};

}  // namespace game
