#pragma once
#include <vector>

#include "engine/animation/Animator.h"
#include "game/core/Enum.h"
#include "game/regions/shrine/MovingRooms.h"

namespace game {

// What is done to each room that is placed.
#define ROOM_ACTIONS(_) \
  _(none, 0) _(openDoor, 1) _(removeAllDoors, 2) _(remove23Doors, 3) _(buildRoom, 4) _(floorOnly, 5) _(breakRoom, 6) \
  _(closeDoor, 7)
NAMED_ENUM(RoomAction, ROOM_ACTIONS)

// What the next step does. Some go on to another by themselves. The special events lead round two corners in which
// somebody stands; with `Empty` the rooms that stand still fall apart.
#define MOVING_STATUSES(_) \
  _(None, 0) _(Moving, 1) _(SpecialEvent1, 2) _(SpecialEvent2, 3) _(SpecialEvent3, 4) _(Stopping, 5) _(StoppingWait, 6) \
  _(StartingReverse, 7) _(ReverseGhostRoom, 8) _(Reverse, 9) _(StoppingReverse, 10) _(ReverseWait, 11) \
  _(MovingForward, 12) _(Empty, 13)
NAMED_ENUM(MovingStatus, MOVING_STATUSES)

// The corridor that has no end, in both scenes in which it runs. Every 1.2 seconds it takes a step: it places a room,
// turns, stops, or does what else the scene has asked for meanwhile.
class UILogicJapaneseLoop : public MovingRooms {
 public:
  using RoomAction = game::RoomAction;
  using MovingStatus = game::MovingStatus;

  // Forwards: with a voice, or for whoever has seen the hole and then died in here with the run.
  void Begin();
  void RememberTheHole();
  void GoToJapaneseLoop2();

  void StartLoop();
  void StartReverse();
  // Now and then it turns to one side, and later back again.
  void Wander(bool isWandering);
  void ChangeDirection(Direction direction) { changeToDirection = direction; }
  void ChangeRoomAction(RoomAction action) { currentAction = action; }
  void ChangeMovingStatus(MovingStatus status) { currentMovingStatus = status; }
  void RotateMaze(float zValue, double time);
  // Opens the rooms that stand still, unheard, as far as the last door.
  void ShowWayBack();

  // While the eye flies about there are no hands before it, and neither book nor blade. The next scene gives them back.
  void Fly(bool isFlying);
  void ShakingCamera();
  void StopShaking();
  // The eye opens until whatever it sees becomes a thread.
  void SpeedOfLight();

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(maze, pool, cutSceneAnimator, startingRoom, normalRooms, plainRoom, lastRoom, turnLeftRoom, turnRightRoom);
    FIELDS(roomTurnRight5GhostPrefab, roomTurnLeft3GhostPrefab, roomWithGhostNum5, roomWithGhostNum3);
    FIELDS(roomWithGhostNum1, roomWithImage);
    OPERATIONS(Begin, RememberTheHole, GoToJapaneseLoop2, StartLoop, StartReverse, Wander, ChangeRoomAction);
    OPERATIONS(ChangeMovingStatus, RotateMaze, ShowWayBack, Fly, ShakingCamera, StopShaking, SpeedOfLight);
  }

 private:
  void Step();
  void ChooseTurn();
  Direction BackToFront() const;
  void StepByStatus();
  float NextPlace();
  Room TakeNormalRoom();
  void Follow(double late);
  void MoveRoom(double delay, RoomAction action);
  void ReverseMoveRoom(const engine::Template& original);
  void Turn(const engine::Template& corner, Direction turn);
  void TurnMaze();
  void Action(const Room& room, double delay, RoomAction action);
  engine::Template GetGhostRoomPrefab();

  // Where three rooms stand still round the eye.
  void StoppingForward();
  void MovingForward();
  void InitReverseRoom();
  void StartingReverse();
  void StoppingReverse();
  void CleanRoom();

  engine::Ref<engine::Animator> cutSceneAnimator;
  Room startingRoom;                          // in which one stands at first
  std::vector<engine::Template> normalRooms;  // they come round again and again, in this order
  engine::Template plainRoom;                 // once nobody lives there any more
  engine::Template lastRoom;                  // those that are left at the end
  engine::Template turnLeftRoom, turnRightRoom, roomTurnRight5GhostPrefab, roomTurnLeft3GhostPrefab;
  engine::Template roomWithGhostNum5, roomWithGhostNum3, roomWithGhostNum1, roomWithImage;

  bool isLoop = false;
  double timeSpendPerRoomTimer = 0;  // since the last step; below 0 after a turn, which takes three
  Direction currentDirection = Direction::Front, changeToDirection = Direction::Front;
  bool isBlockRandomTurning = false;
  double toNextTurn_ = -1;  // seconds; below 0 it doesn't wander
  int SpawnIndex = 0;    // how far ahead the next room is placed, beyond the first place
  int addExtraRoom = 0;  // still to be placed after a turn
  MovingStatus currentMovingStatus = MovingStatus::Moving;
  RoomAction currentAction = RoomAction::openDoor;
  bool isDoorRemoved = true;  // every second room is built, or taken down, without its front
  int GhostNumber = 5;
  int placed_ = 0;            // of the rooms that come round
  bool isAnybodyHome_ = true;  // behind the paper of those rooms
  Room room1, room2, room3;   // those that stand still: here, one and two rooms ahead
};

}  // namespace game
