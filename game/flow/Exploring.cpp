#include "game/flow/Exploring.h"

#include "game/core/PlayerData.h"
#include "game/flow/FSM.h"

namespace game {

bool IsExploring() {
  const PlayerData& player = PlayerData::Instance();
  if (player.isOnConversation || player.IsBattle()) return false;
  if (player.isMenuOn || player.isOnBusy) return false;
  return !FSM::Instance().isSceneTransited;
}

}  // namespace game
