#include "game/screen/UILogicMovement.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/Exploring.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<UILogicMovement> known("UILogicMovement");
using Arrows = UILogicMovement;
constexpr Arrows::Direction kAll[] = {Arrows::Forward, Arrows::Left, Arrows::Right, Arrows::Backward};

void UILogicMovement::AwakeInit() {
  for (Direction direction : kAll) usual_[direction] = buttons[direction]->object->Get<Layout>()->position;
}

void UILogicMovement::AssignButtons(MoveAction forward, MoveAction left, MoveAction right, MoveAction backward) {
  KillPending();
  for (Direction direction : kAll) {
    TurnOn(direction, false);
    Place(direction, usual_[direction]);
    SetHearsKeys(direction, true);
  }
  const MoveAction* actions[] = {&forward, &left, &right, &backward};
  constexpr void (Arrows::*kBursts[])() = {&Arrows::PlayForwardPS, &Arrows::PlayLeftPS,
                                           &Arrows::PlayRightPS, &Arrows::PlayBackwardPS};
  for (Direction direction : kAll) {
    if (!*actions[direction]) continue;
    pending_[direction] = Sequence();
    pending_[direction].Wait(0.1).Call([=, this] { TurnOn(direction, true); }).Link(object);
    Button& button = *buttons[direction];
    actions[direction]->AddTo(button);
    button.Add(this, kBursts[direction]);
  }
}

void UILogicMovement::ShowButtons(bool up, bool left, bool down, bool right) {
  TurnOn(Forward, up), TurnOn(Left, left), TurnOn(Backward, down), TurnOn(Right, right);
}

void UILogicMovement::KillPending() {
  for (auto& sequence : pending_) sequence.Kill();
}

void UILogicMovement::HideAll() {
  KillPending();
  ShowButtons(false, false, false, false);
}

void UILogicMovement::RemoveListeners() {
  HideAll();
  guide_ = nullptr;
  for (auto& button : buttons) button->RemoveAll();
}

void UILogicMovement::Place(Direction direction, Vec2 place) {
  buttons[direction]->object->Get<Layout>()->position = place;
  bursts[direction]->object->Get<Layout>()->position = place;
}

std::optional<Vec2> UILogicMovement::FirstPlace() const {
  for (auto& button : buttons)
    if (button->object->IsActive()) return button->object->Get<Layout>()->position;
  return {};
}

// An arrow unfolds when it comes and is gone at once. Some scenes say each frame which ones there are.
void UILogicMovement::TurnOn(Direction direction, bool isOn) {
  Ref<Object> arrow = buttons[direction]->object;
  if (isOn == arrow->IsActive()) return;
  KillTweensOf(&arrow->transform);
  arrow->SetActive(isOn);
  if (!isOn) return;
  arrow->transform.SetLocalScale({0.3f, 0.3f, 1});
  Scale(&arrow->transform, {1, 1, 1}, 0.28).Ease(OutBack);
}

void UILogicMovement::Invoke(Direction direction) {
  if (HearsKey(direction)) buttons[direction]->Click();
}

void UILogicMovement::PlayPS(Direction direction) {
  if (bursts[direction]) bursts[direction]->Play();
  Play("SuccessMoveButton");
}

void UILogicMovement::OnFrame() {
  isAvailable_ = IsExploring();
  movementCanvas->SetEnabled(isAvailable_);
}

}  // namespace game
