/*
 * Runs the corridor as a clock that takes one step at a time: OnFrame counts the seconds, Step
 * deals with a turn that was asked for and with rooms still owed, and StepByStatus does what
 * currentMovingStatus says. The scene steers it from outside by setting the status, the room
 * action and the direction, which are read when a step is taken. StartLoop or StartReverse must
 * run first, since they set isLoop and place the first rooms. The rooms glide past a fixed eye,
 * and SpawnIndex, addExtraRoom and the timer together keep the row without gaps when a corner
 * comes in between.
 */
#include "game/regions/shrine/UILogicJapaneseLoop.h"

#include <algorithm>
#include <utility>

#include "engine/core/Random.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/UILogicPlayer.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/places/Visit.h"
#include "game/regions/shrine/JapaneseLoopManager.h"
#include "game/regions/shrine/LoopRoomProps.h"
#include "game/regions/shrine/OuterSpace.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {

static const Known<UILogicJapaneseLoop> known("UILogicJapaneseLoop");

// Whatever is done to rooms of the way back begins when they have come past the eye.
constexpr double kPast = 2.5;  // seconds

// ---------------------------------------------------------------- what the scene asks for

using Seq = JapaneseLoopManager::AnimationSeq;

// While the sequence is still none the voice is heard first; once RememberTheHole or
// GoToJapaneseLoop2 has set it, the loop starts at once.
void UILogicJapaneseLoop::Begin() {
  bool isNew = JapaneseLoopManager::Instance().currentSeq == Seq::none;
  First<Visit>()->Do(isNew ? "HearTheVoice()" : "StartLoop() Run()");
}
void UILogicJapaneseLoop::RememberTheHole() { JapaneseLoopManager::Instance().currentSeq = Seq::Seq1; }
void UILogicJapaneseLoop::GoToJapaneseLoop2() {
  JapaneseLoopManager::Instance().currentSeq = Seq::Seq2;
  FSM::Instance().Switch(FSMState::JapaneseLoop2);
}

void UILogicJapaneseLoop::StartLoop() {
  cutSceneAnimator->SetTrigger("Start");
  // Nothing is placed for the first period. Then SpawnIndex runs through 0, 1 and 2, so the three
  // rooms stand at places 1, 2 and 3, and their doors open a second apart.
  Sequence().Wait(timeSpendPerRoom).Call([this] {
    for (double delay : {0.5, 1.5, 2.5}) MoveRoom(delay, RoomAction::openDoor);
    DoorsOf(startingRoom).Open23Doors();
    Glide(startingRoom, Place(kGone), -kGone).OnEnd([this] { startingRoom->SetActive(false); });
    // Set only when the first rooms are there; until then OnFrame takes no step and can't place a
    // room among them.
    isLoop = true;
  }).Link(object);
}

void UILogicJapaneseLoop::StartReverse() {
  constexpr double kSoon = 0.1;
  cutSceneAnimator->SetTrigger("ReturnFromBlackHole");
  // Status and action are set before the wait, because InitReverseRoom hands currentAction to each
  // room it sends, and the first step must find StartingReverse.
  currentMovingStatus = MovingStatus::StartingReverse;
  currentAction = RoomAction::floorOnly;
  Sequence().Wait(kSoon).Call([this] {
    InitReverseRoom();
    isLoop = true;
  }).Link(object);
}

void UILogicJapaneseLoop::RotateMaze(float zValue, double time) {
  Vec3 angles = maze->transform.LocalRotation().Euler();
  RotateLocal(&maze->transform, {angles.x, angles.y, zValue}, time).Link(maze);
}

// The first turn comes after 10 to 20 seconds, later ones after 20 to 30. Switching it off also
// asks for the turn that leads back to the front, so the corridor isn't left lying sideways.
void UILogicJapaneseLoop::Wander(bool isWandering) {
  toNextTurn_ = isWandering ? Random::Float(10, 20) : -1;
  if (!isWandering) changeToDirection = BackToFront();
}

