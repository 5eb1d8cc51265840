#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The right side of the screen: the book button and the katana while exploring.
class UILogicSkillUI : public UILogicBase {
 public:
  // Hides all of it: on the title, in talks, in death.
  void SetRightUI(bool isActive);
  void SetbookButtonAndKatanaIcon(bool isActive);

  template <class V> static void Describe(V& v) { FIELDS(rightUI, bookButton, katanaIconPanelCanvas); }

 private:
  engine::Ref<engine::Object> rightUI, bookButton;
  engine::Ref<engine::Canvas> katanaIconPanelCanvas;
};

}  // namespace game
