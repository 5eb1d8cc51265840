#include "game/places/ChalkCircleController.h"

#include <algorithm>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/input/Pointers.h"
#include "engine/physics/WorldPointer.h"
#include "game/core/Exploring.h"
#include "game/core/Singleton.h"
#include "game/places/ClickOn.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {

static const Known<ChalkCircleController> known("ChalkCircleController");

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
