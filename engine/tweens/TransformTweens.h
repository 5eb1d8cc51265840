#pragma once
#include "engine/tweens/Tween.h"

// Tweens of where things stand, how large they are and how they are turned. Those called "Local" work within the
// parent, the others in the world.
namespace engine {

enum class Axis { X, Y, Z };

Tween Move(Ref<Transform> t, Vec3 to, double time);
Tween Move(Ref<Transform> t, Axis axis, float to, double time);
Tween MoveLocal(Ref<Transform> t, Vec3 to, double time);
Tween MoveLocal(Ref<Transform> t, Axis axis, float to, double time);
Tween Scale(Ref<Transform> t, Vec3 to, double time);
Tween Scale(Ref<Transform> t, Axis axis, float to, double time);
inline Tween Scale(Ref<Transform> t, float to, double time) { return Scale(t, Vec3{to, to, to}, time); }

// To these angles by the shortest way.
Tween Rotate(Ref<Transform> t, Vec3 degrees, double time);
Tween RotateLocal(Ref<Transform> t, Vec3 degrees, double time);
Tween RotateTo(Ref<Transform> t, Quat rotation, double time);
// To these local angles all the way round: from 0 to 720 it turns twice.
Tween Spin(Ref<Transform> t, Vec3 degrees, double time);
// Adds a turn, about the axes of the world or its own.
Tween Turn(Ref<Transform> t, Vec3 by, double time);
Tween TurnLocal(Ref<Transform> t, Vec3 by, double time);

// In so many hops, each `power` high; at even speed unless it is given an ease.
Tween Jump(Ref<Transform> t, Vec3 to, float power, int count, double time);
Tween JumpLocal(Ref<Transform> t, Vec3 to, float power, int count, double time);
// Smoothly through all points.
Tween Path(Ref<Transform> t, std::vector<Vec3> points, double time);
Tween PathLocal(Ref<Transform> t, std::vector<Vec3> points, double time);
// Along curves given as triples: the end, the control point near the start, the one near the end.
Tween Bezier(Ref<Transform> t, std::vector<Vec3> triples, double time);
Tween BezierLocal(Ref<Transform> t, std::vector<Vec3> triples, double time);

// Three numbers that can be shaken or pushed: a place, a size, angles. A transform stands for its local position.
class Shakeable {
 public:
  Shakeable(Ref<Transform> t);
  Shakeable(Transform* t) : Shakeable(Ref<Transform>(t)) {}
  static Shakeable Size(Ref<Transform> t);
  static Shakeable Angles(Ref<Transform> t);
  template <class T> Shakeable(Ref<T> t, std::function<Vec3()> get, std::function<void(Vec3)> set)
      : get(std::move(get)), set(std::move(set)), aim([t](TweenCore& core) { core.Aim(t.Get()); }) {}

  std::function<Vec3()> get;
  std::function<void(Vec3)> set;
  std::function<void(TweenCore&)> aim;
};
// Trembles about its place and ends exactly there; `Loops(-1)` makes it go on for ever. `vibrato` counts the tremors of
// a second, `randomness` (0 to 180) says how much they leave their line.
Tween Shake(Shakeable what, Vec3 strength, double time, int vibrato = 10, float randomness = 90, bool fades = true);
inline Tween Shake(Shakeable what, float strength, double time) {
  return Shake(std::move(what), Vec3{strength, strength, strength}, time);
}
// One push that swings out and ends exactly where it began.
Tween Punch(Shakeable what, Vec3 by, double time, int vibrato = 10, float elasticity = 1);

}  // namespace engine
