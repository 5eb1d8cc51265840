/*
 * Carries rooms past a fixed eye. Take gets a copy from the pool and stands it in the maze, Glide
 * brings it on, and GlideAway resets it and returns it to the pool. TakeCorner joins these for a
 * turn: the corner arrives, opens its doors and leaves along the new direction.
 */
#include "game/regions/shrine/MovingRooms.h"

#include "engine/tweens/Sequence.h"

using namespace engine;

namespace game {

Vec3 MovingRooms::Place(Direction direction, float rooms) {
  if (direction == Direction::Right) return {rooms * roomSize, 0, 0};
  if (direction == Direction::Left) return {-rooms * roomSize, 0, 0};
  return {0, 0, rooms * roomSize};
}

MovingRooms::Direction MovingRooms::Turned(Direction direction, Direction turn) {
  using enum Direction;
  if (direction == Front) return turn;
  if (direction == Right || direction == Left) return direction == turn ? Back : Front;
  return Front;
}

float MovingRooms::AngleOf(Direction direction) {
  return direction == Direction::Right ? 90 : direction == Direction::Left ? -90 : 0;
}

MovingRooms::Room MovingRooms::Take(const Template& original, Vec3 at, Direction facing) {
  constexpr Vec3 kOutOfSight{0, -100, 0};
  Room room = Spawn(pool, original, kOutOfSight, {}, maze);
  room->transform.SetLocalPosition(at);
  room->transform.SetLocalRotation(Quat::FromEuler({0, AngleOf(facing), 0}));
  return room;
}

Tween MovingRooms::Glide(const Room& room, Vec3 to, double rooms) {
  // Older tweens go first, so that two don't pull at one room. The speed is even only if `rooms`
  // fits the distance: 2 rooms are 13.7 units in 2.4 seconds.
  KillTweensOf(&room->transform);
  return MoveLocal(&room->transform, to, rooms * timeSpendPerRoom).Ease(Linear).Link(room);
}

void MovingRooms::GlideAway(const Room& room, Vec3 to, double rooms) {
  Glide(room, to, rooms).OnEnd([room] {
    DoorsOf(room).ResetRoom();
    Despawn(room);
  });
}

void MovingRooms::TakeCorner(const Room& corner, float roomsAhead, Direction newDirection,
                             std::function<void()> swing) {
  constexpr double kBefore = 0.5;
  Glide(corner, {}, roomsAhead).OnEnd([this, corner, newDirection] {
    DoorsOf(corner).Open67Doors();
    GlideAway(corner, Place(newDirection, kGone), -kGone);
  });
  // One room ahead gives a wait of 1.2 - 0.5 = 0.7 seconds.
  Sequence().Wait(roomsAhead * timeSpendPerRoom - kBefore).Call(std::move(swing)).Link(object);
}

}  // namespace game
