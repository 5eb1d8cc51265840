#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/Layout.h"
#include "game/core/FSMState.h"

namespace game {

// Where the unbuilt scenes lead to.
struct PlainStages {
  std::map<FSMState, std::vector<FSMState>> exits;

  // Whether a place shows a plain stage, because it has no scene file yet.
  static bool Has(FSMState place);

  template <class V> static void Describe(V& v) { FIELDS(exits); }
};

// Stands in for a scene that has no file yet, or a damaged one: its name, and a button for each way out, or to the
// title when there is none. Its scene is `PlainStage.scene.lua`.
class PlainStage : public engine::Component {
 public:
  engine::Ref<engine::Label> title;
  engine::Ref<engine::Button> exit;  // copied for each way out

  void OnStart() override;

  template <class V> static void Describe(V& v) { FIELDS(title, exit); }

 private:
  void AddButton(const std::string& text, std::function<void()> action);
  std::vector<engine::Ref<engine::Layout>> buttons_;
};

}  // namespace game
