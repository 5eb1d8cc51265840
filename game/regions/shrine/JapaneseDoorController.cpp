/*
 * Moves the pieces of a room by tweens and brings them back to where they belong. OnCreated notes
 * the local position of each piece, and building, breaking, closing and resetting reckon from
 * these homes instead of from where a piece happens to be. Building sets pieces aside and lets
 * them fly home; breaking sends them away after random waits. The tweens are linked to the object,
 * which lets ResetRoom put them away together before the room is used again.
 */
#include "game/regions/shrine/JapaneseDoorController.h"

#include "engine/core/Random.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<JapaneseDoorController> known("JapaneseDoorController");

constexpr double kSlides = 0.5;     // seconds
constexpr float kBehind = 0.01f;    // an open door lies so far behind the one that stays

void JapaneseDoorController::OnCreated() {
  for (auto& piece : Pieces()) home_[piece.Get()] = piece->transform.LocalPosition();
}

// The room in next is not among the pieces: it has no home here, and ResetRoom hides it while it
// shows the rest.
std::vector<JapaneseDoorController::Part> JapaneseDoorController::Pieces() const {
  std::vector<Part> all = doors;
  all.insert(all.end(), sideDoors.begin(), sideDoors.end());
  for (auto& piece : {allDoors, front, top1, top2, lamp, floor1, floor2, rightWall, leftWall})
    if (piece) all.push_back(piece);
  return all;
}

// at() throws for a piece that OnCreated did not note, an empty one included, so callers must
// check an optional piece before asking.
Vec3 JapaneseDoorController::HomeOf(const Part& piece) const { return home_.at(piece.Get()); }

// ---------------------------------------------------------------- doors

void JapaneseDoorController::Slide(const std::vector<Part>& row, size_t inner, size_t outer) {
  // The goal is taken from where the outer door stands now, a little deeper, so that the two do
  // not share one plane: an outer door at x 3, z 0 draws the inner one to x 3, z 0.01.
  Vec3 behind = row[outer]->transform.LocalPosition() + Vec3{0, 0, kBehind};
  MoveLocal(&row[inner]->transform, behind, kSlides).Ease(OutCubic).Link(object);
}

void JapaneseDoorController::Open23Doors() {
  constexpr double kHeard = 0.2;
  if (doors.empty()) return;
  Slide(doors, 1, 0);
  Slide(doors, 2, 3);
  if (!isSilent) After(kHeard, [] { Play("slidingDoor"); }).Real().Link(object);
}

// Goes to the homes, so it works from any place the doors have reached. The sound waits as long as
// the doors do, and isSilent has no say here.
void JapaneseDoorController::Close23Door(double delay) {
  if (doors.empty()) return;
  for (auto& door : {doors[1], doors[2]})
    MoveLocal(&door->transform, HomeOf(door), kSlides).Ease(OutCubic).Delay(delay).Link(object);
  After(delay, [] { Play("slidingDoor"); }).Real().Link(object);
}

void JapaneseDoorController::Set23DoorOpen() {
  if (doors.empty()) return;
  doors[1]->transform.SetLocalPosition(doors[0]->transform.LocalPosition());
  doors[2]->transform.SetLocalPosition(doors[3]->transform.LocalPosition());
}

void JapaneseDoorController::Open67Doors() {
  if (next) next->SetActive(true);
  if (sideDoors.empty()) return;
  Slide(sideDoors, 1, 0);
  Slide(sideDoors, 2, 3);
}

void JapaneseDoorController::Remove23Doors() {
  for (size_t i = 1; i < 3 && i < doors.size(); ++i) doors[i]->SetActive(false);
}

void JapaneseDoorController::RemoveAllDoors() {
  for (auto& door : doors) door->SetActive(false);
}

void JapaneseDoorController::RemoveFront() {
  for (auto& piece : {allDoors, front})
    if (piece) piece->SetActive(false);
}

// ---------------------------------------------------------------- built and taken down

void JapaneseDoorController::PutBeside(const Part& piece, Vec3 by) {
  piece->transform.SetLocalPosition(HomeOf(piece) + by);
}

void JapaneseDoorController::ComeHome(const Part& piece, double delay) {
  MoveLocal(&piece->transform, HomeOf(piece), 1).Ease(OutCubic).Delay(delay).Link(object);
}

