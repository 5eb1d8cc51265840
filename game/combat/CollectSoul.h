#pragma once
#include "game/core/Singleton.h"

namespace game {

// The souls that fly to the player.
class CollectSoul : public engine::Component, public MonoSingleton<CollectSoul> {
 public:
  virtual void DeactivateSystem() = 0;
};

}  // namespace game
