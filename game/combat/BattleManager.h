#pragma once
#include "game/core/NPCType.h"
#include "game/core/Singleton.h"

namespace game {

// Knows who fights and when it is over.
class BattleManager : public engine::Component, public MonoSingleton<BattleManager> {
 public:
  // Broadcast when the last minion of a fight is gone.
  struct MinionBattleEnd {
    MinionSpawnerType minionType = MinionSpawnerType::None;
  };

  virtual void ResetValue() = 0;
};

}  // namespace game
