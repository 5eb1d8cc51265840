/*
 * Makes the tweens that move, scale, turn, shake and push transforms. Plain changes go through
 * `Change`, and turns that work on quaternions run in `Turning`. Jumps, paths, shakes and punches
 * run in `Led`, which joins a `Shakeable`, the way to read and write three numbers, with a plan
 * that knows the course. `Led` reads the start value when the tween begins, lets the plan prepare
 * itself from it, and then writes the plan's `At` for each share.
 */
#include "engine/tweens/TransformTweens.h"

#include "engine/core/Random.h"
#include "engine/tweens/Curve.h"

namespace engine {
namespace {

float& Part(Vec3& v, Axis axis) { return axis == Axis::X ? v.x : axis == Axis::Y ? v.y : v.z; }

template <auto Get, auto Set> Tween ChangeAxis(Ref<Transform> t, Axis axis, float to, double time) {
  auto get = [=, t = t.Get()] { Vec3 v = (t->*Get)(); return Part(v, axis); };
  // Reads the vector afresh at every step and replaces one part, so that a tween of X does not
  // undo what another does to Y meanwhile.
  auto set = [=, t = t.Get()](float part) {
    Vec3 v = (t->*Get)();
    Part(v, axis) = part;
    (t->*Set)(v);
  };
  return Change<float>(t, get, set, to, time);
}

// Turns towards a rotation, or by angles that are added.
class Turning : public TweenCore {
 public:
  enum Kind { kTowards, kAboutWorld, kAboutOwn };
  Turning(Ref<Transform> t, bool local, Kind kind, Quat to, Vec3 by)
      : t_(t.Get()), local_(local), kind_(kind), to_(to), by_(by) {
    Aim(t_);
  }

