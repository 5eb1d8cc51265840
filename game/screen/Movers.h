#pragma once
#include "engine/input/PointerHandler.h"
#include "engine/objects/References.h"
#include "engine/tweens/TransformTweens.h"

// Small things that move, turn and shake what they stand on, or what data names. None of them needs code of its own.
namespace game {

// Jumps by a fixed way; clips call it.
class InstantMoveEvent : public engine::Component {
 public:
  engine::Ref<engine::Object> transform;
  engine::Vec3 directionVector;
  void Move() { transform->transform.SetPosition(transform->transform.Position() + directionVector); }
  template <class V> static void Describe(V& v) {
    FIELDS(transform, directionVector);
    OPERATIONS(Move);
  }
};

// Goes from one point towards another for ever, and starts anew once it has gone the whole way: birds, clouds.
class ShiftTransform : public engine::Component {
 public:
  engine::Vec3 from, to;
  float speed = 1;
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(from, to, speed); }

 private:
  engine::Vec3 direction;
  float totalDistance = 0;
};

// Moves another object once, when it starts.
class DoMove : public engine::Component {
 public:
  engine::Ref<engine::Object> trans;
  engine::Vec3 endPos;
  float duration = 1;
  void OnStart() override { engine::Move(&trans->transform, endPos, duration); }
  template <class V> static void Describe(V& v) { FIELDS(trans, endPos, duration); }
};

// Moves itself once, after a while.
class ShiftingObj : public engine::Component {
 public:
  engine::Vec3 finalPos;
  float delayTime = 0, time = 1;
  engine::Ease EaseType = engine::OutQuad;
  void OnStart() override { engine::Move(&object->transform, finalPos, time).Delay(delayTime).Ease(EaseType); }
  template <class V> static void Describe(V& v) { FIELDS(finalPos, delayTime, time, EaseType); }
};

// Turns by these angles each time it appears.
class RotateObj : public engine::Component {
 public:
  engine::Vec3 finalPos;
  float delayTime = 0, time = 1;
  engine::Ease EaseType = engine::OutQuad;
  void OnCreated() override;
  void OnEnabled() override { rotateTweener.Restart(); }
  void OnDisabled() override { rotateTweener.Pause(); }
  template <class V> static void Describe(V& v) { FIELDS(finalPos, delayTime, time, EaseType); }

 private:
  engine::Tween rotateTweener;
};

// Stands and turns as another object does.
class FollowRotation : public engine::Component {
 public:
  engine::Ref<engine::Object> targetRotation;
  engine::Vec3 rotationOffset;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(targetRotation, rotationOffset); }
};

// Nods up to an angle and back.
class MoveAngle : public engine::Component {
 public:
  float xMax = 0;
  bool isXaxisRotate = true;
  void OnStart() override { current = object->transform.LocalEuler(); }
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(xMax, isXaxisRotate); }

 private:
  engine::Vec3 current;
};

// Drifts out of the picture and is gone.
class MoveToBoundry : public engine::Component {
 public:
  float movingSpeed = 0.01f;
  bool isFromRightToLeft = true;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(movingSpeed, isFromRightToLeft); }
};

// Drifts out of the picture and comes in again on the other side.
class RepeatedMove : public engine::Component {
 public:
  float movingSpeed = 0.01f, xMax = 0, xMin = 0;
  bool isFromRightToLeft = true;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(movingSpeed, xMax, xMin, isFromRightToLeft); }
};

// Trembles when it is touched, and stands as before.
class ShakingObjOnClick : public engine::Component, public engine::PointerHandler {
 public:
  float shakingStrength = 0.1f;
  std::string sound;
  bool isToy = false;  // it answers a tap by itself, also while a talk waits
  void OnPointerClick(const engine::PointerEvent&) override {
    if (isToy) ShakingObj();
  }
  void ShakingObj();
  void OnCreated() override { initLocalPos = object->transform.LocalPosition(); }
  template <class V> static void Describe(V& v) {
    FIELDS(shakingStrength, sound, isToy);
    OPERATIONS(ShakingObj);
  }

 private:
  engine::Vec3 initLocalPos;
};

}  // namespace game