void JapaneseDoorController::FlyIn(bool hasFront, bool isDoorOpen) {
  constexpr float kAway = 5;
  constexpr double kDoorsWait = 1.5;
  if (!top1) return;
  // Both walls come from above, or both from below.
  int high = Random::Int(-10, 10);
  // Keeps the walls at least 10 away: a draw of -4 gives -14, a draw of 4 gives 14.
  float height = high < 0 ? high - 10.f : high + 10.f;
  PutBeside(leftWall, {float(Random::Int(-5, -10)), height, 0});
  PutBeside(rightWall, {float(Random::Int(5, 10)), height, 0});
  for (auto& piece : {top1, top2, lamp}) PutBeside(piece, {0, kAway, 0});
  for (auto& piece : {floor1, floor2}) PutBeside(piece, {0, -kAway, 0});
  if (hasFront) {
    for (auto& piece : {front, allDoors}) PutBeside(piece, {0, kAway, 0});
    double wait = Random::Float(0, 1), doorsCome = isDoorOpen ? wait : wait + kDoorsWait;
    ComeHome(front, wait);
    ComeHome(allDoors, doorsCome);
    auto slide = [this, isDoorOpen] {
      if (isDoorOpen) Open23Doors();
      else Close23Door(0);
    };
    // ComeHome takes one second, so the doors slide when allDoors has landed. With a wait of 0.4
    // and closed doors, allDoors sets off at 1.9 and the slide begins at 2.9.
    Sequence().Wait(doorsCome + 1).Call(slide).Link(object);
  }
  double lidWaits = Random::Float(1, 2);
  for (auto& piece : {top1, lamp}) ComeHome(piece, lidWaits);
  ComeHome(top2, Random::Float(1, 2));
  for (auto& piece : {floor1, floor2}) ComeHome(piece, Random::Float(0, 1));
  for (auto& piece : {rightWall, leftWall}) ComeHome(piece, Random::Float(2, 3));
}

void JapaneseDoorController::BuildRoom(bool isDoorOpen) { FlyIn(true, isDoorOpen); }

void JapaneseDoorController::BuildRoomRemovedDoor() {
  RemoveFront();
  FlyIn(false, false);
}

void JapaneseDoorController::Leave(const Part& piece, Vec3 by, double delay) {
  if (piece) MoveLocal(&piece->transform, HomeOf(piece) + by, 1).Ease(InCubic).Delay(delay).Link(object);
}

void JapaneseDoorController::BreakRoom() {
  constexpr float kDeep = 20, kHigh = 15;
  // The boards fall to one place of the world, however the room moves on.
  for (auto& piece : {floor1, floor2}) {
    double wait = Random::Float(3, 4);
    if (piece) Move(&piece->transform, HomeOf(piece) - Vec3{0, kDeep, 0}, 2).Ease(InCubic).Delay(wait).Link(object);
  }
  double frontWaits = Random::Float(3, 4);
  float up = float(Random::Int(5, 15));
  double lidWaits = Random::Float(2.5f, 3.5f);
  for (auto& piece : {top1, lamp}) Leave(piece, {0, up, 0}, lidWaits);
  Leave(top2, {0, up, 0}, Random::Float(2.5f, 3.5f));
  Leave(rightWall, {float(Random::Int(25, 35)), 0, 0}, Random::Float(2, 3));
  Leave(leftWall, {-float(Random::Int(25, 35)), 0, 0}, Random::Float(2, 3));
  for (auto& piece : {front, allDoors}) Leave(piece, {0, kHigh, 0}, frontWaits);
}

void JapaneseDoorController::BreakRoomOpenDoor() {
  // No piece leaves before two seconds have passed, and the doors need half a second, so they
  // stand open before the room comes apart.
  Open23Doors();
  BreakRoom();
}

void JapaneseDoorController::BreakRoomClose23Door(double delay) {
  Close23Door(delay);
  BreakRoom();
}

void JapaneseDoorController::BreakRoomRemoveDoor() {
  RemoveFront();
  BreakRoom();
}

void JapaneseDoorController::FloorOnly() {
  constexpr float kBelow = 5;
  RemoveFront();
  for (auto& piece : {top1, top2, lamp, rightWall, leftWall})
    if (piece) piece->SetActive(false);
  // An empty piece has no home to ask for, so a room without boards ends here.
  if (!floor1) return;
  for (auto& piece : {floor1, floor2}) PutBeside(piece, {0, -kBelow, 0});
  ComeHome(floor1, Random::Float(0.7f, 1.2f));
  ComeHome(floor2, Random::Float(0, 0.5f));
}

void JapaneseDoorController::ResetRoom() {
  // The tweens go first; one still running would pull its piece away from home again after the
  // loop.
  PutTweensAway(*object);
  for (auto& piece : Pieces()) {
    piece->SetActive(true);
    piece->transform.SetLocalPosition(HomeOf(piece));
  }
  if (next) next->SetActive(false);
}

}  // namespace game
