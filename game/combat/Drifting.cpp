#include "game/combat/Drifting.h"

#include "engine/core/Random.h"
#include "engine/tweens/TransformTweens.h"

using namespace engine;

namespace game {

static const Known<Drifting> known("Drifting");

void Drifting::SetBorder(float xMax, float xMin, float yMax, float yMin) {
  XMax = xMax;
  XMin = xMin;
  YMax = yMax;
  YMin = yMin;
}

void Drifting::Stop() {
  isStopped_ = true;
  way_.Kill();
}

// At the depth where it is.
Vec3 Drifting::Somewhere() const {
  float x = Random::Float(XMin, XMax), y = Random::Float(YMin, YMax);
  return {x, y, object->transform.Position().z};
}

void Drifting::OnFrame() {
  if (isStopped_ || way_.IsRunning()) return;
  float time = Random::Float(seconds.least, seconds.most);
  Ref<Transform> me = &object->transform;
  Vec3 end = Somewhere(), bend = Somewhere();
  if (curved) way_ = Bezier(me, {end, {bend.x, end.y, end.z}, {end.x, bend.y, end.z}}, time).Ease(OutCubic);
  else way_ = Move(me, end, time).Ease(InOutSine);
}

}  // namespace game
