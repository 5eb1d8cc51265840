#pragma once
#include "engine/graphics/Camera.h"
#include "engine/pools/Pools.h"
#include "game/core/UILogicBase.h"
#include "game/screen/BlackHole.h"

namespace game {

// The holes in the sky round the corridor. The lens of the eye bends the picture round one of them at a time.
class UILogicBlackHole : public UILogicBase {
 public:
  // The end of a flight of the eye.
  enum class AnimationSeq { none, SawBlackHole, DoneRuningAway, DoneTurningBack };
  struct LoopRoomEnum { AnimationSeq animationSeq = AnimationSeq::none; };

  void SetLeftBlackHole(bool isActive) { leftBHTransform->SetActive(isActive); }
  void EnlargeBlackHole(float time);
  void EnlargeBlackHoleSecond(float time);

  // Called by the flights of the eye.
  void ShowBlackHole() { Show(backBHTransform, 0.02f); }
  void ShowBlackHole2() { Show(leftBHTransform, 0.4f); }
  void ShowBlackHole3() { Show(backBHTransform, 1); }
  void HideBlackHole();
  void DonePlayingSeeBlackHole();
  void DonePlayingRunAway();
  void DonePlayingTurnBack();
  // Tears lid and walls off the room in which one stands.
  void RemoveWall();

  template <class V> static void Describe(V& v) {
    FIELDS(backBHTransform, leftBHTransform, timeToDestination, roomTop, roomTop2, roomLeft, roomRight);
    OPERATIONS(EnlargeBlackHole, ShowBlackHole, ShowBlackHole2, ShowBlackHole3, HideBlackHole, RemoveWall);
    OPERATIONS(DonePlayingSeeBlackHole, DonePlayingRunAway, DonePlayingTurnBack);
  }

 protected:
  void Release() override { HideBlackHole(); }

 private:
  using Part = engine::Ref<engine::Object>;
  void Show(const Part& hole, float radius);
  void Enlarge(const Part& hole, float scale, float radius, float time);

  Part backBHTransform, leftBHTransform, roomTop, roomTop2, roomLeft, roomRight;
  float timeToDestination = 20;  // seconds from the room to the hole
  engine::Ref<BlackHole> blackHoleEffect;
};

// A thing that nobody misses, on its way to a hole. It tumbles, and goes back to its pool when it has come.
class ObjectInOuterSpace : public engine::Component {
 public:
  void FlyTo(engine::Vec3 destination, double seconds);
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(rotation, timeToRotation); }

 private:
  engine::Vec3 rotation;      // degrees
  float timeToRotation = 10;  // seconds that they take
};

// Lets rooms, rocks and masks drift towards the open hole, as long as it is switched on.
class ObjectInOuterSpaceManager : public engine::Component {
 public:
  // Where they come from: one box for each hole.
  enum class RespawnPos { BH1, BH2, BH3 };
  void SetDestination(engine::Vec3 to, double seconds) { destination = to, timeToDestination = float(seconds); }
  void SetCurrentRespawnPos(RespawnPos box) { currentRespawnPos = box; }

  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(kinds, destination, timeToDestination); }

  struct Kind {
    engine::Template thing;
    float interval = 1;      // seconds from one to the next
    bool isTurned = false;   // each lies another way
    double timer = 0;
    template <class V> static void Describe(V& v) { FIELDS(thing, interval, isTurned); }
  };

 private:
  engine::Vec3 ChoosePlace() const;
  void Send(const Kind& kind) const;

  std::vector<Kind> kinds;
  engine::Vec3 destination{0, 0, -1300};
  float timeToDestination = 30;
  RespawnPos currentRespawnPos = RespawnPos::BH1;
};

}  // namespace game
