#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/Recurring.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// The sword of somebody who stood guard here before the knight. It hovers at its place; for one second it turns its
// edge to the player, and as thin as a line it comes. It can be cut.
class FloatingWeapon : public engine::Component {
 public:
  float amplitude = 0.1f, frequency = 0.6f;                                     // of the circle in which it hovers
  float degreesPerSecond = 15, maxYRotationValue = 15, maxZRotationValue = 14;  // how it sways
  engine::Template onHit;                                                       // what it leaves on the picture

  void InitSword(float maxHP, float damage, float blockDamage);
  void FadeIn(float x);
  void FadeOutSword();
  // Its place is free: it was cut, or has never been called.
  bool IsGone() const { return !object->IsShown(); }
  void Attack();

  void OnCreated() override;
  void OnFrame() override;
  void OnDisabled() override { attackSeq_.Kill(); }
  template <class V> static void Describe(V& v) {
    FIELDS(amplitude, frequency, degreesPerSecond, maxYRotationValue, maxZRotationValue, onHit);
  }

 private:
  engine::Vec3 Hover(double at) const;
  void SwordTrigger(const Blow& blow);
  void Hit();

  engine::Ref<engine::SpriteRenderer> swordSR_;
  float currentHP_ = 0, swordDamage_ = 0, swordBlockDamage_ = 0;
  bool isAttacking_ = false;
  engine::Sequence attackSeq_;
};

// The swords beside the knight, one on each side at most. None comes twice.
class FloatingWeaponManager : public engine::Component {
 public:
  std::vector<engine::Ref<FloatingWeapon>> floatingWeaponArray;  // in the order in which they come
  float swordHP = 0, swordDamage = 0, swordBlockDamage = 0;
  float attacksAfter = 0, attacksUntil = 0;  // seconds, between which one comes by itself

  // So many more, as far as there is room.
  void SummonSword(int num);
  void SetAutoAttack(bool isActive);
  void FadeOutAllSwords();

  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(floatingWeaponArray, swordHP, swordDamage, swordBlockDamage, attacksAfter, attacksUntil);
  }

 private:
  struct Side {
    float least, most;  // where its sword hovers
    engine::Ref<FloatingWeapon> sword;
    Recurring attacks;
    bool HasSword() const { return sword && !sword->IsGone(); }
  };
  Side sides_[2] = {{-2, -1.5f}, {1.5f, 2}};
  size_t currentSwordIndex_ = 0;
  bool isAutoAttack_ = false;
};

}  // namespace game
