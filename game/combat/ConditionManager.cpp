#include "game/combat/ConditionManager.h"

#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<ConditionManager> known("ConditionManager");

void ConditionManager::ResetCondition() {
  PlayerData& player = PlayerData::Instance();
  player.isDizzy = player.isFire = player.isPoison = player.isSlowDown = player.isIce = false;
  player.slowDownStack = 0;
}

}  // namespace game
