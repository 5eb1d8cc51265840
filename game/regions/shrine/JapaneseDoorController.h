#pragma once
#include <unordered_map>
#include <vector>

#include "engine/objects/References.h"

namespace game {

// One paper room of the house, in pieces: it slides its doors, puts itself together out of what flies in, and comes
// apart. It stands on every room that moves.
class JapaneseDoorController : public engine::Component {
 public:
  bool isSilent = false;  // its doors open without a sound

  // The two doors in the middle slide behind the outer ones, and back.
  void Open23Doors();
  void Close23Door(double delay);
  void Set23DoorOpen();  // at once, without a sound
  // The doors at the side of a corner. The room behind them is shown only now.
  void Open67Doors();
  void Remove23Doors();
  void RemoveAllDoors();
  void RemoveFront();

  void BuildRoom(bool isDoorOpen);
  void BuildRoomRemovedDoor();
  void BreakRoom();
  void BreakRoomOpenDoor();
  void BreakRoomClose23Door(double delay);
  void BreakRoomRemoveDoor();
  // Only the boards stay, and come up from below.
  void FloorOnly();
  // Whole again, before it waits in its pool; nothing that was begun goes on.
  void ResetRoom();

  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    FIELDS(isSilent, doors, sideDoors, next, allDoors, front, top1, top2, lamp, floor1, floor2, rightWall, leftWall);
    OPERATIONS(Open23Doors, Close23Door);
  }

 private:
  using Part = engine::Ref<engine::Object>;
  std::vector<Part> Pieces() const;
  engine::Vec3 HomeOf(const Part& piece) const;
  void Slide(const std::vector<Part>& row, size_t inner, size_t outer);
  void PutBeside(const Part& piece, engine::Vec3 by);
  void ComeHome(const Part& piece, double delay);
  void Leave(const Part& piece, engine::Vec3 by, double delay);
  void FlyIn(bool hasFront, bool isDoorOpen);

  std::vector<Part> doors, sideDoors;  // four in a row, from the left
  Part next;                           // the room behind the doors at the side
  Part allDoors, front, top1, top2, lamp, floor1, floor2, rightWall, leftWall;
  std::unordered_map<const engine::Object*, engine::Vec3> home_;
};

}  // namespace game
