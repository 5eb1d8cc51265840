#pragma once
#include "engine/input/Input.h"
#include "engine/objects/Component.h"
#include "game/core/Singleton.h"
#include "game/menus/SettingsData.h"

namespace game {

// The player's own keys: shows them on their lines of the settings, asks for new ones, and writes each down as soon as
// it is chosen. While a pad is in use, the lines are about its buttons.
class SettingsKeys : public engine::Component, public MonoSingleton<SettingsKeys> {
 public:
  // Waits for the next key. Those that cut or lead back leave everything as it was.
  void Change(SubtitleSelection line);
  void ResetAllBindings() { engine::Input::ResetBindings(); }
  void Show();

  void OnStart() override;

 private:
  void Keep();
  void Answer(const std::string& refused);
  void OnDevice(engine::Device) { Show(); }
};

}  // namespace game
