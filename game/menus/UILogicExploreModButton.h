#pragma once
#include "engine/canvas/Button.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The button that opens the book while the player explores, and what buttons in the scenes say when a way is closed.
class UILogicExploreModButton : public UILogicBase {
 public:
  void OpenMenu();
  void MoveSound();
  void DefaultMoveForward();
  void DefaultMoveBackward();

  template <class V> static void Describe(V& v) {
    FIELDS(menuPC);
    OPERATIONS(OpenMenu, MoveSound, DefaultMoveForward, DefaultMoveBackward);
  }

 protected:
  void AwakeInit() override;
  void Release() override;

 private:
  engine::Ref<engine::Button> menuPC;
};

}  // namespace game
