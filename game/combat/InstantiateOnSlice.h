#pragma once
#include "engine/physics/Physics2D.h"
#include "game/core/Slash.h"

namespace game {

// Beside the collider that lies along a slash for a moment: whatever it touches answers as its material does.
class InstantiateOnSlice : public engine::Component, public engine::ContactHandler2D {
 public:
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  // With fortification on, blows give healing souls: the longer the slash, the more.
  void HealingOnAttack(engine::Vec3 pos, const Slash& slash);

  template <class V> static void Describe(V&) {}

 private:
  void HitMetal(engine::Vec3 at, const Slash& slash);
  void HitWood(engine::Vec3 at, const Slash& slash);
  void HitFlesh(engine::Vec3 at, const Slash& slash);
  void CountStreak(const Slash& slash);
};

}  // namespace game
