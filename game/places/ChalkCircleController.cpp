#include "game/places/ChalkCircleController.h"

#include <algorithm>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Input.h"
#include "engine/input/Pointers.h"
#include "engine/physics/WorldPointer.h"
#include "game/core/Exploring.h"
#include "game/core/Singleton.h"
#include "game/places/ClickOn.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {
namespace {

const Known<ChalkCircleController> known("ChalkCircleController");

// All circles of the place. A tap is offered to `MeantAt` first, and if that finds nothing, to the thing under it.
struct Circles {
  std::vector<ChalkCircleController*> all;
  Circles() { Input::AddSurface(1, &ChalkCircleController::MeantAt); }
};

// Where a box around an object is seen, in pixels of the window.
Rect OnScreen(const Object& object, const Rect& box) {
  Ref<Camera> camera = Camera::Main();
  float depth = object.transform.Position().z;
  Vec2 from = camera->WorldToScreen({box.x, box.y, depth});
  Vec2 to = camera->WorldToScreen({box.x + box.width, box.y + box.height, depth});
  return {from.x, from.y, to.x - from.x, to.y - from.y};
}

}  // namespace

void ChalkCircleController::OnEnabled() { Use<Circles>().all.push_back(this); }
void ChalkCircleController::OnDisabled() { std::erase(Use<Circles>().all, this); }

Ref<Component> ChalkCircleController::MeantAt(Vec2 screen) {
  if (!WorldPointer::IsOn() || !Camera::Main()) return nullptr;
  const ChalkCircleController* circle = nullptr;
  float nearest = 1;
  for (auto* other : Use<Circles>().all) {
    float distance = other->DistanceTo(screen);
    if (distance < nearest) circle = other, nearest = distance;
  }
  if (!circle) return nullptr;
  constexpr float kMiddle = 0.5f;  // there a finger doesn't mean what merely lies close by
  Ref<Component> found = WorldPointer::At(screen, nearest < kMiddle);
  return !found || circle->IsDrawnOn(*found->object) ? circle->parentCollider : nullptr;
}

// From the circle's middle to a place of the window; its rim is at 1. Nobody taps into a circle that can't be seen.
float ChalkCircleController::DistanceTo(Vec2 screen) const {
  if (!sr || !sr->IsRunning() || !isOfUse_ || !parentCollider || !parentCollider->IsRunning()) return 1;
  Rect box = OnScreen(*object, sr->WorldBounds());
  Vec2 away = screen - box.Centre();
  return 2 * Length(Vec2{away.x / box.width, away.y / box.height});
}

// Ground, a wall or a whole house lies behind the circle and goes on to both of its sides. All else is seen in front of
// it, or is small.
bool ChalkCircleController::IsDrawnOn(const Object& sheet) const {
  if (sheet.transform.Position().z < object->transform.Position().z) return false;
  Rect own = OnScreen(*object, sr->WorldBounds()), its = OnScreen(sheet, sheet.Get<Collider2D>()->WorldBounds());
  return its.x < own.x && its.x + its.width > own.x + own.width;
}

void ChalkCircleController::OnCreated() {
  parentCollider = object->Get<Collider2D>(Where::Above);
  sr = object->Get<SpriteRenderer>();
  if (sr) sr->color.a = 0;
  if (sr && !sprites.empty()) sr->picture = sprites[size_t(Random::Int(0, int(sprites.size())))];
}

// What merely gives way to a hand has no use.
bool ChalkCircleController::IsOfUse() const {
  if (!parentCollider) return true;
  const Object& thing = *parentCollider->object;
  auto place = First<Visit>();
  const PlaceWay* way = place ? place->ways.Behind(thing.Name()) : nullptr;
  return !(way && way->isIdle) && ClickOn(thing) != CursorEnter::CursorType::Default;
}

// The story goes on while the player is kept from things, or because he has touched one. Nobody needs to ask oftener.
void ChalkCircleController::OnFrame() {
  if (!isUpdatingCircle || !sr) return;
  bool isFree = CanUse() && WorldPointer::IsOn();
  if (isFree && (!wasFree_ || Use<Pointers>().main.released)) isOfUse_ = IsOfUse();
  wasFree_ = isFree;
  constexpr float kComes = 2.5f, kGoes = 6;  // a second
  float step = float(Time::realDelta) * (isFree && isOfUse_ ? kComes : -kGoes);
  sr->color.a = std::clamp(sr->color.a + step, 0.f, 1.f);
  sr->SetEnabled(sr->color.a > 0);
}

void ChalkCircleController::Settle(bool tappable) {
  isUpdatingCircle = false;
  if (sr) sr->SetEnabled(false);
  if (parentCollider) parentCollider->SetEnabled(tappable);
}

}  // namespace game
