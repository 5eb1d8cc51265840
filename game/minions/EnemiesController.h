#pragma once
#include "game/core/NPCType.h"
#include "game/core/UILogicBase.h"

namespace game {

// Whoever fights against the player in this scene.
class EnemiesController : public UILogicBase {
 public:
  // Lets a spawner that came with the scene send out its monsters.
  virtual void MinionSpawnerStart(MinionSpawnerType type) = 0;
};

}  // namespace game
