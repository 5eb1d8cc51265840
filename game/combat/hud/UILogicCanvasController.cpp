/*
 * Writes startingOriginalSortingOrder into all four button canvases, so that whatever order a
 * setter gave one of them before is gone.
 */
#include "game/combat/hud/UILogicCanvasController.h"

namespace game {

static const engine::Known<UILogicCanvasController> known("UILogicCanvasController");

void UILogicCanvasController::ResetBattleButtonsCanvas() {
  SetAttackingModeCanvas(startingOriginalSortingOrder);
  SetLsButtonCanvas(startingOriginalSortingOrder);
  SetKillerVisionButtonCanvas(startingOriginalSortingOrder);
  SetBlockButtonCanvas(startingOriginalSortingOrder);
}

}  // namespace game
