/*
 * Moves, turns, scales and tints parts of a scene, mostly relative to a remembered home. HomeOf
 * notes place, size, angles and colour when it is first asked about a part, and later calls count
 * from these and not from where the part is just now. Coming and going run through Go, which
 * allows a part one way at a time. Turns, swings, sizes and light run beside a way and don't stop
 * it.
 */
#include "game/places/Moves.h"

#include <algorithm>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

struct Home : Component {
  Vec3 place, size, angles;
  Color own;
  Vec3 hangs;  // how it hung before it swung
  bool isSwinging = false;
};

// What the first call finds counts as home from then on, so it has to come before the part is
// moved.
Home& HomeOf(const Ref<Object>& part) {
  if (auto home = part->Get<Home>()) return *home;
  Home& home = *part->Add<Home>();
  const Transform& now = part->transform;
  home.place = now.LocalPosition(), home.size = now.LocalScale(), home.angles = now.LocalEuler();
  if (auto sprite = part->Get<SpriteRenderer>()) home.own = sprite->color;
  return home;
}
Vec3& PlaceOf(const Ref<Object>& part) { return HomeOf(part).place; }

// One way at a time.
void Go(const Ref<Object>& part, Tween way, std::function<void()> then = {}) {
  // The id belongs to the part, so a new way ends the old one and the two don't pull at the same
  // position.
  std::string id = "Way of " + std::to_string(part->Id());
  KillTweens(id);
  way.Link(part).Id(id).OnEnd(std::move(then));
}

void Leave(const Ref<Object>& part, Tween way) {
  Go(part, way, [part] {
    const Home& home = HomeOf(part);
    // It goes home while unseen, so whoever merely switches it on later finds it in its place, at
    // its first size and angle.
    part->SetActive(false);
    part->transform.SetLocalPosition(home.place);
    part->transform.SetLocalScale(home.size);
    part->transform.SetLocalEuler(home.angles);
  });
}

void StartFrom(const Ref<Object>& part, Vec3 away) {
  part->transform.SetLocalPosition(PlaceOf(part) + away);
  part->SetActive(true);
}

Tween OnFoot(const Ref<Object>& part, Vec3 to, double seconds) {
  constexpr double kStep = 0.3;
  constexpr float kHigh = 0.05f;
  // About one step in 0.3 s, rounded, and at least one: 1 s gives 3 steps, 0.1 s gives 1.
  return JumpLocal(&part->transform, to, kHigh, std::max(1, int(seconds / kStep + 0.5)), seconds);
}

}  // namespace

void Shift(Ref<Object> part, Vec2 by, double seconds) {
  // The home itself moves, so a second Shift in the middle of the first still ends at the sum of
  // both.
  Vec3& place = PlaceOf(part);
  place += Vec3{by.x, by.y, 0};
  Go(part, MoveLocal(&part->transform, place, seconds).Ease(InCubic));
}

void Throw(Ref<Object> part, Vec2 by, double seconds) {
  constexpr float kGravity = 8;
  Vec3& place = PlaceOf(part);
  place += Vec3{by.x, by.y, 0};
  // Half the time goes into the fall from the top, so the height is gravity times time squared, by
  // 8: 1 for one second, 0.25 for half a second.
  float height = kGravity * float(seconds * seconds) / 8;
  Go(part, JumpLocal(&part->transform, place, height, 1, seconds));
}

void SlideIn(Ref<Object> part, Vec2 from, double seconds) {
  StartFrom(part, {from.x, from.y, 0});
  Go(part, MoveLocal(&part->transform, PlaceOf(part), seconds).Ease(OutCubic));
}

void SlideOut(Ref<Object> part, Vec2 to, double seconds) {
  Leave(part, MoveLocal(&part->transform, PlaceOf(part) + Vec3{to.x, to.y, 0}, seconds).Ease(InCubic));
}

static Tween SwingOut(const Ref<Object>& part, float degrees, double seconds) {
  constexpr int kSwings = 2;  // a second
  return Punch(Shakeable::Angles(&part->transform), {0, 0, degrees}, seconds, kSwings).Link(part);
}

void Drop(Ref<Object> part, float height, double seconds) {
  SlideIn(part, {0, height}, seconds);
  // The swing waits until the slide is over.
  SwingOut(part, 4, 1.2).Delay(seconds);
}

void Lift(Ref<Object> part, float height, double seconds) { SlideOut(part, {0, height}, seconds); }

void WalkIn(Ref<Object> part, float x, float z, double seconds) {
  StartFrom(part, {x, 0, z});
  Go(part, OnFoot(part, PlaceOf(part), seconds));
}

void WalkOut(Ref<Object> part, float x, float z, double seconds) {
  Leave(part, OnFoot(part, PlaceOf(part) + Vec3{x, 0, z}, seconds));
}

void Take(Ref<Object> part) {
  constexpr Vec3 kHand{0, -1, 0};  // from his eye
  // It can't be tapped again on its way to the hand.
  for (auto& collider : part->All<Collider2D>()) collider->SetEnabled(false);
  Play("acquireItem");
  Leave(part, Move(&part->transform, PlayerData::Instance().PlayerPosition + kHand, 1));
}

void Turn(Ref<Object> part, float degrees, double seconds) {
  constexpr float kHalf = 180, kWhole = 360;
  // Angles above 180 are read as negative: 290 is -70, so a turn to 0 goes up by 70 degrees and
  // not down by 290.
  auto angle = [part = &part->transform] {
    float now = part->LocalEuler().z;
    return now > kHalf ? now - kWhole : now;
  };
  auto set = [part = &part->transform](float now) { part->SetLocalEuler({0, 0, now}); };
  Change<float>(part, angle, set, degrees, seconds).Link(part);
}

// What is still swinging begins anew from where it hung, or it would hang askew for ever.
void Swing(Ref<Object> part, float degrees, double seconds) {
  Home& home = HomeOf(part);
  std::string id = "Swing of " + std::to_string(part->Id());
  KillTweens(id);
  if (home.isSwinging) part->transform.SetLocalEuler(home.hangs);
  home.hangs = part->transform.LocalEuler();
  home.isSwinging = true;
  SwingOut(part, degrees, seconds).Id(id).OnEnd([part] { HomeOf(part).isSwinging = false; });
}

void Stretch(Ref<Object> part, Vec2 times, double seconds) {
  // Counts from the home size, so {1, 1} brings back the drawn size, however the part was
  // stretched before.
  Vec3 size = HomeOf(part).size;
  Scale(&part->transform, {size.x * times.x, size.y * times.y, size.z}, seconds).Link(part);
}

void Light(Ref<Object> part, Color light, double seconds) {
  for (auto& sprite : part->All<SpriteRenderer>()) {
    // Starting from the own colour keeps lights from multiplying up: an own red of 0.8 under a
    // light of 0.5 gives 0.4, also the second time. The alpha is the present one, as light doesn't
    // decide how clear a sprite is.
    Color own = HomeOf(sprite->object).own;
    Tint(sprite, {own.r * light.r, own.g * light.g, own.b * light.b, sprite->color.a}, seconds).Link(part);
  }
}

}  // namespace game