// From a side it goes back to the front, and only from the front is a side drawn by lot. So it
// never lies further round than one corner.
void UILogicJapaneseLoop::ChooseTurn() {
  toNextTurn_ = Random::Float(20, 30);
  changeToDirection = BackToFront();
  if (changeToDirection == Direction::Front)
    changeToDirection = Random::Int(0, 2) == 1 ? Direction::Left : Direction::Right;
}

// A turn to one side is undone by one to the other.
UILogicJapaneseLoop::Direction UILogicJapaneseLoop::BackToFront() const {
  if (currentDirection == Direction::Right) return Direction::Left;
  if (currentDirection == Direction::Left) return Direction::Right;
  return Direction::Front;
}

void UILogicJapaneseLoop::Fly(bool isFlying) {
  UIProxy::Call(&UILogicPlayer::SetHandsActive, !isFlying);
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::scene, !isFlying);
}

void UILogicJapaneseLoop::ShakingCamera() { UIProxy::Call(&UILogicCamera::shakingForever, 0.015f, 0.03f); }
void UILogicJapaneseLoop::StopShaking() {
  UIProxy::Call(&UILogicCamera::StopShakingForever);
  UIProxy::Call(&UILogicCamera::ResetMainCamera);
}

void UILogicJapaneseLoop::SpeedOfLight() {
  UIProxy::Call(&UILogicCamera::SetFOV, 50, 1);
  // The eye starts to widen at second one, and the things are removed at second five, while it is
  // still widening. 179 stays just below 180 degrees, at which a perspective view has no finite
  // width any more.
  Sequence().Wait(1).Call([] { UIProxy::Call(&UILogicCamera::SetFOV, 179, 7); }).Wait(4).Call([] {
    // Whatever still flies past so wide an eye would fill the picture.
    for (auto& thing : AllOf<ObjectInOuterSpace>()) Despawn(thing->object);
  }).Link(object);
}

// ---------------------------------------------------------------- a step

void UILogicJapaneseLoop::OnFrame() {
  // This countdown also runs while isLoop is false; a negative value means off. ChooseTurn sets a
  // new time, so it fires once for each countdown.
  if (toNextTurn_ >= 0 && (toNextTurn_ -= Time::delta) < 0) ChooseTurn();
  if (!isLoop) return;
  timeSpendPerRoomTimer += Time::delta;
  if (timeSpendPerRoomTimer < timeSpendPerRoom) return;
  // Zeroed before Step and not after it: Turn takes two periods off the timer, and that debt has
  // to survive until the next frame.
  timeSpendPerRoomTimer = 0;
  Step();
}

void UILogicJapaneseLoop::Step() {
  for (Direction side : {Direction::Right, Direction::Left}) {
    // A blocked request isn't dropped. changeToDirection keeps it, and it is carried out at the
    // first step after the block is lifted.
    if (changeToDirection != side || isBlockRandomTurning || currentDirection == side) continue;
    Turn(side == Direction::Right ? turnRightRoom : turnLeftRoom, side);
    changeToDirection = Direction::Front;
    return;
  }
  constexpr int kMostAtOnce = 2;
  // Rooms owed after a turn come before the regular one. After one corner SpawnIndex is 1, so the
  // extra room goes to place 2 and the regular one to place 3. After two corners in direct
  // succession it is 0, and places 1, 2 and 3 are filled in one step.
  for (int i = 0; i < kMostAtOnce && addExtraRoom > 0; ++i, --addExtraRoom) MoveRoom(0.5, RoomAction::openDoor);
  StepByStatus();
}

