#pragma once
#include "game/core/Singleton.h"

namespace game {

// The pieces of what was cut, ready for use.
class SlicesPoolManager : public engine::Component, public MonoSingleton<SlicesPoolManager> {
 public:
  virtual void ResetAll() = 0;
};

}  // namespace game
