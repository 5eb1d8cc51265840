#pragma once
#include "game/core/Singleton.h"

namespace game {

// The pools of effects and of split pieces.
class SceneData : public engine::Component, public MonoSingleton<SceneData> {
 public:
  virtual void ResetAll() = 0;
};

}  // namespace game
