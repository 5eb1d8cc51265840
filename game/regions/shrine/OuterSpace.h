#pragma once
#include "engine/graphics/Camera.h"
#include "engine/objects/Calls.h"
#include "engine/pools/Pools.h"
#include "game/core/Enum.h"
#include "game/core/UILogicBase.h"
#include "game/screen/BlackHole.h"

namespace game {

// The holes in the sky round the corridor. The lens of the eye bends the picture round one of them at a time.
class UILogicBlackHole : public UILogicBase {
 public:
  engine::Calls onSeen, onTurnedBack;  // the ends of two flights of the eye

  void EnlargeBlackHole(float time);
  void EnlargeBlackHoleSecond(float time);

  // Called by the flights of the eye.
  void ShowBlackHole() { Show(backBHTransform, 0.02f); }
  void ShowBlackHole2() { Show(leftBHTransform, 0.4f); }
  void ShowBlackHole3() { Show(backBHTransform, 1); }
  void HideBlackHole();
  void DonePlayingSeeBlackHole() { onSeen.Run(); }
  void DonePlayingTurnBack() { onTurnedBack.Run(); }
  // Tears lid and walls off the room in which one stands.
  void RemoveWall();

  template <class V> static void Describe(V& v) {
    FIELDS(backBHTransform, leftBHTransform, timeToDestination, roomTop, roomTop2, roomLeft, roomRight);
    FIELDS(onSeen, onTurnedBack);
    OPERATIONS(EnlargeBlackHole, EnlargeBlackHoleSecond, ShowBlackHole, ShowBlackHole2, ShowBlackHole3, HideBlackHole);
    OPERATIONS(RemoveWall, DonePlayingSeeBlackHole, DonePlayingTurnBack);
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

// Where things come from that drift towards a hole: one box for each.
#define RESPAWN_PLACES(_) _(BH1, 0) _(BH2, 1) _(BH3, 2)
NAMED_ENUM(RespawnPos, RESPAWN_PLACES)

// Lets rooms, rocks and masks drift towards the open hole, as long as it is there.
class ObjectInOuterSpaceManager : public engine::Component {
 public:
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(kinds, currentRespawnPos, destination, timeToDestination); }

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
