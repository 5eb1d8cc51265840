#pragma once
#include "game/core/Singleton.h"

namespace game {

// The energy that slashes cost.
class EnergyBarController : public engine::Component, public MonoSingleton<EnergyBarController> {
 public:
  // Prices a slash that was made without aiming; the next frame charges it.
  virtual void SetEnergyCostOnAutoAttack() = 0;
};

}  // namespace game
