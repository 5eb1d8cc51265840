#pragma once
#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "engine/data/Several.h"
#include "game/core/FSMState.h"
#include "game/core/TalkTitle.h"
#include "game/screen/UILogicMovement.h"

namespace game {

class Visit;

// Where an arrow or a part of the picture leads, or what is said or done instead. In data `left = "Island1_2"`, one way
// with more about it, or a list of them: then the first that is open is taken. A part has no arrow that could be hidden:
// it does nothing instead.
struct PlaceWay {
  // The days and nights on which there is this way, such as "D1 N3". None: always.
  std::string on;
  // A condition as in conversations: the arrow is hidden while it doesn't hold. It is read on entering and after each
  // talk and fight.
  std::string arrow;
  // The name of a function that talks call, such as "SetMovement": the arrow is hidden until one does, and again after
  // SetMovement(false).
  std::string after;
  // The opposite of `after`: the arrow is hidden once a talk has called this function. Another way of the place must
  // have the same function as its `after`.
  std::string before;
  // A condition as in conversations, read when somebody presses the arrow, which is there in any case: if it doesn't
  // hold, the next way of the list is tried.
  std::string when;

  FSMState to = FSMState::None;
  TalkTitle talk;
  engine::Vec2 at;         // where its arrow stands, in pixels of the drawing; nothing: where it always does
  std::string step, door;  // the sounds of leaving; the door closes a moment later
  float walk = 0;          // seconds on foot, before the scene changes
  float wait = 0;          // seconds in which one sees what `run` does, such as a basket that rises
  std::string run;         // orders to whoever goes
  bool isIdle = false;     // the part only moves and sounds when it is touched, and gets no circle of chalk
  template <class V> static void Describe(V& v) {
    FIELDS(on, arrow, after, before, when, to, talk, at, step, door, walk, wait, run, isIdle);
  }
};

// The ways on from a place: its arrows, and what happens where somebody touches a part of it.
class PlaceWays : public engine::Referable {
 public:
  using Direction = UILogicMovement::Direction;
  std::map<Direction, engine::Several<PlaceWay>> arrows;
  std::map<std::string, engine::Several<PlaceWay>> touches;  // by the name of the part

  explicit PlaceWays(Visit& place) : place_(place) {}

  // On entering: shows the arrows, and gives talks the functions for which ways wait.
  void Enter();
  // After each talk and fight: an arrow may have come or gone. Those that a class offers instead stay.
  void GoOn();

  void Touch(const std::string& part);
  // What touching it would do now; null when it has no way, or none is open.
  const PlaceWay* Behind(const std::string& part) const;
  bool IsShut(const std::string& part) const { return touches.contains(part) && !Behind(part); }

  // With the arrow, or the part, to which it belongs.
  std::vector<std::pair<std::string, const PlaceWay*>> All() const;

  template <class V> static void Describe(V& v) { FIELDS(arrows, touches); }

 private:
  using Ways = engine::Several<PlaceWay>;
  bool IsThere(const PlaceWay& way) const;
  const PlaceWay* FirstOpen(const Ways& ways) const;
  void OfferArrows();
  void PlaceArrow(Direction direction) const;
  template <UILogicMovement::Direction direction> void Press() { Press(direction); }
  void Press(Direction direction);
  bool SetOut(const PlaceWay& way);
  void Walk(const PlaceWay& way);
  void Leave(const PlaceWay& way);

  Visit& place_;
  std::set<std::string> called_;               // functions for which ways wait
  std::optional<std::set<Direction>> offered_;  // the arrows that were there last
};

// How data calls them.
std::span<const engine::EnumName> Names(UILogicMovement::Direction);

}  // namespace game

template <> struct engine::Convert<game::PlaceWay> {
  static void Read(const Data& data, game::PlaceWay& value, Reading& reading);
  static Data Write(const game::PlaceWay& value) { return TypeOf<game::PlaceWay>().Write(&value); }
};
