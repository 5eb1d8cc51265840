/*
 * Asks on each frame whether the thing can be used, and switches the chalk and the collider above
 * it together, until one of the settling calls ends the asking and leaves the circle off.
 */
#include "game/characters/ChalkCircleController.h"

#include "engine/core/Random.h"
#include "game/core/Exploring.h"

using namespace engine;

namespace game {

static const Known<ChalkCircleController> known("ChalkCircleController");

void ChalkCircleController::OnCreated() {
  parentCollider = object->Get<Collider2D>(Where::Above);
  sr = object->Get<SpriteRenderer>();
  if (sr && !sprites.empty()) sr->picture = sprites[size_t(Random::Int(0, int(sprites.size())))];
}

void ChalkCircleController::Show(bool circle, bool tappable) {
  if (parentCollider && parentCollider->IsEnabled() != tappable) parentCollider->SetEnabled(tappable);
  if (sr && sr->IsEnabled() != circle) sr->SetEnabled(circle);
}

void ChalkCircleController::OnFrame() {
  if (!isUpdatingCircle) return;
  bool isTappable = CanUse();
  Show(isTappable, isTappable);
}

void ChalkCircleController::Settle(bool tappable) {
  // Otherwise the next frame, or `OnDisabled`, would ask again and overrule what was settled.
  isUpdatingCircle = false;
  Show(false, tappable);
}

}  // namespace game
