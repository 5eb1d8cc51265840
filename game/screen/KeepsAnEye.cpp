#include <cmath>

#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Component.h"

using namespace engine;

namespace game {
namespace {

// Keeps an eye on the player: it moves a little towards his finger, as eyes do. Who is shy ducks when the finger is on
// him, or only dares to move while it is elsewhere.
class KeepsAnEye : public Component {
 public:
  float reach = 0.05f;  // how far the eye can go
  float haste = 5;      // 1 follows about a second late
  float ducks = 0;      // how far, from a finger that is less than `near` away; below 0: up
  float near = 1;
  float leans = 0;      // degrees, as long as the finger is in the other half of the picture
  bool turns = false;   // it is drawn looking to the right, and turns round to a finger on its left
  void OnFrame() override {
    Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    Vec3 here = object->transform.Position();
    Vec2 way = Vec2(camera->ScreenToWorld(Use<Pointers>().main.position, here.z)) - Vec2(here);
    Vec2 goal = way * (reach / (Length(way) + 1));
    if (ducks != 0 && Length(way) < near) goal.y = -ducks;
    float share = Clamp01(float(Time::delta) * haste);
    Vec2 turn = (goal - look_) * share;
    look_ += turn;
    Vec3 now = object->transform.LocalPosition();  // others may move it, too
    object->transform.SetLocalPosition(now + Vec3{turn.x, turn.y, 0});
    if (leans != 0) Lean(here.x * (here.x + way.x) < 0 ? leans : 0, share);
    if (turns) TurnRound(way.x < 0 ? -1.f : 1.f, share);
  }
  template <class V> static void Describe(V& v) { FIELDS(reach, haste, ducks, near, leans, turns); }

 private:
  void Lean(float goal, float share) {
    lean_ += (goal - lean_) * share;
    object->transform.SetLocalEuler({0, 0, lean_});
  }
  void TurnRound(float goal, float share) {
    float before = side_;
    side_ += (goal - side_) * share;
    if (std::abs(side_) < 0.05f) side_ = std::copysign(0.05f, goal);
    Vec3 size = object->transform.LocalScale();
    object->transform.SetLocalScale({size.x / before * side_, size.y, size.z});
  }

  Vec2 look_;  // how far it is from where it rests
  float lean_ = 0;
  float side_ = 1;  // how much of its drawn side one sees; below 0 the other one
};

const Known<KeepsAnEye> known("KeepsAnEye");

}  // namespace
}  // namespace game
