#pragma once
#include "engine/canvas/Label.h"
#include "engine/canvas/Slider.h"
#include "engine/objects/References.h"
#include "game/menus/SettingsData.h"

namespace game {

// One line of the settings: what it is about, and a slider, two arrows or the whole line to change it. It knows only
// its widgets; `SettingsManager` knows what they mean.
class SettingsItem : public engine::Component {
 public:
  SubtitleSelection type = SubtitleSelection::None;
  engine::Ref<engine::Slider> slider;
  engine::Ref<engine::Label> value;

  // Once, also while its page is hidden.
  void Connect();
  void SetChosen(bool isChosen) { chosen->SetActive(isChosen); }
  // In the letters of the current language.
  void Dress();

  template <class V> static void Describe(V& v) { FIELDS(type, slider, value, chosen, less, more); }

 private:
  engine::Ref<engine::Object> chosen;      // what marks the line on which the keys work
  engine::Ref<engine::Button> less, more;  // the arrows
};

}  // namespace game
