#include "game/combat/Hovering.h"

#include "engine/core/Random.h"
#include "engine/objects/World.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/Monster.h"

using namespace engine;

namespace game {

static const Known<Hovering> known("Hovering");

void Hovering::SetBorder(float xMax, float xMin, float yMax, float yMin) {
  XMax = xMax;
  XMin = xMin;
  YMax = yMax;
  YMin = yMin;
}

void Hovering::Stop() {
  isStopped_ = true;
  way_.Kill();
}

bool Hovering::IsTaken(Vec3 place) const {
  constexpr float kRoom = 1.5f;
  for (auto& other : AllOf<Hovering>())
    if (other.Get() != this && other->IsRunning() && std::fabs(other->goal_.x - place.x) < kRoom) return true;
  for (auto& other : AllOf<Monster>()) {
    const Object& body = *other->object;
    bool stands = &body != object.Get() && !other->isDead && body.IsShown() && !body.Get<Hovering>();
    if (stands && std::fabs(body.transform.Position().x - place.x) < kRoom) return true;
  }
  return false;
}

// At the depth where it is.
Vec3 Hovering::Somewhere() const {
  constexpr int kTries = 6;
  Vec3 place;
  for (int i = 0; i < kTries; ++i) {
    place = {Random::Float(XMin, XMax), Random::Float(YMin, YMax), object->transform.Position().z};
    if (!IsTaken(place)) break;
  }
  return place;
}

void Hovering::FaceMiddle() {
  constexpr double kTurn = 0.35;
  bool isLeft = object->transform.Position().x < 0;
  if (std::exchange(isTurned_, isLeft) != isLeft) RotateLocal(&object->transform, {0, isLeft ? 180.f : 0.f, 0}, kTurn);
}

void Hovering::OnFrame() {
  if (facesMiddle) FaceMiddle();
  if (isStopped_ || way_.IsRunning()) return;
  float time = Random::Float(seconds.least, seconds.most);
  Ref<Transform> me = &object->transform;
  Vec3 bend = Somewhere();
  goal_ = Somewhere();
  if (curved) way_ = Bezier(me, {goal_, {bend.x, goal_.y, goal_.z}, {goal_.x, bend.y, goal_.z}}, time).Ease(OutCubic);
  else way_ = Move(me, goal_, time).Ease(InOutSine);
}

}  // namespace game
