#pragma once
#include <memory>

#include "game/core/KeyboardScreens.h"
#include "game/core/Singleton.h"
#include "game/menus/CustomKeystroke.h"

namespace game {

// Lets keys and pads do what fingers do. One press does one thing, for the first that can use it: the screen in front,
// then the skill or menu that the player has put on that key, then the place with its ring.
class KeyboardGamepadController : public engine::Component, public MonoSingleton<KeyboardGamepadController> {
 public:
  void OnStart() override;
  void OnFrame() override;

 private:
  template <Key key> bool Tell() { return !KeyboardScreens::IsPlaceInFront() && Press(key); }
  template <Key key> bool TellPlace() { return KeyboardScreens::IsPlaceInFront() && Press(key); }
  template <Key key> void Steer() { if (isLed_) KeyboardScreens::Press(key); }
  static bool Press(Key key);
  bool Leave() { return KeyboardScreens::Press(Key::Exit); }
  bool LeadScreen();
  bool LeadPlace();
  bool OpenMenu();
  bool OpenSettingManager();
  bool Block(const engine::ActionEvent& event);
  bool CastLightning();
  bool SeekOut();
  bool ChangeMode();

  std::unique_ptr<CustomKeystrokeNavigation> settingsNavigation;
  bool isLed_ = false;  // a held direction key keeps moving the selection of a screen, or the ring
};

}  // namespace game
