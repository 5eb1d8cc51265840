#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Component.h"

using namespace engine;

namespace game {
namespace {

// Keeps an eye on the player: it moves a little towards his finger, as eyes do. Who is shy ducks when the finger is on him.
class KeepsAnEye : public Component {
 public:
  float reach = 0.05f;  // how far the eye can go
  float haste = 5;      // 1 follows about a second late
  float ducks = 0;      // how far, from a finger that is less than `near` away
  float near = 1;
  void OnStart() override { rest_ = object->transform.LocalPosition(); }
  void OnFrame() override {
    Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    Vec3 here = object->transform.Position();
    Vec2 way = Vec2(camera->ScreenToWorld(Use<Pointers>().main.position, here.z)) - Vec2(here);
    Vec2 goal = way * (reach / (Length(way) + 1));
    if (ducks > 0 && Length(way) < near) goal.y = -ducks;
    look_ = look_ + (goal - look_) * Clamp01(float(Time::delta) * haste);
    object->transform.SetLocalPosition(rest_ + Vec3{look_.x, look_.y, 0});
  }
  template <class V> static void Describe(V& v) { FIELDS(reach, haste, ducks, near); }

 private:
  Vec3 rest_;
  Vec2 look_;
};

const Known<KeepsAnEye> known("KeepsAnEye");

}  // namespace
}  // namespace game