void UILogicJapaneseLoop::StepByStatus() {
  using enum MovingStatus;
  constexpr double kOpens = 1.5;
  switch (currentMovingStatus) {
    case Moving:
      MoveRoom(kOpens, currentAction);
      break;
    // If the corridor lies sideways, the status stays as it is: the next step turns back, and the
    // one after comes here again and finds the front. Only then are other turns blocked, so that
    // the right and left corners that follow end at the front again.
    case SpecialEvent1:  // those in the corners wait until the corridor leads straight on
      isAnybodyHome_ = false;
      MoveRoom(kOpens, currentAction);
      changeToDirection = BackToFront();
      if (changeToDirection != Direction::Front) break;
      isBlockRandomTurning = true;
      currentMovingStatus = SpecialEvent2;
      break;
    case SpecialEvent2:
      Turn(roomTurnRight5GhostPrefab, Direction::Right);
      currentMovingStatus = SpecialEvent3;
      break;
    case SpecialEvent3:
      Turn(roomTurnLeft3GhostPrefab, Direction::Left);
      currentMovingStatus = Moving;
      isBlockRandomTurning = false;
      break;
    case Stopping:
      StoppingForward();
      currentMovingStatus = StoppingWait;
      break;
    case StartingReverse:
      this->StartingReverse();
      currentMovingStatus = Reverse;
      break;
    case ReverseGhostRoom:
      ReverseMoveRoom(GetGhostRoomPrefab());
      break;
    case Reverse:
      ReverseMoveRoom(plainRoom);
      break;
    case StoppingReverse:
      this->StoppingReverse();
      currentMovingStatus = ReverseWait;
      break;
    case MovingForward:
      this->MovingForward();
      currentMovingStatus = Moving;
      break;
    case Empty:
      CleanRoom();
      currentMovingStatus = None;
      break;
    case None:
    case StoppingWait:
    case ReverseWait:
      break;
  }
}

// ---------------------------------------------------------------- rooms that pass

// How many rooms ahead the next one is placed.
float UILogicJapaneseLoop::NextPlace() { return float(std::clamp(SpawnIndex, 0, 2) + 1); }

// As long as somebody lives there, the same six rooms come round. From the third round on somebody walks behind you; at
// first he is a little late. When they have left the house there are two of him.
UILogicJapaneseLoop::Room UILogicJapaneseLoop::TakeNormalRoom() {
  // NextPlace gives the same value here as in MoveRoom, because SpawnIndex is raised only after
  // the room has been taken.
  Vec3 at = Place(currentDirection, NextPlace());
  constexpr int kBegins = 3, kHasCaughtUp = 6;
  constexpr double kLate = 0.25;
  // Rooms with another action aren't counted in placed_, so the round goes on later where it was
  // interrupted.
  if (currentAction != RoomAction::openDoor) return Take(plainRoom, at, currentDirection);
  if (!isAnybodyHome_) {
    for (double late : {0., kLate}) Follow(late);
    return Take(plainRoom, at, currentDirection);
  }
  // With six rooms, placed_ 12 gives 12 / 6 + 1 = round 3 and the first late footstep; placed_ 30
  // gives round 6, from which the step is no longer late. normalRooms must not be empty, as its
  // size is the divisor.
  int count = int(normalRooms.size()), round = placed_ / count + 1;
  Room room = Take(normalRooms[size_t(placed_ % count)], at, currentDirection);
  InRounds::Show(*room, round);
  ++placed_;
  if (round >= kBegins) Follow(round < kHasCaughtUp ? kLate : 0);
  return room;
}

void UILogicJapaneseLoop::Follow(double late) {
  Play("singleStepWood", float(late));
}

void UILogicJapaneseLoop::MoveRoom(double delay, RoomAction action) {
  float ahead = NextPlace();
  Room room = TakeNormalRoom();
  Action(room, delay, action);
  GlideAway(room, Place(currentDirection, kGone), ahead - kGone);
  SpawnIndex = std::min(SpawnIndex + 1, 2);
}

// From behind the eye to the far end: so one walks backwards.
void UILogicJapaneseLoop::ReverseMoveRoom(const Template& original) {
  float ahead = NextPlace();
  Room room = Take(original, Place(currentDirection, kGone), currentDirection);
  // It starts behind the eye and passes it on its way forward, so its doors must stand open from
  // the beginning.
  DoorsOf(room).Set23DoorOpen();
  Action(room, kPast, currentAction);
  GlideAway(room, Place(currentDirection, ahead), ahead - kGone);
  SpawnIndex = std::min(SpawnIndex + 1, 2);
}

