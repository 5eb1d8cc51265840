#pragma once
#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"

namespace engine {

// Moves a body through the world. It counts as another target than the transform, so that each can be stopped alone.
inline Tween Move(Ref<Body2D> body, Vec2 to, double time) {
  Transform* t = body ? &body->object->transform : nullptr;
  auto get = [t] { return Vec2(t->Position()); };
  auto set = [t](Vec2 p) { t->SetPosition({p, t->Position().z}); };
  return Change<Vec2>(body, get, set, to, time);
}

}  // namespace engine
