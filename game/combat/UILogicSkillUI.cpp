#include "game/combat/UILogicSkillUI.h"

namespace game {

static const engine::Known<UILogicSkillUI> known("UILogicSkillUI");

void UILogicSkillUI::SetRightUI(bool isActive) {
  if (rightUI) rightUI->SetActive(isActive);
  if (katanaIconPanelCanvas) katanaIconPanelCanvas->SetEnabled(isActive);
}

void UILogicSkillUI::SetbookButtonAndKatanaIcon(bool isActive) {
  if (bookButton) bookButton->SetActive(isActive);
  if (katanaIconPanelCanvas) katanaIconPanelCanvas->object->SetActive(isActive);
}

}  // namespace game
