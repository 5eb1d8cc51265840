#pragma once
#include "engine/animation/Animator.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/Sequence.h"

namespace game {

// Moves the small caterpillar one step on whenever its walk says so.
class SmallCaterpillarAnimationFun : public engine::Component {
 public:
  enum class MoveDirection { leftDown };
  MoveDirection moveDirection = MoveDirection::leftDown;
  float moveSpeed = 0.5f;  // seconds that the next step takes

  void Move();
  void SetMoveDirection(MoveDirection direction) { moveDirection = direction; }
  void SetMoveSpeed(float speed) { moveSpeed = speed; }

  template <class V> static void Describe(V& v) { OPERATIONS(Move, SetMoveDirection, SetMoveSpeed); }
};

// The small caterpillar as it stands in a scene. When a talk lets it go, it gets down and leaves in fifteen steps; it
// is in no hurry.
class SmallCaterpillar : public engine::Component {
 public:
  void Leave();

  void OnCreated() override;
  void OnDestroyed() override;

  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, dialougeCollider, chalkCircle);
    OPERATIONS(Leave);
  }

 private:
  void MoveLeftDown(float moveSpeed);

  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::Collider2D> dialougeCollider;
  engine::Ref<engine::Object> chalkCircle;
  engine::Ref<SmallCaterpillarAnimationFun> smallCaterpillarAnimationFun;
  engine::Sequence leaveSeq;
};

}  // namespace game
