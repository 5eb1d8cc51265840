/*
 * Bends the picture round a hole and sends things flying towards it. Show finds the lens effect on
 * the main camera and keeps hold of it, so that Enlarge and HideBlackHole work on the lens that
 * Show found last, and leave it out when there was none. Apart from that, the manager runs a timer
 * for each kind, spawns a thing at a random place and hands it to FlyTo, which gives it back to
 * the pool on arrival.
 */
#include "game/regions/shrine/OuterSpace.h"

#include "engine/core/Random.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicBlackHole> knownHoles("UILogicBlackHole");
const Known<ObjectInOuterSpace> knownObject("ObjectInOuterSpace");
const Known<ObjectInOuterSpaceManager> knownManager("ObjectInOuterSpaceManager");

// Leaves a gap round zero: from 3 and 50 comes a value between 3 and 50 or between -50 and -3.
float EitherWay(float a, float b) {
  float far = Random::Float(a, b);
  return Random::Int(0, 2) == 1 ? -far : far;
}

}  // namespace

// ---------------------------------------------------------------- the holes

void UILogicBlackHole::Show(const Part& hole, float radius) {
  Ref<Camera> eye = UIProxy::Call(&UILogicCamera::GetMainCamera);
  blackHoleEffect = eye ? eye->object->Get<BlackHole>() : nullptr;
  if (!blackHoleEffect) return;
  blackHoleEffect->SetEnabled(true);
  blackHoleEffect->radius = radius;
  blackHoleEffect->BHTrans = hole;
}

void UILogicBlackHole::HideBlackHole() {
  if (!blackHoleEffect) return;
  // A radius tween from Enlarge may still be running, and would go on changing a lens that is
  // switched off.
  KillTweensOf(blackHoleEffect);
  blackHoleEffect->SetEnabled(false);
  blackHoleEffect->BHTrans = nullptr;
  if (backBHTransform) KillTweensOf(&backBHTransform->transform);
}

void UILogicBlackHole::Enlarge(const Part& hole, float scale, float radius, float time) {
  if (blackHoleEffect) Change<&BlackHole::radius>(blackHoleEffect, radius, time).Link(object);
  Scale(&hole->transform, scale, time).Link(hole);
}

void UILogicBlackHole::EnlargeBlackHole(float time) { Enlarge(backBHTransform, 1.5f, 0.2f, time); }
void UILogicBlackHole::EnlargeBlackHoleSecond(float time) { Enlarge(leftBHTransform, 5, 2.8f, time); }

void UILogicBlackHole::RemoveWall() {
  constexpr double kSailsPast = 5;
  constexpr Vec3 kHole{0, 0, -1300};
  auto tear = [&](const Part& piece, Vec3 past) {
    Ref<Transform> place = &piece->transform;
    // The shaking lasts 2 to 6 seconds, drawn anew for each piece, so they come loose one after
    // another. With 5 seconds of sailing past and the default 20 to the hole, a piece is under way
    // for 27 to 31 seconds.
    Sequence()
        .Append(Shake(place, Vec3{0.03f, 0.03f, 0.03f}, Random::Float(2, 6), 20, 90, false).Ease(InCubic))
        .Append(Move(place, past, kSailsPast).Ease(Linear))
        .Append(Move(place, kHole, timeToDestination).Ease(InSine))
        .Link(piece);
  };
  tear(roomTop, {0, 3, -20});
  tear(roomTop2, {0, 3, -20});
  tear(roomLeft, {-8, 0, -20});
  tear(roomRight, {8, 0, -17});
}

// ---------------------------------------------------------------- what flies towards them

void ObjectInOuterSpace::FlyTo(Vec3 destination, double seconds) {
  Ref<Object> self = object;
  Move(&object->transform, destination, seconds).Ease(InCubic).Link(object).OnEnd([self] { Despawn(self); });
}

void ObjectInOuterSpace::OnFrame() {
  Vec3 turn = rotation * float(Time::delta / timeToRotation);
  object->transform.SetLocalRotation(object->transform.LocalRotation() * Quat::FromEuler(turn));
}

void ObjectInOuterSpaceManager::OnFrame() {
  for (auto& kind : kinds) {
    kind.timer += Time::delta;
    if (kind.timer < kind.interval) continue;
    // Starts again from zero instead of keeping the rest, so a kind sends at most one thing in a
    // frame, even after a long one.
    kind.timer = 0;
    Send(kind);
  }
}

void ObjectInOuterSpaceManager::Send(const Kind& kind) const {
  Vec3 place = ChoosePlace(), angles;
  if (kind.isTurned) angles = {float(Random::Int(0, 360)), float(Random::Int(0, 360)), float(Random::Int(0, 360))};
  Ref<Object> thing = Spawn("FloatingRooms", kind.thing, place, Quat::FromEuler(angles));
  if (thing) thing->Get<ObjectInOuterSpace>()->FlyTo(destination, timeToDestination);
}

Vec3 ObjectInOuterSpaceManager::ChoosePlace() const {
  Vec3 place;
  switch (currentRespawnPos) {
    case RespawnPos::BH1:
      place.x = EitherWay(3, 50);
      place.y = EitherWay(3, 50);
      place.z = Random::Float(1, 3);
      break;
    case RespawnPos::BH2:
      place.x = Random::Float(85, 100);
      place.y = EitherWay(3, 50);
      place.z = Random::Float(-50, 50);
      break;
    case RespawnPos::BH3:
      // These start 500 to 600 in front and have the same flight time as the others, so with the
      // default destination they cover about 1800 units where those from BH1 cover about 1300.
      place.x = Random::Float(-100, 100);
      place.y = Random::Float(-50, 50);
      place.z = Random::Float(500, 600);
      break;
  }
  return place;
}

}  // namespace game