void UILogicJapaneseLoop::Turn(const Template& original, Direction turn) {
  float ahead = NextPlace();
  Room corner = Take(original, Place(currentDirection, ahead), currentDirection);
  // The corner itself still lies in the old direction, but whatever is placed from now on follows
  // the new one. The maze turns only in the callback below, so for a while the two differ.
  currentDirection = Turned(currentDirection, turn);
  TakeCorner(corner, ahead, currentDirection, [this, turn] {
    cutSceneAnimator->SetTrigger(turn == Direction::Right ? "LeanRight" : "LeanLeft");
    TurnMaze();
  });
  --SpawnIndex;
  ++addExtraRoom;
  // OnFrame has just set the timer to 0, so it now stands at minus two periods and the next step
  // comes after three.
  timeSpendPerRoomTimer -= 2 * timeSpendPerRoom;
}

void UILogicJapaneseLoop::TurnMaze() {
  // An earlier rotation, also one from RotateMaze, would go on writing to the same transform. The
  // new target is absolute and has no roll, and the minus sign turns the maze against the
  // corridor, which brings the new direction before the eye.
  KillTweensOf(&maze->transform);
  RotateLocal(&maze->transform, {0, -AngleOf(currentDirection), 0}, turnMazeTime).Ease(OutCubic).Link(maze);
}

void UILogicJapaneseLoop::Action(const Room& room, double delay, RoomAction action) {
  using enum RoomAction;
  using enum MovingStatus;
  JapaneseDoorController& doors = DoorsOf(room);
  auto later = [&](auto act) { engine::After(delay, act).Real().Link(room); };
  // Read before it is flipped: it begins as true, so the first room built or broken goes without
  // its front, the second with it, and so on. Both actions share the flag.
  bool isHalf = isDoorRemoved;
  if (action == buildRoom || action == breakRoom) isDoorRemoved = !isDoorRemoved;
  switch (action) {
    case openDoor: return later([&doors] { doors.Open23Doors(); });
    case removeAllDoors: return later([&doors] { doors.RemoveAllDoors(); });
    case remove23Doors: return later([&doors] { doors.Remove23Doors(); });
    case closeDoor: return later([&doors] { doors.Close23Door(0); });
    case floorOnly: return doors.FloorOnly();
    case buildRoom: {
      // StoppingWait belongs here because StoppingForward places its second and third room when
      // the status has already moved on.
      constexpr MovingStatus kShut[] = {Stopping, StoppingWait, StartingReverse, Reverse, StoppingReverse};
      bool isShut = std::find(std::begin(kShut), std::end(kShut), currentMovingStatus) != std::end(kShut);
      if (isHalf) return doors.BuildRoomRemovedDoor();
      return doors.BuildRoom(!isShut);
    }
    case breakRoom:
      if (isHalf) return doors.BreakRoomRemoveDoor();
      return doors.BreakRoomClose23Door(kPast);
    case none: return;
  }
}

Template UILogicJapaneseLoop::GetGhostRoomPrefab() {
  // Successive calls see 5, 3, 1 and then 0, where it stays: three rooms with ghosts, and from
  // then on the one with the image.
  switch (std::exchange(GhostNumber, std::max(GhostNumber - 2, 0))) {
    case 5: return roomWithGhostNum5;
    case 3: return roomWithGhostNum3;
    case 1: return roomWithGhostNum1;
    default: return roomWithImage;
  }
}

// ---------------------------------------------------------------- rooms that stand still

// Three new rooms end here, one and two rooms ahead, all at the same moment. Then there is one more step.
void UILogicJapaneseLoop::StoppingForward() {
  constexpr double kLate = 0.3;
  auto stop = [this](Room& held, float at, double opens) {
    held = Take(plainRoom, Place(currentDirection, 3), currentDirection);
    Action(held, opens, currentAction);
    Glide(held, Place(currentDirection, at), 3 - at);
  };
  // The rooms start one period apart and have 3, 2 and 1 places to go, which is why they arrive
  // together.
  Sequence()
      .Call([=, this] { stop(room1, 0, 1.5); })
      .Wait(timeSpendPerRoom)
      .Call([=, this] { stop(room2, 1, 1.5); })
      .Wait(timeSpendPerRoom)
      .Call([=, this] { stop(room3, 2, 0); })
      .Wait(timeSpendPerRoom + kLate)
      .Call([this] { Follow(0); })
      .Link(object);
}

