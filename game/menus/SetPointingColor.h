#pragma once
#include <vector>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/References.h"
#include "engine/tweens/Tween.h"

namespace game {

// How a row of the save screen shows that it is the chosen one, and that something is being written into it.
class SetPointingColor : public engine::Component, public engine::PointerHandler {
 public:
  int buttonIndex = 0;  // the slot

  // Makes this row the chosen one, unless a question is open.
  void SetPanelColorPointerEnter();
  void ResetPanelColorPointerEnter();
  void ShowFillImage();

  void OnPointerEnter(const engine::PointerEvent&) override { SetPanelColorPointerEnter(); }

  template <class V> static void Describe(V& v) {
    FIELDS(buttonIndex, panelColorPointerEnter, panelOriginalColor, selectionImage, fillImage);
  }

 private:
  void Show(bool isChosen);

  engine::Color panelColorPointerEnter, panelOriginalColor;
  engine::Ref<engine::Image> selectionImage, fillImage;
};

}  // namespace game
