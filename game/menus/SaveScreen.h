#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The page on which the game is saved, loaded and deleted.
class SaveScreen : public UILogicBase {
 public:
  // Opens the page for saving; with the button, the player may go over to loading.
  virtual void OpenSaveSlot(bool isButtonActive) = 0;
};

}  // namespace game
