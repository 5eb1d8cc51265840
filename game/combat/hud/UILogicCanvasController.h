#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// Lifts a single button of the fight over a dark layer, so that one sees which is meant: the higher the order, the
// further in front it lies.
class UILogicCanvasController : public UILogicBase {
 public:
  int lifted = 0;  // the order that brings a button in front of the dark layer

  void SetAttackingModeCanvas(int sortingOrder) { attackingModeCanvas->order = sortingOrder; }
  void SetLsButtonCanvas(int sortingOrder) { lsButtonCanvas->order = sortingOrder; }
  void SetKillerVisionButtonCanvas(int sortingOrder) { killerVisionButtonCanvas->order = sortingOrder; }
  void SetBlockButtonCanvas(int sortingOrder) { blockButtonCanvas->order = sortingOrder; }
  // Puts all four back among the others.
  void ResetBattleButtonsCanvas();

  template <class V> static void Describe(V& v) {
    FIELDS(attackingModeCanvas, lsButtonCanvas, killerVisionButtonCanvas, blockButtonCanvas,
           startingOriginalSortingOrder, lifted);
  }

 protected:
  void AwakeInit() override { ResetBattleButtonsCanvas(); }

 private:
  engine::Ref<engine::Canvas> attackingModeCanvas, lsButtonCanvas, killerVisionButtonCanvas, blockButtonCanvas;
  int startingOriginalSortingOrder = 0;
};

}  // namespace game
