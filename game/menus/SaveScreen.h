#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The page on which the game is saved, loaded and deleted.
class SaveScreen : public UILogicBase {
 public:
  // Opens the page for saving or for loading; with the button, the player may go over to the other.
  virtual void OpenSaveSlot(bool isButtonActive) = 0;
  virtual void OpenLoadSlot(bool isButtonActive) = 0;
  virtual void CloseSaveLoadMenu() = 0;
  virtual bool isSaveLoadMenuOpen() = 0;
  // Whether there is a game to go on with.
  virtual bool HasSaveFiles() = 0;
};

}  // namespace game
