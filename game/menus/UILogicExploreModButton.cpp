#include "game/menus/UILogicExploreModButton.h"

#include "engine/dialogue/Dialogue.h"
#include "game/core/Play.h"
#include "game/menus/MenuManager.h"

namespace game {

static const engine::Known<UILogicExploreModButton> known("UILogicExploreModButton");

void UILogicExploreModButton::AwakeInit() {
  if (menuPC) menuPC->Add(this, &UILogicExploreModButton::OpenMenu);
}
void UILogicExploreModButton::Release() {
  if (menuPC) menuPC->RemoveAll();
}

void UILogicExploreModButton::OpenMenu() { CallIfThere(&MenuManager::OpenMenu); }
void UILogicExploreModButton::MoveSound() { Play("MenuClick2"); }
void UILogicExploreModButton::DefaultMoveForward() { engine::Dialogue::Start("NoForward"); }
void UILogicExploreModButton::DefaultMoveBackward() { engine::Dialogue::Start("NoBack"); }

}  // namespace game
