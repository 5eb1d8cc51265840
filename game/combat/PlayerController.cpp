#include "game/combat/PlayerController.h"

#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<PlayerController> known("PlayerController");

void PlayerController::ResetValue() {
  PlayerData::Instance().ResetValue();
  isBlockButtonPressed_ = false;
  blockValue_ = 0;
}

}  // namespace game
