#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Pointers.h"
#include "engine/objects/World.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// The meadow with the two cows. The talk in which somebody needs beef says which of them still stand there.
class ToWindMill1_2 : public State {
 public:
  void Awake() override {
    bigCow_ = Find("bigCow");
    smallCow_ = Find("smallCow");
    Offer("SetCowAlive", this, &ToWindMill1_2::SetCowAlive);
  }

 private:
  void SetCowAlive(bool isBigCowAlive, bool isSmallCowAlive) {
    if (bigCow_) bigCow_->SetActive(isBigCowAlive);
    if (smallCow_) smallCow_->SetActive(isSmallCowAlive);
  }
  Ref<Object> bigCow_, smallCow_;
};

// Keeps an eye on the player: it moves a little towards his finger, as eyes do.
class KeepsAnEye : public Component {
 public:
  float reach = 0.05f;  // how far the eye can go
  void OnStart() override { rest_ = object->transform.LocalPosition(); }
  void OnFrame() override {
    Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    Vec3 here = object->transform.Position();
    Vec2 way = Vec2(camera->ScreenToWorld(Use<Pointers>().main.position, here.z)) - Vec2(here);
    Vec2 goal = way * (reach / (Length(way) + 1));
    look_ = look_ + (goal - look_) * Clamp01(float(Time::delta) * 5);
    object->transform.SetLocalPosition(rest_ + Vec3{look_.x, look_.y, 0});
  }
  template <class V> static void Describe(V& v) { FIELDS(reach); }

 private:
  Vec3 rest_;
  Vec2 look_;
};

const KnownState<ToWindMill1_2> known(FSMState::ToWindMill1_2);
const Known<KeepsAnEye> knownEye("KeepsAnEye");

}  // namespace
}  // namespace game
