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
  for (Direction direction : kAll) {
    usual_[direction] = buttons[direction]->object->Get<Layout>()->position;
    buttons[direction]->Add(this, [=, this] { Press(direction); });
  }
}

void UILogicMovement::AssignButtons(Callback forward, Callback left, Callback right, Callback backward) {
  KillPending();
  for (Direction direction : kAll) {
    TurnOn(direction, false);
    Place(direction, usual_[direction]);
    SetHearsKeys(direction, true);
  }
  actions_ = {forward, left, right, backward};
  for (Direction direction : kAll) {
    if (!actions_[direction]) continue;
    pending_[direction] = Sequence();
    pending_[direction].Wait(0.1).Call([=, this] { TurnOn(direction, true); }).Link(object);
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
  actions_ = {};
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
  if (isOn) Unfold(direction);
}

// It can be pressed at once, but what is just leaving the picture, as the strip of a talk, leaves first.
void UILogicMovement::Unfold(Direction direction) {
  constexpr double kOthersLeave = 0.12;
  Transform* arrow = &buttons[direction]->object->transform;
  KillTweensOf(arrow);
  arrow->SetLocalScale({0.3f, 0.3f, 1});
  Scale(arrow, {1, 1, 1}, 0.28).Ease(OutBack).Delay(kOthersLeave);
}

// Who clicks once too often at the end of a talk doesn't want to leave.
void UILogicMovement::Press(Direction direction) {
  if (shown_.IsMeantForOthers()) return;
  Callback action = actions_[direction];  // it may assign others
  action();
  PlayPS(direction);
}

void UILogicMovement::Invoke(Direction direction) {
  if (HearsKey(direction)) buttons[direction]->Click();
}

// Sparks and a tick: the press has arrived.
void UILogicMovement::PlayPS(Direction direction) {
  if (bursts[direction]) bursts[direction]->Play();
  Play("SuccessMoveButton");
}

void UILogicMovement::OnFrame() {
  bool wasAvailable = isAvailable_;
  isAvailable_ = IsExploring();
  movementCanvas->SetEnabled(isAvailable_);
  if (!isAvailable_ || wasAvailable) return;
  shown_.Begin();
  for (Direction direction : kAll)
    if (buttons[direction]->object->IsActive()) Unfold(direction);
}

}  // namespace game
