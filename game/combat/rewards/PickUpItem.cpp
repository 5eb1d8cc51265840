/*
 * Carries a thing from the scene to the player. A press marks it, OnFrame leans it while the mark
 * is set, and the release puts it back. A click starts Fly, which ends in Taken, where the two
 * kinds differ: one fills the bag, the other runs the scene's calls. Fly sets isMoving_ and
 * nothing clears it, so a thing that has set off can't be picked again.
 */
#include "game/combat/rewards/PickUpItem.h"

#include "engine/graphics/Camera.h"
#include "engine/input/Input.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Exploring.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<PickUpItem> knownItem("PickUpItem");
const Known<PickUpItemInScene> knownInScene("PickUpItemInScene");

constexpr double MOVING_TIME = 0.2, kSlowly = 1.2;
constexpr Vec3 kToThePlayer{0, -0.5f, -2.6f};
constexpr float kLeans = 0.05f;  // of the way to the finger
constexpr int kBeforeAll = 30;
constexpr Color kPressed{0.6f, 0.6f, 0.6f, 1};

}  // namespace

void PickUp::OnCreated() {
  startingPos_ = object->transform.Position();
  if (auto sprite = object->Get<SpriteRenderer>()) startColor_ = sprite->color;
}

bool PickUp::IsPickable() const { return !isMoving_ && IsExploring(); }

void PickUp::OnFrame() {
  if (!isItemPointDown_ || isMoving_ || !Camera::Main()) return;
  Vec3 finger = Camera::Main()->ScreenToWorld(Input::MainPointer().position, startingPos_.z);
  // Measured from the starting place and not from the present one, or the lean would add up frame
  // by frame. A finger 2 units to the right moves the thing by 0.1.
  object->transform.SetPosition(startingPos_ + (finger - startingPos_) * kLeans);
}

void PickUp::OnPointerDown(const PointerEvent&) {
  if (!IsPickable()) return;
  PlayerData::Instance().isPickingUp = isItemPointDown_ = true;
  if (auto sprite = object->Get<SpriteRenderer>()) sprite->color = kPressed;
}

void PickUp::OnPointerUp(const PointerEvent&) {
  // Clears the mark and tells whether the press began here. A release without one changes nothing,
  // so it can't end the picking up of another thing.
  if (!std::exchange(isItemPointDown_, false)) return;
  PlayerData::Instance().isPickingUp = false;
  if (auto sprite = object->Get<SpriteRenderer>()) sprite->color = startColor_;
  object->transform.SetPosition(startingPos_);
}

void PickUp::OnPointerClick(const PointerEvent&) {
  if (!IsPickable()) return;
  Play("clickItem");
  Fly(MOVING_TIME);
}

void PickUp::Fly(double time) {
  isMoving_ = true;
  if (auto sprite = object->Get<SpriteRenderer>()) sprite->order = kBeforeAll;
  Move(&object->transform, kToThePlayer, time).OnEnd([this] {
    // Hidden before Taken runs, so the scene's calls find the object already inactive.
    object->SetActive(false);
    Taken();
  });
}

// Doesn't ask IsPickable, so a scene can hand over a thing that the player can't pick himself.
void PickUpItem::AddItem() { Fly(kSlowly); }

void PickUpItem::Taken() {
  if (!itemName.empty()) Store::Instance().AddItem(itemName, showDescAfterPickingUp, 1, true);
}

}  // namespace game
