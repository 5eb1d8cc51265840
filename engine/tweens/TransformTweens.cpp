#include <algorithm>

#include "engine/core/Random.h"
#include "engine/tweens/Tween.h"

namespace engine {
namespace {

// A place in one of two spaces.
struct Spot {
  Ref<Transform> t;
  bool local;
  Vec3 Get() const { return local ? t->LocalPosition() : t->Position(); }
  void Set(Vec3 p) const { local ? t->SetLocalPosition(p) : t->SetPosition(p); }
};

Tween MoveIn(Spot spot, Vec3 to, double time) {
  return Change<Vec3>(spot.t, [=] { return spot.Get(); }, [=](Vec3 p) { spot.Set(p); }, to, time);
}

// Anything whose place is worked out from its start and a share of the time.
struct Course : TweenCore {
  Spot spot;
  Vec3 start;
  std::function<void(Course&)> prepare;
  std::function<Vec3(const Course&, float share)> at;
  std::vector<Vec3> points;
  void Begin() override {
    start = spot.Get();
    if (prepare) prepare(*this);
  }
  void Show(float share, int) override { spot.Set(at(*this, share)); }
};

Tween Follow(Spot spot, double time, std::function<void(Course&)> prepare, std::function<Vec3(const Course&, float)> at) {
  auto core = std::make_shared<Course>();
  core->target = Ref<Referable>(spot.t.Get()), core->hasTarget = true;
  core->spot = spot, core->duration = time, core->prepare = std::move(prepare), core->at = std::move(at);
  return Tween(core);
}

// Between points at even intervals; the last one is reached exactly.
Vec3 Between(const std::vector<Vec3>& points, float share) {
  if (points.empty()) return {};
  float place = Clamp01(share) * float(points.size() - 1);
  size_t index = std::min(size_t(place), points.size() - 1), next = std::min(index + 1, points.size() - 1);
  return Lerp(points[index], points[next], place - float(index));
}

// Takes a curve as many short pieces and divides it anew into pieces of equal length: even speed.
std::vector<Vec3> Even(const std::vector<Vec3>& curve) {
  std::vector<float> lengths{0};
  for (size_t i = 1; i < curve.size(); ++i) lengths.push_back(lengths.back() + Length(curve[i] - curve[i - 1]));
  size_t count = curve.size() * 2;
  std::vector<Vec3> even;
  for (size_t i = 0, at = 0; i <= count; ++i) {
    float wanted = lengths.back() * float(i) / float(count);
    while (at + 2 < curve.size() && lengths[at + 1] < wanted) ++at;
    float piece = lengths[at + 1] - lengths[at];
    even.push_back(Lerp(curve[at], curve[at + 1], piece > 0 ? (wanted - lengths[at]) / piece : 1));
  }
  return even;
}

Vec3 Spline(Vec3 a, Vec3 b, Vec3 c, Vec3 d, float t) {
  return (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * 0.5f;
}

Tween RotateIn(Ref<Transform> t, Vec3 degrees, double time, bool whole, bool local) {
  auto get = [=] { return local ? t->LocalEuler() : t->Euler(); };
  auto set = [=](Vec3 e) { local ? t->SetLocalEuler(e) : t->SetEuler(e); };
  if (whole) {
    auto tween = Change<Vec3>(t, get, set, degrees, time);
    static_cast<ValueTween<Vec3>&>(*tween.Core()).relative = true;
    return tween;
  }
  auto from = std::make_shared<Quat>();
  auto tween = Change<float>(t, [=] { return *from = local ? t->LocalRotation() : t->Rotation(), 0.f; },
                             [=](float share) {
                               Quat q = share == 1 ? Quat::FromEuler(degrees) : Quat::Slerp(*from, Quat::FromEuler(degrees), share);
                               local ? t->SetLocalRotation(q) : t->SetRotation(q);
                             }, 1.f, time);
  return tween;
}

}  // namespace

Tween Move(Ref<Transform> t, Vec3 to, double time) { return MoveIn({t, false}, to, time); }
Tween MoveLocal(Ref<Transform> t, Vec3 to, double time) { return MoveIn({t, true}, to, time); }

Tween MoveLocal(Ref<Transform> t, Axis axis, float to, double time) {
  auto part = [=](Vec3& p) -> float& { return axis == Axis::X ? p.x : axis == Axis::Y ? p.y : p.z; };
  return Change<float>(t, [=] { Vec3 p = t->LocalPosition(); return part(p); },
                       [=](float v) { Vec3 p = t->LocalPosition(); part(p) = v; t->SetLocalPosition(p); }, to, time);
}

Tween Scale(Ref<Transform> t, Vec3 to, double time) {
  return Change<Vec3>(t, [=] { return t->LocalScale(); }, [=](Vec3 s) { t->SetLocalScale(s); }, to, time);
}

Tween Rotate(Ref<Transform> t, Vec3 degrees, double time, bool whole) { return RotateIn(t, degrees, time, whole, false); }
Tween RotateLocal(Ref<Transform> t, Vec3 degrees, double time, bool whole) { return RotateIn(t, degrees, time, whole, true); }

Tween Jump(Ref<Transform> t, Vec3 to, float power, int count, double time) {
  return Follow({t, false}, time, {}, [=](const Course& course, float share) {
    float hop = std::fmod(share * float(count), 1.f);
    return Lerp(course.start, to, share) + Vec3{0, share >= 1 ? 0 : 4 * power * hop * (1 - hop), 0};
  }).Ease(Linear);
}

Tween Punch(Ref<Transform> t, Vec3 by, double time, int vibrato, float elasticity) {
  auto swing = [=](Course& course) {
    int count = std::max(2, int(vibrato * time) | 1);
    course.points = {{}};
    for (int i = 1; i < count; ++i) {
      float left = 1 - float(i - 1) / float(count);
      course.points.push_back(by * left * (i % 2 ? 1 : -elasticity));
    }
    course.points.push_back({});
  };
  return Follow({t, true}, time, swing, [](const Course& course, float share) { return course.start + Between(course.points, share); });
}

Tween Shake(Ref<Transform> t, Vec3 strength, double time, int vibrato, float randomness, bool fades) {
  auto tremble = [=](Course& course) {
    int count = std::max(2, int(vibrato * time));
    float angle = Random::Float(0, 360);
    course.points = {{}};
    for (int i = 1; i < count; ++i) {
      angle += 180 + Random::Float(-randomness, randomness);
      float left = fades ? 1 - float(i) / float(count) : 1, up = Random::Float(-1, 1);
      course.points.push_back(Vec3{std::cos(angle * kDegrees) * strength.x, std::sin(angle * kDegrees) * strength.y, up * strength.z} * left);
    }
    course.points.push_back({});
  };
  return Follow({t, true}, time, tremble, [](const Course& course, float share) { return course.start + Between(course.points, share); });
}

Tween Path(Ref<Transform> t, std::vector<Vec3> points, double time, bool closed, bool local) {
  auto prepare = [=](Course& course) {
    std::vector<Vec3> stops{course.start}, curve;
    stops.insert(stops.end(), points.begin(), points.end());
    if (closed) stops.push_back(course.start);
    auto stop = [&](long i) { return stops[size_t(std::clamp(i, 0L, long(stops.size()) - 1))]; };
    constexpr int kSteps = 10;
    for (long i = 0; i + 1 < long(stops.size()); ++i)
      for (int step = 0; step < kSteps; ++step) curve.push_back(Spline(stop(i - 1), stop(i), stop(i + 1), stop(i + 2), float(step) / kSteps));
    curve.push_back(stops.back());
    course.points = Even(curve);
  };
  return Follow({t, local}, time, prepare, [](const Course& course, float share) { return Between(course.points, share); });
}

Tween Bezier(Ref<Transform> t, std::vector<Vec3> triples, double time, bool local) {
  auto prepare = [=](Course& course) {
    std::vector<Vec3> curve{course.start};
    Vec3 a = course.start;
    for (size_t i = 0; i + 2 < triples.size(); i += 3) {
      Vec3 d = triples[i], b = triples[i + 1], c = triples[i + 2];
      for (int step = 1; step <= 20; ++step) {
        float s = float(step) / 20, r = 1 - s;
        curve.push_back(a * (r * r * r) + b * (3 * r * r * s) + c * (3 * r * s * s) + d * (s * s * s));
      }
      a = d;
    }
    if (curve.size() == 1) curve.push_back(course.start);
    course.points = Even(curve);
  };
  return Follow({t, local}, time, prepare, [](const Course& course, float share) { return Between(course.points, share); });
}

}  // namespace engine
