#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/Layout.h"
#include "game/core/FSMState.h"

namespace game {

// Where the unbuilt scenes lead to, and where the player can save.
struct PlainStages {
  std::map<FSMState, std::vector<FSMState>> exits;
  std::vector<FSMState> saves;
  // What the story has come to there, for built places behind them that wait for it.
  std::map<FSMState, std::map<std::string, engine::Data>> story;

  // Whether a place shows a plain stage, because it has no scene file yet.
  static bool Has(FSMState place);

  template <class V> static void Describe(V& v) { FIELDS(exits, saves, story); }
};

// Stands in for a scene that has no picture yet, or whose file is damaged: its name, a button for each way out, and one
// to save where the real scene will have a place for that. Its scene is `PlainStage.scene.lua`.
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
