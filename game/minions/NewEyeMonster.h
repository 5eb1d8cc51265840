#pragma once
#include "engine/particles/ParticleSystem.h"
#include "game/minions/MinionMonsterBase.h"

namespace game {

// An eye in a ruff of knives that drifts about and throws shadows. Without its three fans of blades it can only look.
class NewEyeMonster : public MinionMonsterBase {
 public:
  bool CheckCripple() { return IsBroken("A1") && IsBroken("B1") && IsBroken("C1"); }
  engine::Vec3 GetEyePos() { return Part(heart)->skin->transform.Position(); }

  void OnCreated() override;
  template <class V> static void Describe(V& v) { BASE(MinionMonsterBase); }

 protected:
  float HitStop(const Blow& blow) const override;
  void ChildUpdate() override;
  void ChangeAction() override;
  void Dead(AttackType type) override;
};

// One of the lamps that a coachman keeps alight with his own health. He places them, and hears when one goes out.
class NewEyeMonsterFrost : public NewEyeMonster {
 public:
  struct DeadSignal { engine::Ref<engine::Object> transform; };
  engine::Ref<engine::ParticleSystem> healing;

  void SetBorder(float xMax, float xMin, float yMax, float yMin);
  // So much health in so many seconds. Fans of blades that are nearly off don't heal.
  void AddHP(float addHP, float duration);
  bool IsCripple() { return CheckCripple(); }
  void MoveAway() { DeadEvent(AttackType::lightningStrike); }
  engine::Vec3 GetEyeCenterPos() { return GetEyePos(); }
  bool IsDead() const { return isDead; }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    FIELDS(healing);
  }

 protected:
  void ChildUpdate() override;
  void Dead(AttackType type) override;

 private:
  float healsASecond_ = 0, healsFor_ = 0;
};

}  // namespace game
