#pragma once
#include "game/core/Singleton.h"

namespace game {

// The souls that fly to the player.
class CollectSoul : public engine::Component, public MonoSingleton<CollectSoul> {
 public:
  virtual void DeactivateSystem() = 0;
  // Scatters souls around a point, from where they fly to the player.
  virtual void EmitSoul(int num, engine::Vec3 position, float xRangeOffset, float yRangeOffset) = 0;
};

}  // namespace game
