#include "engine/animation/Animator.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/objects/References.h"

using namespace engine;

namespace game {
namespace {

// An arm that does what you do, from the other side: it points to where your finger is in the mirror, and is a moment
// late, as if it had to look first. When nobody moves for a while it sinks.
class CopiesYou : public Component {
 public:
  float drawn = 157;   // where the arm points as it is drawn, in degrees
  float late = 0.08f;  // seconds
  float patience = 6;

  // From then on he does what he wants: his own clip leads the arm.
  void StopLooking() {
    SetEnabled(false);
    object->transform.SetLocalEuler({});
    object->Get<Animator>()->SetEnabled(true);
  }
  void OnFrame() override {
    constexpr float kSunk = 225, kSinks = 0.9f, kStill = 0.01f;
    Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    Vec3 shoulder = object->transform.Position();
    Vec2 finger(camera->ScreenToWorld(Use<Pointers>().main.position, shoulder.z));
    still_ = Length(finger - last_) < kStill ? still_ + float(Time::delta) : 0;
    last_ = finger;
    bool isTired = still_ > patience;
    Vec2 way = Vec2{-finger.x, finger.y} - Vec2(shoulder);
    float wanted = isTired ? kSunk : std::atan2(way.y, way.x) / kDegrees;
    float turn = std::remainder(wanted - drawn - turn_, 360.f);
    turn_ += turn * Clamp01(float(Time::delta) / (isTired ? kSinks : late));
    object->transform.SetLocalEuler({0, 0, turn_});
  }
  template <class V> static void Describe(V& v) {
    FIELDS(drawn, late, patience);
    OPERATIONS(StopLooking);
  }

 private:
  Vec2 last_;
  float still_ = 0, turn_ = 0;
};

const Known<CopiesYou> known("CopiesYou");

}  // namespace
}  // namespace game
