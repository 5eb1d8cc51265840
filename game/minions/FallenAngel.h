#pragma once
#include "game/minions/MinionMonsterBase.h"

namespace game {

// Somebody who said yes before you were asked. It drifts about, swoops down with its face open, or shines at you; one
// wing less is the end of it.
class FallenAngel : public MinionMonsterBase {
 public:
  engine::Ref<engine::Object> laser;

  // Called by its clips.
  void MoveToPlayer();
  void GoingBack();
  void AimLaser();

  // Whoever called it is gone.
  void Suicide();

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    FIELDS(laser);
    OPERATIONS(MoveToPlayer, GoingBack, AimLaser);
  }

 protected:
  void Dead(AttackType type) override;

 private:
  engine::Vec3 home_;
  bool isAway_ = false;
};

// The angels of one fight. They wait unseen, come one after the other, and none of them twice.
class FallenAngelManager : public engine::Component {
 public:
  std::vector<engine::Ref<engine::Object>> fallenAngelArray;

  void ShowFallenAngelHelperFunction();
  void ShowFallenAngel(int count);
  int NumActiveFallenAngel() const;
  void StopAllAngels();
  template <class V> static void Describe(V& v) {
    FIELDS(fallenAngelArray);
    OPERATIONS(ShowFallenAngel, StopAllAngels);
  }

 private:
  size_t fallenAngelIndex_ = 0;
};

}  // namespace game
