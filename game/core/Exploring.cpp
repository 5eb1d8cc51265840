/*
 * Answers from the present state of `PlayerData` and `FSM` whether the player is free to act.
 * Nothing is remembered between calls, so an answer holds just for the moment and has to be asked
 * again before each use. `CanUse` builds on `IsExploring` and can therefore be no more permissive.
 */
#include "game/core/Exploring.h"

#include "game/core/FSM.h"
#include "game/core/PlayerData.h"

namespace game {

bool IsExploring() {
  const PlayerData& player = PlayerData::Instance();
  if (player.isOnConversation || player.IsBattle()) return false;
  // `isOnBusy` may be held for several reasons at once and counts until the last is released.
  if (player.isMenuOn || player.isOnBusy) return false;
  // The current state already names the new scene during a switch, so it can't tell whether that
  // scene is ready; this flag can.
  return !FSM::Instance().isSceneTransited;
}

// `isDisableSelector` blocks taps without ending exploration: `IsExploring` stays true meanwhile,
// so code that asks for one can't stand in for the other.
bool CanUse() { return IsExploring() && !PlayerData::Instance().isDisableSelector; }

}  // namespace game
