#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "game/combat/Trail.h"

namespace game {

// The player's health: what the fight does to it each frame, his death, and the bar that shows it.
class HealthBarController : public engine::Component {
 public:
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(healthBar, healthBarBG, largeGear, smallGear); }

 private:
  void Live(float delta);
  void Show(float health, float delta);
  void TurnGears(float degrees);

  engine::Ref<engine::Image> healthBar, healthBarBG;  // the second trails behind the first
  engine::Ref<engine::Object> largeGear, smallGear;     // they turn while health changes
  float gearZ_ = 0;                                     // degrees of the large one
  Trail trail_;
};

}  // namespace game
