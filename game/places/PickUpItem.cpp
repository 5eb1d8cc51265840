/*
 * Lets the player take a thing from the scene. A press darkens it and makes it lean to the finger,
 * letting go undoes both, and a click sends it flying. When the flight ends, Arrive hides the
 * object and calls Taken, where PickUpItem puts the item into the store. PickUpItemInScene sets a
 * condition before the click and runs other orders while it isn't met.
 */
#include "game/places/PickUpItem.h"

#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Exploring.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/places/Visit.h"
#include "game/screen/Swaying.h"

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

bool PickUp::IsPickable() const { return !isMoving_ && IsExploring(); }

void PickUp::OnFrame() {
  if (!isItemPointDown_ || !Camera::Main()) return;
  // Starts from the resting place each frame, or the leaning would add up until the thing reached
  // the finger. With the thing at 2 and the finger at 4 it stands at 2.1.
  object->transform.SetLocalPosition(startingPos_);
  Vec3 lies = object->transform.Position();
  Vec3 finger = Camera::Main()->ScreenToWorld(Input::MainPointer().position, lies.z);
  object->transform.SetPosition(lies + (finger - lies) * kLeans);
}

void PickUp::OnPointerDown(const PointerEvent&) {
  if (!IsPickable()) return;
  PlayerData::Instance().isPickingUp = isItemPointDown_ = true;
  startingPos_ = object->transform.LocalPosition();
  auto sprite = object->Get<SpriteRenderer>();
  if (!sprite) return;
  startColor_ = sprite->color;
  sprite->color = startColor_ * kPressed;
}

void PickUp::OnPointerUp(const PointerEvent&) {
  // Asks for the press and not for IsPickable, so a press is undone also when picking has become
  // impossible meanwhile.
  if (!isItemPointDown_) return;
  PlayerData::Instance().isPickingUp = isItemPointDown_ = false;
  object->transform.SetLocalPosition(startingPos_);
  if (auto sprite = object->Get<SpriteRenderer>()) sprite->color = startColor_;
}

void PickUp::OnPointerClick(const PointerEvent&) {
  if (!IsPickable()) return;
  Play("clickItem");
  Fly(MOVING_TIME);
}

// What hangs on it, such as its chalk circle, stays behind.
void PickUp::Fly(double time) {
  // From here on IsPickable is false, so another click doesn't start a second flight.
  isMoving_ = true;
  for (auto& collider : object->All<Collider2D>()) collider->SetEnabled(false);
  for (Object* child : object->Children()) child->SetActive(false);
  if (auto drifting = object->Get<Drifting>()) drifting->SetEnabled(false);
  if (auto sprite = object->Get<SpriteRenderer>()) sprite->order = kBeforeAll;
  Move(&object->transform, kToThePlayer, time).OnEnd([this] { Arrive(); });
}

void PickUp::Arrive() {
  // A thing switched off during its flight is not taken.
  if (!isMoving_ || !object->IsActive()) return;
  object->SetActive(false);
  Taken();
}

// Doesn't ask IsPickable, so it works also while the player isn't exploring.
void PickUpItem::AddItem() { Fly(kSlowly); }

void PickUpItem::Taken() {
  if (!itemName.empty()) Store::Instance().AddItem(itemName, showDescAfterPickingUp, 1, true);
}

// Without a condition no Visit is asked; with one, the scene must have a Visit.
bool PickUpItemInScene::IsTime() const { return when.empty() || First<Visit>()->Holds("", when); }

void PickUpItemInScene::OnPointerClick(const PointerEvent& event) {
  if (IsExploring() && !IsTime()) tooEarly.Run();
  else PickUp::OnPointerClick(event);
}

}  // namespace game
