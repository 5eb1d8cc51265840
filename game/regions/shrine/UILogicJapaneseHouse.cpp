#include "engine/objects/Routine.h"
#include "engine/tweens/Sequence.h"
#include "game/regions/shrine/MovingRooms.h"

using namespace engine;

namespace game {
namespace {

// A walk through the paper house that needs nobody: one fixed row of rooms and turns, from the moment it is there. It
// shows rooms to those who build them: ./play --scene japaneseHouse
class UILogicJapaneseHouse : public MovingRooms {
 public:
  void OnStart() override { Run(SeriesDoors()); }
  template <class V> static void Describe(V& v) {
    FIELDS(maze, pool, roomPrefab, roomTurnRight5GhostPrefab, roomTurnLeft3GhostPrefab, roomTurnRightNoGhostPrefab);
  }

 private:
  Routine SeriesDoors() {
    using enum Direction;
    MoveRoom(Front, 1, 0.5);
    MoveRoom(Front, 2, 1);
    for (int i = 0; i < 2; ++i) {
      MoveRoom(Front, 3, 2);
      co_await Seconds(timeSpendPerRoom);
    }
    Turn(roomTurnRight5GhostPrefab, Right, 3);
    co_await Seconds(3 * timeSpendPerRoom);
    MoveRoom(Right, 2, 0.5);
    Turn(roomTurnLeft3GhostPrefab, Left, 3);
    co_await Seconds(3 * timeSpendPerRoom);
    Turn(roomTurnRightNoGhostPrefab, Right, 2);
  }

  void MoveRoom(Direction side, float ahead, double opens) {
    Room room = Take(roomPrefab, Place(side, ahead), side);
    Sequence().Wait(opens).Call([room] { DoorsOf(room).Open23Doors(); }).Link(room);
    GlideAway(room, Place(side, kGone), ahead - kGone);
  }

  void Turn(const Template& original, Direction turn, float ahead) {
    Room corner = Take(original, Place(currentDirection, ahead), currentDirection);
    currentDirection = Turned(currentDirection, turn);
    TakeCorner(corner, ahead, currentDirection, [this, turn] {
      TurnLocal(&maze->transform, {0, -AngleOf(turn), 0}, turnMazeTime).Ease(OutCubic).Link(maze);
    });
  }

  Template roomPrefab, roomTurnRight5GhostPrefab, roomTurnLeft3GhostPrefab, roomTurnRightNoGhostPrefab;
  Direction currentDirection = Direction::Front;
};

const Known<UILogicJapaneseHouse> known("UILogicJapaneseHouse");

}  // namespace
}  // namespace game
