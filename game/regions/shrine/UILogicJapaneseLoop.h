#pragma once
#include <vector>

#include "engine/animation/Animator.h"
#include "game/regions/shrine/MovingRooms.h"
#include "game/regions/shrine/OuterSpace.h"

namespace game {

// The corridor that has no end. Every 1.2 seconds it takes a step: it places a room, turns, stops, or does what else
// the scene has asked for meanwhile.
class UILogicJapaneseLoop : public MovingRooms {
 public:
  // What is done to each room that is placed.
  enum class RoomAction { none, openDoor, removeAllDoors, remove23Doors, buildRoom, floorOnly, breakRoom, closeDoor };
  // What the next step does. Some go on to another by themselves.
  enum class MovingStatus {
    None, Moving,
    SpecialEvent1, SpecialEvent2, SpecialEvent3,  // round two corners in which somebody stands
    Stopping, StoppingWait, StartingReverse, ReverseGhostRoom, Reverse, StoppingReverse, ReverseWait, MovingForward,
    Empty,  // the rooms that stand still fall apart
  };

  void StartLoop();
  void StartReverse();
  void ChangeDirection(Direction direction) { changeToDirection = direction; }
  void ChangeRoomAction(RoomAction action) { currentAction = action; }
  void ChangeMovingStatus(MovingStatus status) { currentMovingStatus = status; }
  // How many stand in the next room of the way back.
  void SetGhostNum(int count) { GhostNumber = count; }
  void RotateMaze(float zValue, double time, double delay);

  void SetMazeActive(bool isActive) { maze->SetActive(isActive); }
  void SetHomeActive(bool isActive);
  void ShowDemonHead() { demonHead->SetActive(true); }
  void SetWindActive(bool isActive) { wind->SetActive(isActive); }
  void SetWindReverseActive(bool isActive) { windReverse->SetActive(isActive); }
  void SetSpaceSound(bool isOn) { space->SetActive(isOn); }  // the hum of the sky
  void SetBlackHoleAllSet(bool isActive) { blackHoleAllSet->SetActive(isActive); }
  void SetSpaceManager(bool isOn) { spaceManager->SetEnabled(isOn); }
  void SetSpaceManagerDestination(engine::Vec3 to, double seconds) { spaceManager->SetDestination(to, seconds); }
  void SetBHObjectRespawnPos(ObjectInOuterSpaceManager::RespawnPos box) { spaceManager->SetCurrentRespawnPos(box); }

  // Opens the rooms that stand still, unheard, as far as the last door.
  void ShowWayBack();

  // A flight of the eye by its name: "SeeBlackHole", "RunAway".
  void PlayCutScene(const std::string& name) { cutSceneAnimator->SetTrigger(name); }
  void ShakingCamera(bool isShaking);

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(maze, pool, cutSceneAnimator, startingRoom, normalRooms, plainRoom, lastRoom, turnLeftRoom, turnRightRoom);
    FIELDS(roomTurnRight5GhostPrefab, roomTurnLeft3GhostPrefab, roomWithGhostNum5, roomWithGhostNum3);
    FIELDS(roomWithGhostNum1, roomWithImage, demonHead, home, wind, windReverse, space, blackHoleAllSet, spaceManager);
  }

 private:
  void Step();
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
  Room demonHead, home, wind, windReverse, space, blackHoleAllSet;
  engine::Ref<ObjectInOuterSpaceManager> spaceManager;

  bool isLoop = false;
  double timeSpendPerRoomTimer = 0;  // since the last step; below 0 after a turn, which takes three
  Direction currentDirection = Direction::Front, changeToDirection = Direction::Front;
  bool isBlockRandomTurning = false;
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
