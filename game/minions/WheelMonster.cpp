#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"
#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

constexpr float kAngry = 1;                       // seconds after a blow
constexpr float kAtRest = 90, kOnTheWay = 620;    // degrees a second that the wheel turns
constexpr double kLeap = 0.7, kTurnsRound = 0.3;  // seconds
constexpr float kHigh = 0.5;
constexpr const char* kFaces[] = {"sadFace", "angryFace", "sadFaceFront", "angryFaceFront"};

// A burning cartwheel with a long face: sad as a rule, angry when it is hit. It leaps from one side of the picture to
// the other and throws its fire where it lands; then it needs a moment to get its breath back.
class WheelMonster : public MinionMonsterBase {
 public:
  Ref<Object> WheelMonsterSideTrans;  // what looks the other way once it is on the other side

  // On the left it leaps at once; on the right one sees it first.
  void OnEnabled() override {
    MinionMonsterBase::OnEnabled();
    bool isOnLeft = object->transform.Position().x < 0;
    WaitFirst(isOnLeft ? -actionInterval : Random::Float(0, intervalSpread));
    WheelMonsterSideTrans->transform.SetLocalEuler(Inwards());
    ShowFace();
  }

  // Called by its clips.
  void Leap() {
    Vec3 here = object->transform.Position();
    leap_ = Jump(&object->transform, {-here.x, here.y, here.z}, kHigh, 1, kLeap).Ease(InOutSine);
    pace_ = kOnTheWay;
  }
  void FaceFront() { isFaceFront_ = true; }
  void FaceSide() {
    isFaceFront_ = false;
    RotateLocal(&WheelMonsterSideTrans->transform, Inwards(), kTurnsRound);
  }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    FIELDS(WheelMonsterSideTrans);
    OPERATIONS(Leap, FaceFront, FaceSide);
  }

 protected:
  void ChildUpdate() override {
    bool isHeld = rootAnimator->speed == 0;
    if (isHeld) leap_.Pause();
    else leap_.Play();
    float passed = float(Time::delta) * rootAnimator->speed;
    pace_ = std::max(kAtRest, pace_ - (kOnTheWay - kAtRest) * passed / 2);
    Part("wheel")->skin->transform.SetLocalEuler({0, 0, turn_ += pace_ * passed});
    ShowFace();
    MinionMonsterBase::ChildUpdate();
  }

  void Felt(MonsterPart& part, const Blow& blow) override {
    if (&part != Part("wheel")) angryUntil_ = Time::now + kAngry;
    MinionMonsterBase::Felt(part, blow);
  }

  void Staggered() override {
    angryUntil_ = Time::now + kAngry;
    Freeze();
  }

 private:
  Vec3 Inwards() const { return {0, object->transform.Position().x < 0 ? 180.f : 0.f, 0}; }
  void ShowFace() {
    size_t now = size_t(isFaceFront_) * 2 + size_t(Time::now < angryUntil_);
    for (size_t i = 0; i < std::size(kFaces); ++i) Part(kFaces[i])->skin->SetActive(i == now);
  }

  Tween leap_;
  bool isFaceFront_ = false;
  double angryUntil_ = -1;
  float turn_ = 0, pace_ = kAtRest;
};

const Known<WheelMonster> known("WheelMonster");

}  // namespace
}  // namespace game
