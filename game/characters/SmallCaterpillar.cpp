#include "game/characters/SmallCaterpillar.h"

#include "game/core/FSM.h"

using namespace engine;

namespace game {

static const Known<SmallCaterpillarAnimationFun> knownStep("SmallCaterpillarAnimationFun");
static const Known<SmallCaterpillar> known("SmallCaterpillar");

void SmallCaterpillarAnimationFun::Move() {
  if (moveDirection != MoveDirection::leftDown) return;
  MoveLocal(&object->transform, object->transform.LocalPosition() + Vec3{-0.3f, -0.1f, 0}, moveSpeed);
}

void SmallCaterpillar::OnCreated() {
  if (rootAnimator) smallCaterpillarAnimationFun = rootAnimator->object->Get<SmallCaterpillarAnimationFun>();
}

void SmallCaterpillar::OnDestroyed() { leaveSeq.Kill(); }

void SmallCaterpillar::Leave() {
  // Seconds of rest before each step, and how long the step takes.
  constexpr float kSteps[][2] = {{1, 0.5f}, {2.5f, 0.6f}, {3.5f, 0.7f}, {5, 0.8f}, {3, 0.9f},
                                 {2, 0.7f}, {1, 0.7f},    {2, 0.7f},    {2, 0.6f}, {3, 0.6f},
                                 {3, 0.7f}, {3, 0.7f},    {3, 0.7f},    {3, 0.7f}, {3, 0.7f}};
  if (chalkCircle) chalkCircle->SetActive(false);
  if (dialougeCollider) dialougeCollider->SetEnabled(false);
  if (FSM::Instance().curStateEnum == FSMState::ShopsNight)
    smallCaterpillarAnimationFun->moveDirection = SmallCaterpillarAnimationFun::MoveDirection::leftDown;
  leaveSeq.Kill();
  leaveSeq = Sequence();
  leaveSeq.Call([this] { rootAnimator->SetBool("Getdown", true); });
  for (auto& [rest, duration] : kSteps) leaveSeq.Wait(rest).Call([this, duration] { MoveLeftDown(duration); });
}

void SmallCaterpillar::MoveLeftDown(float moveSpeed) {
  smallCaterpillarAnimationFun->moveSpeed = moveSpeed;
  rootAnimator->SetTrigger("Move");
}

}  // namespace game