 private:
  void Begin() override { from_ = local_ ? t_->LocalRotation() : t_->Rotation(); }
  void Show(double part) override {
    // `grown_` adds the rounds already gained: when it is 1 and `by` is 90 degrees, half of the
    // round gives 135.
    float share = float(part) + float(grown_);
    // A factor on the left turns about the axes of the world or parent, one on the right about the
    // object's own. The angles are scaled before they become a quaternion, so a turn by 360 goes
    // all the way round, where `Slerp` between its ends would stand still. At share 1 `to_` is
    // taken as it is, free of rounding.
    Quat q = kind_ == kAboutWorld ? Quat::FromEuler(by_ * share) * from_
           : kind_ == kAboutOwn   ? from_ * Quat::FromEuler(by_ * share)
           : share == 1           ? to_ : Quat::Slerp(from_, to_, share);
    local_ ? t_->SetLocalRotation(q) : t_->SetRotation(q);
  }
  Transform* t_;
  bool local_;
  Kind kind_;
  Quat from_, to_;
  Vec3 by_;
};

Tween MakeTurning(Ref<Transform> t, bool local, Turning::Kind kind, Quat to, Vec3 by, double time) {
  auto core = std::make_shared<Turning>(t, local, kind, to, by);
  core->duration = time;
  return Tween(core);
}

// A course that is planned when it begins and then gives a value for each share of the time.
template <class Plan> class Led : public TweenCore {
 public:
  Led(Shakeable what, double time, Plan plan) : what_(std::move(what)), plan_(std::move(plan)) {
    // Lets the shakeable name the target, since this class knows nothing of what it moves.
    what_.aim(*this);
    duration = time;
  }

 private:
  void Begin() override {
    start_ = what_.get();
    plan_.Begin(start_);
  }
  void Show(double share) override {
    // Only a plan with `Again` is planned anew for each loop: a looping `Tremor` gets fresh points
    // every round, while the others repeat their course.
    if constexpr (requires { plan_.Again(); })
      if (loop_ != planned_) {
        planned_ = loop_;
        plan_.Again();
      }
    what_.set(plan_.At(start_, float(share)));
  }
  Shakeable what_;
  Plan plan_;
  Vec3 start_;
  int planned_ = 0;
};
template <class Plan> Tween Lead(Shakeable what, double time, Plan plan) {
  return Tween(std::make_shared<Led<Plan>>(std::move(what), time, std::move(plan)));
}

// Stands for the place in the world. A bare transform converts to a `Shakeable` of its local
// position, which is why the "Local" variants below pass `t` itself.
Shakeable World(Ref<Transform> t) {
  return {t, [t = t.Get()] { return t->Position(); }, [t = t.Get()](Vec3 p) { t->SetPosition(p); }};
}

struct Hops {
  Vec3 to;
  float power;
  int count;
  void Begin(Vec3) {}
  Vec3 At(Vec3 start, float share) const {
    // Lands exactly on the goal, whatever rounding did to the hops.
    if (share == 1) return to;
    // `hop` is the share of the current hop, and 4 * hop * (1 - hop) is a parabola that peaks at 1
    // in its middle. With 2 hops, share 0.25 gives hop 0.5 and so the full `power`.
    float hop = std::fmod(share * float(count), 1.f);
    return start + (to - start) * share + Vec3{0, 4 * power * hop * (1 - hop), 0};
  }
};

struct Way {
  std::vector<Vec3> points;
  bool triples;
  Curve curve;
  void Begin(Vec3 start) {
    // `Through` needs the start among its points, whereas `Bezier` takes it as an argument.
    if (!triples) points.insert(points.begin(), start);
    curve = triples ? Curve::Bezier(start, points) : Curve::Through(points);
  }
  // The start is ignored because the curve already holds absolute places.
  Vec3 At(Vec3, float share) const { return curve.At(share); }
};

// Swings from one point to the next, at rest for a moment at each.
Vec3 Swing(const std::vector<Vec3>& points, float share) {
  // Needs at least two points. Of 5 points, share 0.625 gives place 2.5: halfway from point 2 to
  // point 3.
  float place = Clamp01(share) * float(points.size() - 1);
  // At share 1 the place is the last point; the limit keeps to the last stretch, with t = 1,
  // instead of reading past the end.
  size_t index = std::min(size_t(place), points.size() - 2);
  float t = place - float(index);
  // This polynomial has no slope at 0 and 1, which gives the rest at each point.
  return Lerp(points[index], points[index + 1], t * t * (3 - 2 * t));
}

struct Push {
  Vec3 by;
  int count;
  float elasticity;
  std::vector<Vec3> points;
  void Begin(Vec3) {
    // The first and last points stay zero, so the push begins and ends at the start value.
    points.assign(size_t(count) + 1, {});
    // Sides alternate while the swing shrinks: a count of 4 and an elasticity of 1 give 1, -0.75
    // and 0.5 times `by`. With elasticity 0 the way back stops at the start value.
    for (int i = 1; i < count; ++i)
      points[size_t(i)] = by * (1 - float(i - 1) / float(count)) * (i % 2 ? 1 : -elasticity);
  }
  Vec3 At(Vec3 start, float share) const { return start + Swing(points, share); }
};

struct Tremor {
  Vec3 strength;
  int count;
  float randomness;
  bool fades;
  std::vector<Vec3> points;
  void Begin(Vec3) { Again(); }
  void Again() {
    // Zero at both ends, so that rounds join at the resting value even though each has its own
    // points.
    points.assign(size_t(count) + 1, {});
    float angle = Random::Float(0, 360);
    for (int i = 1; i < count; ++i) {
      // Jumps to about the opposite side each time. Randomness 0 keeps x and y swinging along one
      // line.
      angle += 180 + Random::Float(-randomness, randomness);
      // Fading shrinks the tremors evenly: a count of 5 leaves 0.8, 0.6, 0.4 and 0.2.
      float left = fades ? 1 - float(i) / float(count) : 1, z = Random::Float(-1, 1);
      float x = std::cos(angle * kDegrees), y = std::sin(angle * kDegrees);
      points[size_t(i)] = Vec3{x * strength.x, y * strength.y, z * strength.z} * left;
    }
  }
  Vec3 At(Vec3 start, float share) const { return start + Swing(points, share); }
};

// The number of stretches, rounded down: 10 a second for 0.55 seconds make 5. At least 2 are
// needed for one point between the resting ends; with fewer nothing would move.
int Swings(int vibrato, double time) { return std::max(2, int(vibrato * time)); }

}  // namespace

Tween Move(Ref<Transform> t, Vec3 to, double time) {
  return Change<&Transform::Position, &Transform::SetPosition>(t, to, time);
}
Tween Move(Ref<Transform> t, Axis axis, float to, double time) {
  return ChangeAxis<&Transform::Position, &Transform::SetPosition>(t, axis, to, time);
}
Tween MoveLocal(Ref<Transform> t, Vec3 to, double time) {
  return Change<&Transform::LocalPosition, &Transform::SetLocalPosition>(t, to, time);
}
Tween MoveLocal(Ref<Transform> t, Axis axis, float to, double time) {
  return ChangeAxis<&Transform::LocalPosition, &Transform::SetLocalPosition>(t, axis, to, time);
}
Tween Scale(Ref<Transform> t, Vec3 to, double time) {
  return Change<&Transform::LocalScale, &Transform::SetLocalScale>(t, to, time);
}
Tween Scale(Ref<Transform> t, Axis axis, float to, double time) {
  return ChangeAxis<&Transform::LocalScale, &Transform::SetLocalScale>(t, axis, to, time);
}

Tween Rotate(Ref<Transform> t, Vec3 degrees, double time) { return RotateTo(t, Quat::FromEuler(degrees), time); }
Tween RotateTo(Ref<Transform> t, Quat to, double time) {
  return MakeTurning(t, false, Turning::kTowards, to, {}, time);
}
Tween RotateLocal(Ref<Transform> t, Vec3 degrees, double time) {
  return MakeTurning(t, true, Turning::kTowards, Quat::FromEuler(degrees), {}, time);
}
Tween Spin(Ref<Transform> t, Vec3 degrees, double time) {
  // Changes the three angles as plain numbers, without a quaternion that would lose full turns.
  return Change<&Transform::LocalEuler, &Transform::SetLocalEuler>(t, degrees, time);
}
Tween Turn(Ref<Transform> t, Vec3 by, double time) { return MakeTurning(t, false, Turning::kAboutWorld, {}, by, time); }
Tween TurnLocal(Ref<Transform> t, Vec3 by, double time) {
  return MakeTurning(t, true, Turning::kAboutOwn, {}, by, time);
}

Tween Jump(Ref<Transform> t, Vec3 to, float power, int count, double time) {
  // An even course keeps the hops equally long; an ease set later by the caller replaces it.
  return Lead(World(t), time, Hops{to, power, count}).Ease(Linear);
}
Tween JumpLocal(Ref<Transform> t, Vec3 to, float power, int count, double time) {
  return Lead(t, time, Hops{to, power, count}).Ease(Linear);
}
Tween Path(Ref<Transform> t, std::vector<Vec3> points, double time) {
  return Lead(World(t), time, Way{std::move(points), false, {}});
}
Tween PathLocal(Ref<Transform> t, std::vector<Vec3> points, double time) {
  return Lead(t, time, Way{std::move(points), false, {}});
}
Tween Bezier(Ref<Transform> t, std::vector<Vec3> triples, double time) {
  return Lead(World(t), time, Way{std::move(triples), true, {}});
}
Tween BezierLocal(Ref<Transform> t, std::vector<Vec3> triples, double time) {
  return Lead(t, time, Way{std::move(triples), true, {}});
}

Shakeable::Shakeable(Ref<Transform> t)
    : Shakeable(t, [t = t.Get()] { return t->LocalPosition(); }, [t = t.Get()](Vec3 p) { t->SetLocalPosition(p); }) {}
Shakeable Shakeable::Size(Ref<Transform> t) {
  return {t, [t = t.Get()] { return t->LocalScale(); }, [t = t.Get()](Vec3 s) { t->SetLocalScale(s); }};
}
Shakeable Shakeable::Angles(Ref<Transform> t) {
  return {t, [t = t.Get()] { return t->LocalEuler(); }, [t = t.Get()](Vec3 e) { t->SetLocalEuler(e); }};
}

Tween Shake(Shakeable what, Vec3 strength, double time, int vibrato, float randomness, bool fades) {
  // The points stay empty here and are drawn in `Begin`.
  return Lead(std::move(what), time, Tremor{strength, Swings(vibrato, time), randomness, fades, {}});
}
Tween Punch(Shakeable what, Vec3 by, double time, int vibrato, float elasticity) {
  return Lead(std::move(what), time, Push{by, Swings(vibrato, time), elasticity, {}});
}

}  // namespace engine
