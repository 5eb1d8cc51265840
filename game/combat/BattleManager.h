#pragma once
#include "game/core/Singleton.h"

namespace game {

// Knows who fights and when it is over.
class BattleManager : public engine::Component, public MonoSingleton<BattleManager> {
 public:
  virtual void ResetValue() = 0;
};

}  // namespace game
