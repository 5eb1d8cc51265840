#pragma once
#include "game/core/Singleton.h"

namespace game {

// Fire, ice, poison and what else troubles the player.
class ConditionManager : public engine::Component, public MonoSingleton<ConditionManager> {
 public:
  virtual void ResetCondition() = 0;
};

}  // namespace game
