#pragma once
#include "engine/particles/ParticleSystem.h"
#include "game/bosses/MonsterBase.h"

namespace game {

// What was fed in the murder rooms, with the player's own face. Each of his limbs is an attack; whoever takes all three
// from him only has somebody standing there.
class Demon : public MonsterBase {
 public:
  engine::Ref<engine::SpriteRenderer> angryFace;
  engine::Template lightningBall;

  // How much he has eaten, 0 to 3: he is that much stronger, quicker and redder. He reads it from the story himself.
  void SetDifficulty(int strength);
  // How that changes his colours, as a value of `_HSVAAdjust`; his picture in the demon room has them, too.
  static engine::Color Tint(int strength);
  // Called by his clips.
  void SummonLB();
  // As long as he has a mouth.
  void Mock(const engine::NameIn<&engine::Texts::Has>& words);

  void StaggerEvent() override;

  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(angryFace, lightningBall);
    OPERATIONS(SetDifficulty, SummonLB, Mock);
  }

 protected:
  std::optional<float> FigureNow(const std::string& name) const override;
  void ChildUpdate() override;
  void ChangeAction() override;
  void Felt(MonsterPart& part, const Blow& blow) override;
  void ExecutionStart() override;
  void FallApart() override;
  void ExecutionEnd() override;

 private:
  void ShowAngryFace();
  int CountLB();

  int level_ = 0;  // how much he has eaten
  std::vector<engine::Ref<class DemonLightingBall>> balls_;
  double angryUntil_ = -1;
};

// A small storm that floats about. Its ring closes once in two seconds, and closed means struck.
class DemonLightingBall : public Monster {
 public:
  engine::Ref<engine::ParticleSystem> lightningBallDestroied;

  bool IsAlive() const { return !isDead && object->IsShown(); }
  // It rides on his hand for its first moments.
  void Follow(engine::Ref<engine::Object> hand) { hand_ = hand; }
  void Destroy();

  void OnEnabled() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    BASE(Monster);
    FIELDS(lightningBallDestroied);
  }

 protected:
  void Felt(MonsterPart& part, const Blow& blow) override;

 private:
  engine::Ref<engine::Object> hand_;
  float readyTimer_ = 0;
};

}  // namespace game
