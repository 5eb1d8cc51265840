/*
 * Lights up one row of the save screen and puts out the others. Through UIProxy a row clears all
 * rows and stores its own index with the screen; while a question is open, the lights stay as they
 * are.
 */
#include "game/menus/SetPointingColor.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/UIProxy.h"
#include "game/menus/SaveScreen.h"

using namespace engine;

namespace game {

static const Known<SetPointingColor> known("SetPointingColor");

void SetPointingColor::SetPanelColorPointerEnter() {
  if (UIProxy::Call(&SaveScreen::ISWarningPanelOn)) return;
  // Puts out this row too, so it must come before Show.
  UIProxy::Call(&SaveScreen::ResetAllPanel);
  UIProxy::Call(&SaveScreen::SetCurrentSelectionIndex, buttonIndex);
  Show(true);
}

void SetPointingColor::ResetPanelColorPointerEnter() {
  if (!UIProxy::Call(&SaveScreen::ISWarningPanelOn)) Show(false);
}

void SetPointingColor::Show(bool isChosen) {
  for (Object* child : object->Children())
    if (auto text = child->Get<Label>()) text->color = isChosen ? panelColorPointerEnter : panelOriginalColor;
  selectionImage->object->SetActive(isChosen);
}

void SetPointingColor::ShowFillImage() {
  fillImage->object->SetActive(true);
  // Starts from nothing, so that saving again fills the row afresh.
  fillImage->SetFill(0);
  FillAmount(fillImage, 1, 1).Link(object).OnEnd([this] { fillImage->object->SetActive(false); });
}

}  // namespace game
