#include "engine/animation/Animator.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/AudioConfig.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The gate to another world, which in a dream leads home.
class UILogicTheGate : public UILogicBase {
 public:
  Ref<Animator> rootAnimator;
  Ref<Object> threshold;

  void ShowOpenGateAnimation() { rootAnimator->SetTrigger("OpenGate"); }
  // Somebody rings; the door feels it.
  void MoveDoor() {
    Play(&AudioConfig::BigBell);
    rootAnimator->SetTrigger("Ring");
  }
  Vec3 Threshold() { return threshold->transform.Position(); }

  template <class V> static void Describe(V& v) { FIELDS(rootAnimator, threshold); }
};

// What one hears while it opens; the clip calls it.
class TheGateAnimationTrigger : public Component {
 public:
  void PlayRewindSound() { Play(&AudioConfig::Rewind); }
  void GateOpen() { Play(&AudioConfig::doorHudeOpen); }
  template <class V> static void Describe(V& v) { OPERATIONS(PlayRewindSound, GateOpen); }
};

// The dream before the last night. Whoever has opened the gate in the tower is let in.
class TheGate : public State {
 public:
  void Awake() override {
    Offer("MoveToHome", this, &TheGate::MoveToHome);
    Offer("MoveDoor", [] { UIProxy::Call(&UILogicTheGate::MoveDoor); });
  }

 private:
  void MoveToHome() {
    constexpr double kOpens = 32, kStepsIn = 25;
    UIProxy::Call(&UILogicTheGate::ShowOpenGateAnimation);
    PlayerData::Instance().isOnBusy = true;
    After(kStepsIn, [] { StepThrough(kOpens - kStepsIn); });
    After(kOpens, [] {
      PlayerData::Instance().isOnBusy = false;
      FSM::Instance().Switch(FSMState::Home);
    });
  }

  // The eye glides to the door and over the threshold, where the house stands with its lamp on.
  static void StepThrough(double seconds) {
    Ref<Camera> eye = UIProxy::Call(&UILogicCamera::GetMainCamera);
    if (!eye) return;
    Vec3 door = UIProxy::Call(&UILogicTheGate::Threshold);
    Move(&eye->object->transform, door - Vec3{0, 0, 0.8f}, seconds).Ease(InOutSine);
  }
};

const KnownState<TheGate> known(FSMState::TheGate);
const Known<UILogicTheGate> knownPanel("UILogicTheGate");
const Known<TheGateAnimationTrigger> knownTrigger("TheGateAnimationTrigger");

}  // namespace
}  // namespace game
