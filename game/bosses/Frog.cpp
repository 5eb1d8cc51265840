#include "engine/core/Signals.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/bosses/MonsterBase.h"

using namespace engine;

namespace game {
namespace {

constexpr double kLightGoes = 1.5;  // seconds

// A hill that sits on a chest. Its lamps are its life: with each that goes out it gets darker round him.
class Frog : public MonsterBase {
 public:
  Ref<Object> chest;
  Ref<SpriteRenderer> night;
  Ref<ParticleSystem> swarm;

  void OnCreated() override {
    MonsterBase::OnCreated();
    Subscribe<FrogSignals::ReadyToAttack>(this, &Frog::StartAttack);
  }

  // Called by his clips and parts.
  void Dim(float darkness) { Fade(night, darkness, kLightGoes); }
  void EnableSwarm() { swarm->Play(); }
  void DisableSwarm() { swarm->Stop(); }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(chest, night, swarm);
    OPERATIONS(Dim, EnableSwarm, DisableSwarm);
  }

 protected:
  // Cuts into the hill itself take hardly any of his health. After some of them Joe, behind the chest, calls out where
  // to strike.
  void Felt(MonsterPart& part, const Blow& blow) override {
    constexpr int kInVain = 8;
    constexpr float kHint = 3.5f;  // seconds; other words stand for less
    MonsterBase::Felt(part, blow);
    bool isWhole = !IsBroken("leftMR") && !IsBroken("midLeftMR") && !IsBroken("rightMR");
    if (isWhole && &part == Part("Body") && ++inVain_ == kInVain) Speak("FrogHint", kHint, wordsAt);
  }

  // What he sat on goes up with him, and comes down when the place wants it.
  void FallApart() override {
    constexpr float kUp = 5;
    constexpr double kFlies = 0.7;
    DisableSwarm();
    Fade(night, 0, kLightGoes);
    MonsterBase::FallApart();
    MoveLocal(&chest->transform, Axis::Y, kUp, kFlies).Ease(OutQuad);
    Spin(&chest->transform, {0, 0, 200}, kFlies).OnEnd([chest = chest] { chest->SetActive(false); });
  }

 private:
  int inVain_ = 0;  // cuts into the hill

  void StartAttack(const FrogSignals::ReadyToAttack&) {
    if (State() == "Asleep") rootAnimator->SetTrigger("WakeUp");
  }
};

const Known<Frog> known("Frog");

}  // namespace
}  // namespace game
