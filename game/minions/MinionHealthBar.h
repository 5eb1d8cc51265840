#pragma once
#include "engine/objects/References.h"
#include "engine/objects/Object.h"

namespace game {

// The bar over a minion. What a blow took stays pale for half a second, then it runs out.
class MinionHealthBar : public engine::Component {
 public:
  engine::Ref<engine::Object> health, damage;  // ribbons that slide out of sight behind the slot's left end
  float width = 1;                             // how far

  void Init(float currentHealth);
  void UpdateUI(float maxHealth, float currentHealth, engine::Vec3 followPos);

  template <class V> static void Describe(V& v) { FIELDS(health, damage, width); }

 private:
  float timer_ = 0, damageTaken_ = 0;
};

}  // namespace game
