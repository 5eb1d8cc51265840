/*
 * Small movers for things in a scene, each working on its own object. Those with an OnFrame set
 * their transform anew every frame; RotateObj and ShakingObjOnClick leave the work to tweens.
 */
#include "game/screen/Movers.h"

#include "engine/core/Time.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {
namespace {

const Known<InstantMoveEvent> instant("InstantMoveEvent");
const Known<ShiftTransform> shift("ShiftTransform");
const Known<DoMove> doMove("DoMove");
const Known<ShiftingObj> shifting("ShiftingObj");
const Known<RotateObj> rotate("RotateObj");
const Known<FollowRotation> follow("FollowRotation");
const Known<MoveAngle> angle("MoveAngle");
const Known<MoveToBoundry> boundary("MoveToBoundry");
const Known<RepeatedMove> repeated("RepeatedMove");
const Known<ShakingObjOnClick> shaking("ShakingObjOnClick");

constexpr float kEdge = 5;  // of the picture, at the depth of the stage

// Moves along its own x axis; true once it is out of the picture.
bool Drift(Transform& t, float speed, bool toLeft) {
  float by = speed * float(Time::delta) * (toLeft ? -1 : 1);
  t.SetPosition(t.Position() + t.Rotation() * Vec3{by, 0, 0});
  // The edge is compared in world x, even if the object is turned.
  return toLeft ? t.Position().x <= -kEdge : t.Position().x >= kEdge;
}

}  // namespace

// Worked out once, so later changes to either end don't reach the movement.
void ShiftTransform::OnStart() { direction = Normalise(to - from), totalDistance = Length(to - from); }

void ShiftTransform::OnFrame() {
  Transform& own = object->transform;
  // Once it is farther from the start than the whole way, it jumps back to the start and drops the
  // excess.
  if (Length(own.Position() - from) > totalDistance) own.SetPosition(from);
  else own.SetPosition(own.Position() + own.Rotation() * direction * (speed * float(Time::delta)));
}

void RotateObj::OnCreated() {
  // It is made paused: nothing turns until the tween is played.
  rotateTweener = Turn(&object->transform, finalPos, time).Delay(delayTime).Ease(EaseType).Keep().Pause();
}

void FollowRotation::OnFrame() {
  object->transform.SetLocalPosition(targetRotation->transform.LocalPosition());
  object->transform.SetLocalEuler(targetRotation->transform.Euler() + rotationOffset);
}

void MoveAngle::OnFrame() {
  constexpr float kSpeed = 20;
  // From 10 to an xMax of 50 the reach is 40, so at 20 degrees a second it nods 2 seconds each
  // way.
  float reach = xMax - current.x;
  float nod = isXaxisRotate && reach != 0 ? PingPong(float(Time::now) * kSpeed, reach) : 0;
  object->transform.SetEuler(current + Vec3{nod, 0, 0});
}

void MoveToBoundry::OnFrame() {
  if (Drift(object->transform, movingSpeed, isFromRightToLeft)) object->SetActive(false);
}

void RepeatedMove::OnFrame() {
  Transform& own = object->transform;
  if (!Drift(own, movingSpeed, isFromRightToLeft)) return;
  Vec3 place = own.Position();
  // The new place must not lie beyond the edge it heads for, or it would be put back every frame.
  own.SetPosition({isFromRightToLeft ? xMax : xMin, place.y, place.z});
}

void ShakingObjOnClick::ShakingObj() {
  Play(sound);
  Ref<Transform> own = &object->transform;
  // A click during a shake ends the former one; the way home leads to a stored place, so offsets
  // from many clicks don't add up.
  KillTweensOf(own);
  auto comeHome = [this] { object->transform.SetLocalPosition(initLocalPos); };
  Shake(own, shakingStrength, 0.1).Ease(InBounce).OnEnd(comeHome).Link(object);
}

}  // namespace game