void UILogicJapaneseLoop::MovingForward() {
  float at = 0;
  // Here `at` is both the place and the delay: the doors open after 0.5, 1.5 and 2.5 seconds, in
  // the order in which the rooms reach the eye.
  for (auto& held : {room1, room2, room3}) {
    Action(held, at + 0.5, currentAction);
    GlideAway(held, Place(currentDirection, kGone), at - kGone);
    ++at;
  }
  MoveRoom(0.5, currentAction);
  SpawnIndex = 2;
}

void UILogicJapaneseLoop::InitReverseRoom() {
  constexpr float kFarEnd = 3;
  auto send = [this](float from) {
    Room room = Take(plainRoom, Place(from), currentDirection);
    if (from >= -1) DoorsOf(room).Set23DoorOpen();
    Action(room, kPast, currentAction);
    return room;
  };
  for (float from : {-3.f, -2.f}) GlideAway(send(from), Place(currentDirection, kFarEnd), kFarEnd - from);
  float from = -1;
  for (Room* held : {&room1, &room2, &room3}) {
    *held = send(from);
    Glide(*held, Place(currentDirection, kFarEnd), kFarEnd - from);
    ++from;
  }
}

void UILogicJapaneseLoop::StartingReverse() {
  // With 2 the rooms of the following reverse steps, and the three below, are sent to place 3.
  SpawnIndex = 2;
  Sequence().Wait(2 * timeSpendPerRoom).Call([this] {
    double rooms = 3, shuts = 0.1;
    for (auto& held : {room1, room2, room3}) {
      Action(held, shuts, RoomAction::closeDoor);
      GlideAway(held, Place(currentDirection, NextPlace()), rooms);
      --rooms, ++shuts;
    }
  }).Link(object);
}

void UILogicJapaneseLoop::StoppingReverse() {
  auto stop = [this](Room& held, float at) {
    held = Take(lastRoom, Place(currentDirection, kGone), currentDirection);
    DoorsOf(held).Set23DoorOpen();
    Action(held, kPast, currentAction);
    Glide(held, Place(currentDirection, at), at - kGone);
  };
  Sequence()
      .Call([=, this] { stop(room3, 2); })
      .Wait(timeSpendPerRoom)
      .Call([=, this] { stop(room2, 1); })
      .Wait(timeSpendPerRoom)
      .Call([=, this] { stop(room1, 0); })
      .Link(object);
}

void UILogicJapaneseLoop::ShowWayBack() {
  // room3 is left out, so the door two rooms ahead stays as it was.
  for (auto& held : {room1, room2})
    if (held) DoorsOf(held).Set23DoorOpen();
}

// They shake, come apart, and fly round the player into the hole behind him.
void UILogicJapaneseLoop::CleanRoom() {
  constexpr double kShakes = 5, kFlies = 30;
  constexpr Vec3 kHole{0, 0, -1300};
  struct Way { Room room; Vec3 past, behind; };
  for (auto& [room, past, behind] : {Way{room1, {0, 20, 5}, {0, 20, 5}}, Way{room2, {-20, 1, 8}, {0, 5, 0}},
                                     Way{room3, {15, -5, 10}, {0, -5, 0}}}) {
    if (!room) continue;
    // The callback copies the room and its points, because the list of the loop is gone long
    // before the shaking ends.
    Shake(&room->transform, Vec3{0.3f, 0.3f, 0.3f}, kShakes).Ease(Linear).Link(room).OnEnd([=] {
      DoorsOf(room).BreakRoomOpenDoor();
      BezierLocal(&room->transform, {past, past, past, kHole, behind, behind}, kFlies).Ease(InCubic).Link(room);
    });
  }
}

}  // namespace game
