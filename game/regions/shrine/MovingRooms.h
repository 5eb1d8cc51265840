#pragma once
#include "engine/pools/Pools.h"
#include "engine/tweens/Tween.h"
#include "game/core/UILogicBase.h"
#include "game/regions/shrine/JapaneseDoorController.h"

namespace game {

// A corridor in which nobody walks: the eye stands in the middle of `maze`, and rooms come towards it and go past. All
// places are those of the maze, which swings round the eye when the corridor turns.
class MovingRooms : public UILogicBase {
 public:
  enum class Direction { none, Front, Right, Left, Back };

 protected:
  static constexpr float roomSize = 6.85f;
  static constexpr double timeSpendPerRoom = 1.2, turnMazeTime = 0.8;  // seconds
  using Room = engine::Ref<engine::Object>;

  // So many rooms ahead in a direction; below 0 they lie behind.
  static engine::Vec3 Place(Direction direction, float rooms);
  static engine::Vec3 Place(float rooms) { return Place(Direction::Front, rooms); }
  static constexpr float kGone = -2;  // there a room has left the picture for good
  // Where one looks after a turn to the right or to the left.
  static Direction Turned(Direction direction, Direction turn);
  static float AngleOf(Direction direction);

  Room Take(const engine::Template& room, engine::Vec3 at, Direction facing);
  // At an even speed, from where the room is. The second puts it back into its pool when it has come.
  engine::Tween Glide(const Room& room, engine::Vec3 to, double rooms);
  void GlideAway(const Room& room, engine::Vec3 to, double rooms);
  static JapaneseDoorController& DoorsOf(const Room& room) { return *room->Get<JapaneseDoorController>(); }
  // Leads a corner to the eye; half a second before it is there `swing` turns the maze.
  void TakeCorner(const Room& corner, float roomsAhead, Direction newDirection, std::function<void()> swing);

  Room maze;
  std::string pool;  // where the copies of this corridor's rooms wait
};

}  // namespace game
