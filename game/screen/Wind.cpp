#include <cmath>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/physics/Joints2D.h"
#include "engine/tweens/TransformTweens.h"

using namespace engine;

namespace game {
namespace {

// A gusty wind: now and then it blows with another strength. Below zero it comes from the right.
class Wind2D : public Component {
 public:
  Event<float> OnWindChange;     // with the new strength
  Ref<AreaForce2D> Effector2D;   // what pushes things that fall
  float MagnitudeFrom = -0.3f, MagnitudeTo = 0.3f;
  float TimeToChangeMagnitureFrom = 0, TimeToChangeMagnitureTo = 0;  // seconds between two changes
  bool SetMagnitudeOnStart = false;

  void SetMagnitude() {
    float magnitude = Random::Float(MagnitudeFrom, MagnitudeTo);
    if (Effector2D) Effector2D->force = magnitude;
    OnWindChange(magnitude);
  }
  void ResetTimer() {
    startTime_ = Time::now;
    timeToChange_ = Random::Float(TimeToChangeMagnitureFrom, TimeToChangeMagnitureTo);
  }
  void OnStart() override {
    if (SetMagnitudeOnStart) SetMagnitude();
    ResetTimer();
  }
  void OnFrame() override {
    if (Time::now - startTime_ <= timeToChange_) return;
    SetMagnitude();
    ResetTimer();
  }

  template <class V> static void Describe(V& v) {
    FIELDS(Effector2D, MagnitudeFrom, MagnitudeTo, SetMagnitudeOnStart);
    FIELDS(TimeToChangeMagnitureFrom, TimeToChangeMagnitureTo);
  }

 private:
  double startTime_ = 0;
  float timeToChange_ = 0;
};

// Wheat, a poppy, a mushroom: it leans with the wind, gives way to a finger, and swings back. A gust reaches those on
// the left first, so that one sees it cross the field.
class InTheWind : public Component {
 public:
  float lean = 26;       // degrees at a wind of 1
  float height = 0.5f;   // how far up from its foot it can be brushed aside
  float stiffness = 70;  // a low one swings slowly

  void OnStart() override {
    phase_ = Random::Float(0, 6.28f);
    if (auto wind = First<Wind2D>()) wind->OnWindChange.Subscribe(this, &InTheWind::Feel);
  }
  void OnFrame() override {
    float step = float(Time::delta);
    if (coming_ > 0 && (coming_ -= step) <= 0) wind_ = next_;
    speed_ += Brush();
    float flutter = std::sin(float(Time::now) * kFlutter + phase_) * (kCalm + 0.2f * std::fabs(wind_));
    speed_ += ((wind_ + flutter) * -lean - angle_) * stiffness * step - speed_ * kDamping * step;
    angle_ = Clamp(angle_ + speed_ * step, -kMost, kMost);
    object->transform.SetLocalEuler({0, 0, angle_});
  }

  template <class V> static void Describe(V& v) { FIELDS(lean, height, stiffness); }

 private:
  static constexpr float kFlutter = 2.3f, kCalm = 0.05f, kDamping = 3.4f, kMost = 70;
  static constexpr float kGust = 2.2f;    // units a second
  static constexpr float kReach = 0.16f;  // of a finger, in heights
  static constexpr float kPush = 420;     // degrees a second for a way as long as it is high

  void Feel(float strength) {
    next_ = strength;
    coming_ = Clamp(object->transform.Position().x / kGust + 2, 0.01f, 4);
  }

  // What a finger that moves past gives it, in degrees a second.
  float Brush() {
    Vec2 at = Use<Pointers>().main.position;
    if (Same(at, lastAt_)) return 0;
    lastAt_ = at;
    Ref<Camera> camera = Camera::Main();
    if (!camera) return 0;
    Vec3 foot = object->transform.Position();
    Vec2 finger = Vec2(camera->ScreenToWorld(at, foot.z)) - Vec2(foot);
    float tall = height * std::fabs(object->transform.Scale().y);
    float way = finger.x - std::exchange(finger_, finger.x);
    bool isNear = finger.y > 0 && finger.y < tall && std::fabs(finger.x) < kReach * tall + std::fabs(way);
    return isNear ? -Clamp(way / tall, -1, 1) * kPush : 0;
  }

  float phase_ = 0, angle_ = 0, speed_ = 0;
  float wind_ = 0, next_ = 0, coming_ = 0;  // the wind here, the one on its way, and when it will be here
  Vec2 lastAt_;
  float finger_ = 0;  // how far to the right of its foot a finger was last
};

// Turns the sails of the mill, for ever and always the same way.
class WindmillFans : public Component {
 public:
  float timeForAFullCircle = 2;  // seconds
  void OnCreated() override {
    Vec3 tilt = object->transform.LocalEuler();
    xRotationValue_ = tilt.x;
    yRotationValue_ = tilt.y;
  }
  void OnStart() override {
    Spin(&object->transform, {xRotationValue_, yRotationValue_, -360}, timeForAFullCircle).Ease(Linear).Loops(-1);
  }
  template <class V> static void Describe(V& v) { FIELDS(timeForAFullCircle); }

 private:
  float xRotationValue_ = 0, yRotationValue_ = 0;  // degrees
};

const Known<Wind2D> knownWind("Wind2D");
const Known<InTheWind> knownLeaning("InTheWind");
const Known<WindmillFans> knownFans("WindmillFans");

}  // namespace
}  // namespace game
