#pragma once
#include "game/combat/Monster.h"

namespace game {

// What lives in the sand of the side quest and belongs to no wave. Scenes say when it can be hurt; it never hurts
// anybody, and at its end the wind takes it.
class DesertMonster : public Monster {
 public:
  DesertMonster() { chanceToScream = 0; }
  // Blade and keys pass by whoever can't be hurt.
  void SetAttackable(bool isOn);
  void FadeOut(float seconds) { sheets.Leave(seconds); }

  void OnCreated() override;
  void OnFrame() override { sheets.Step(); }
  template <class V> static void Describe(V& v) {
    BASE(Monster);
    FIELDS(sand, steam);
    OPERATIONS(SetAttackable, FadeOut);
  }

 protected:
  void Felt(MonsterPart& part, const Blow& blow) override;
  // There is nothing in them that one blow could find twice.
  float GetReducedDamage(const Blow& blow) override { return blow.damage; }

 private:
  void Dead();
  engine::Template sand;  // what every cut lets out
  std::string steam;      // ... and how that sounds
  long heardFrame_ = -1;
};

// Somebody's shadow at a wrong hour. The farther one keeps away from it, the larger it is.
class DesertDemon : public DesertMonster {
 public:
  // 0 is a tower with the largest head, 1 a man, 2 a child with a mask too heavy for it.
  void ChangeSize(int sizeIndex);
  void ChangeColorToNight() { SetColour(nightColor); }
  void ChangeColorToMorning() { SetColour({}); }

  // Called by its clips.
  void Attack();
  void MoveForwardOneMeter();

  template <class V> static void Describe(V& v) {
    BASE(DesertMonster);
    FIELDS(subTransform, shadow, nightColor);
    OPERATIONS(ChangeSize, ChangeColorToNight, ChangeColorToMorning, Attack, MoveForwardOneMeter);
  }

 private:
  void SetColour(engine::Color colour);
  engine::Ref<engine::Object> subTransform, shadow;
  engine::Color nightColor{0.45f, 0.5f, 0.8f, 1};
};

// A tower with three doors, and all of them are mouths.
class SandWorm : public DesertMonster {};

}  // namespace game
