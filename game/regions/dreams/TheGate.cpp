#include "engine/animation/Animator.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The gate to another world, which in the dream before the last night leads home. Whoever has opened the one in the
// tower is let in.
class UILogicTheGate : public UILogicBase {
 public:
  Ref<Animator> rootAnimator;
  Ref<Object> threshold;

  void ShowOpenGateAnimation() { rootAnimator->SetTrigger("OpenGate"); }
  // Somebody rings; the door feels it.
  void MoveDoor() {
    Play("BigBell");
    rootAnimator->SetTrigger("Ring");
  }
  void MoveToHome() {
    constexpr double kOpens = 32, kStepsIn = 25;
    ShowOpenGateAnimation();
    PlayerData::Instance().isOnBusy = true;
    Sequence().CallAt(kStepsIn, [this] { StepThrough(kOpens - kStepsIn); }).CallAt(kOpens, [] {
      PlayerData::Instance().isOnBusy = false;
      FSM::Instance().Switch(FSMState::Home);
    }).Link(object);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, threshold);
    OPERATIONS(MoveDoor, MoveToHome);
  }

 private:
  // The eye glides to the door and over the threshold, where the house stands with its lamp on.
  void StepThrough(double seconds) {
    Ref<Camera> eye = UIProxy::Call(&UILogicCamera::GetMainCamera);
    if (!eye) return;
    Vec3 door = threshold->transform.Position();
    Move(&eye->object->transform, door - Vec3{0, 0, 0.8f}, seconds).Ease(InOutSine);
  }
};

// What one hears while it opens; the clip calls it.
class TheGateAnimationTrigger : public Component {
 public:
  void PlayRewindSound() { Play("Rewind"); }
  void GateOpen() { Play("doorHudeOpen"); }
  template <class V> static void Describe(V& v) { OPERATIONS(PlayRewindSound, GateOpen); }
};

const Known<UILogicTheGate> known("UILogicTheGate");
const Known<TheGateAnimationTrigger> knownTrigger("TheGateAnimationTrigger");

}  // namespace
}  // namespace game
