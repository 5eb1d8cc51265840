#pragma once
#include <string>
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Scroll.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"
#include "game/debug/StoryStateConfig.h"

namespace game {

// A button for each checkpoint of the story; a press opens the story there.
class UILogicDebugScene : public engine::Component {
 public:
  void OnStart() override;
  // Ignored while a scene is on its way: its story would be told over the one that was chosen.
  void SetName(StoryState checkpoint);

  template <class V> static void Describe(V& v) { FIELDS(list, button, buttonFontSize); }

 private:
  void CreateButton(const std::string& name, StoryState checkpoint);
  bool IsUp() const { return IsRunning(); }
  bool OnKey(Key key);
  void Choose(int index);

  engine::Ref<engine::ScrollArea> list;
  engine::Ref<engine::Button> button;  // copied for each checkpoint
  float buttonFontSize = 25;
  std::vector<engine::Ref<engine::Button>> buttons_;
  int chosen_ = -1;
};

}  // namespace game
