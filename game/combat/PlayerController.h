#pragma once
#include "game/core/Singleton.h"

namespace game {

// What the player's hands do in a fight besides slashing.
class PlayerController : public engine::Component, public MonoSingleton<PlayerController> {
 public:
  // Each change of scene, and the end of a fight: nothing is held and everything is ready.
  void ResetValue();
  // The block button goes down, and up again.
  void BlockButton() { isBlockButtonPressed_ = true; }
  void CancelBlockButton() { isBlockButtonPressed_ = false; }

 private:
  bool isBlockButtonPressed_ = false;
  float blockValue_ = 0;  // 0 lowered, 1 raised
};

}  // namespace game
