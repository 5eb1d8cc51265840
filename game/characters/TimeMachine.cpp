#include "game/characters/TimeMachine.h"

#include "engine/core/Random.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<TimeMachine> known("TimeMachine");

// Scenes colour the machine before it has ever been shown.
const std::vector<Ref<SpriteRenderer>>& TimeMachine::Sprites() {
  if (srArray.empty()) srArray = object->All<SpriteRenderer>();
  return srArray;
}

void TimeMachine::SetColor(Color color) {
  for (auto& sprite : Sprites()) sprite->color = color;
}

void TimeMachine::FadeTo(float alpha) {
  for (auto& sprite : Sprites()) Fade(sprite, alpha, 1);
}

void TimeMachine::Swing(bool open) {
  Ease ease = open ? OutCubic : InCubic;
  isOpen = open;
  isReadyToMoveTheDoor = false;
  constexpr double kSeconds = 2.2;
  MoveLocal(&door->transform, open ? doorOpenPos : doorClosePos, kSeconds).Ease(ease).Link(object).OnEnd([this] {
    isReadyToMoveTheDoor = true;
  });
  RotateLocal(&door->transform, open ? doorOpenRotation : doorCloseRotation, kSeconds).Ease(ease);
  Play(open ? "timeMachineDoorOpen" : "timeMachineDoorClose");
}

void TimeMachine::Place(bool open) {
  isOpen = open;
  door->transform.SetLocalPosition(open ? doorOpenPos : doorClosePos);
  door->transform.SetLocalEuler(open ? doorOpenRotation : doorCloseRotation);
}

void TimeMachine::ToggleDoor() {
  if (isReadyToMoveTheDoor) Swing(!isOpen);
}

void TimeMachine::RandomPlayNoiseSound() {
  bool isSeen = !Sprites().empty() && Sprites()[0]->color.a > 0.5f;
  if (isSeen && Random::Int(0, 5) == 0) Play("timeMachineNoise");
}

}  // namespace game
