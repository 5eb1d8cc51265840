#pragma once
#include <string>
#include <vector>

#include "engine/canvas/Label.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"

namespace game {

// A line that says which keys do what on a screen, for those who play with keys or a pad:
//   KeyboardHints = { hints = { { action = "Click", text = "HintChoose" } } }
// content/menus/hints.lua writes the usual one.
class KeyboardHints : public engine::Component {
 public:
  struct Hint {
    std::string action, text;  // of the map "GamePlay", and the key of the words
    template <class V> static void Describe(V& v) { FIELDS(action, text); }
  };

  void OnCreated() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) { FIELDS(hints, ink, card); }

 private:
  void Show();
  void OnDevice(engine::Device) { Show(); }

  std::vector<Hint> hints;
  std::string ink = "#c8283e";     // of the keys
  engine::Ref<engine::Object> card;  // on which they lie; it comes and goes with them
  int language_ = -1;  // the version of the texts that is shown
};

}  // namespace game
