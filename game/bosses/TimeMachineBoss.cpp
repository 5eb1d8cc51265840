#include "engine/audio/SoundEmitter.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/ExecutionManager.h"
#include "game/combat/Kerfline.h"
#include "game/combat/Recurring.h"

using namespace engine;

namespace game {
namespace {

// Igor at seventy, inside, at the wrong levers. The gun was never in the plan; without it the machine only gets out of
// the way.
class TimeMachineBoss : public MonsterBase {
 public:
  Ref<Object> machine, gunShadow;
  Ref<SoundEmitter> electricLoop, charge;

  void OnCreated() override {
    MonsterBase::OnCreated();
    ExecutionManager::Instance().SetTarget(machine, {0, 1.3f, 0});
    constexpr float kFirstShot = 1;  // second after its arrival
    chanceToScream = 0.1f;
    WaitFirst(kFirstShot - actionInterval);
  }

  // Called by its parts.
  void BreakGun();

  void StaggerEvent() override {
    MonsterBase::StaggerEvent();
    Sound("timeMachineNoise");
  }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(machine, gunShadow, electricLoop, charge);
    OPERATIONS(BreakGun);
  }

 protected:
  void ChildUpdate() override;
  void LSStaggerEvent() override {
    MonsterBase::LSStaggerEvent();
    Sound("timeMachineElectric");
  }
  void FallApart() override;
  void Vanish() override;

 private:
  void Moving();

  Recurring slides_{.least = 6.4f, .most = 9.6f, .wait = 1};
  bool isOnRightSide_ = true;
};

const Known<TimeMachineBoss> known("TimeMachineBoss");

// It doesn't begin to shoot while it slides.
void TimeMachineBoss::ChildUpdate() {
  if (Tag() == "Idle" && slides_.IsDue(float(Time::delta))) return Moving();
  MonsterBase::ChildUpdate();
}

void TimeMachineBoss::Moving() {
  rootAnimator->SetBool("IsLeft", isOnRightSide_);
  Fire(isOnRightSide_ ? "MoveLeft" : "MoveRight");
  isOnRightSide_ = !isOnRightSide_;
}

void TimeMachineBoss::BreakGun() {
  constexpr int kCuts = 1;
  constexpr float kForce = 20;
  gunShadow->SetActive(false);
  rootAnimator->SetTrigger("GunBreaks");
  Kerfline::ExplodeSprite(Part("timeMachineGun")->skin, kCuts, kForce);
  Say("MachineWithoutGun");
}

// Nothing comes off but the gun. The rest coughs, and wants to go home.
void TimeMachineBoss::FallApart() {
  gunShadow->SetActive(false);
  charge->Stop();
  Drop("timeMachineGun");
  electricLoop->Play();
  FindBelow(*object, "Sparks")->Get<ParticleSystem>()->Play();
  rootAnimator->SetEnabled(true);
  rootAnimator->SetTrigger("BeDestoried");
}

// A gun that has held until the end lies on the ground now. It fades while the machine still coughs.
void TimeMachineBoss::Vanish() {
  constexpr double kCoughs = 3, kFlies = 6, kFades = 1;
  Fade(Part("timeMachineGun")->sprite, 0, kFades).Delay(kCoughs - kFades);
  After(kCoughs, [this] { electricLoop->Stop(); });
  After(kCoughs + kFlies, [this] { PutAway(); });
}

}  // namespace
}  // namespace game
