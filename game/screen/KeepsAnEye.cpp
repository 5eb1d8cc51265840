#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Component.h"

using namespace engine;

namespace game {
namespace {

// Keeps an eye on the player: it moves a little towards his finger, as eyes do. Who is shy ducks when the finger is on
// him.
class KeepsAnEye : public Component {
 public:
  float reach = 0.05f;  // how far the eye can go
  float haste = 5;      // 1 follows about a second late
  float ducks = 0;      // how far, from a finger that is less than `near` away
  float near = 1;
  void OnFrame() override {
    Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    Vec3 here = object->transform.Position();
    Vec2 way = Vec2(camera->ScreenToWorld(Use<Pointers>().main.position, here.z)) - Vec2(here);
    Vec2 goal = way * (reach / (Length(way) + 1));
    if (ducks > 0 && Length(way) < near) goal.y = -ducks;
    Vec2 turn = (goal - look_) * Clamp01(float(Time::delta) * haste);
    look_ += turn;
    Vec3 now = object->transform.LocalPosition();  // others may move it, too
    object->transform.SetLocalPosition(now + Vec3{turn.x, turn.y, 0});
  }
  template <class V> static void Describe(V& v) { FIELDS(reach, haste, ducks, near); }

 private:
  Vec2 look_;  // how far it is from where it rests
};

const Known<KeepsAnEye> known("KeepsAnEye");

}  // namespace
}  // namespace game
