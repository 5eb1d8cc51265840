/*
 * Decides which ways lead on from a place and carries out the one that is taken. Enter and GoOn
 * work out which arrows are there and offer them; talks change that by calling functions, whose
 * names are kept in called_. A pressed arrow or a touched part picks its first open way, SetOut
 * begins the talk, the orders or the walk, and Leave changes the scene if SetOut asks for it. A
 * walk changes the scene by itself at its end.
 */
#include "game/places/PlaceWays.h"

#include <algorithm>

#include "engine/objects/References.h"
#include "game/characters/DialogueUI.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/places/Visit.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {

constexpr double kDoorCloses = 0.3;  // seconds after the step

std::span<const EnumName> Names(UILogicMovement::Direction) {
  using enum UILogicMovement::Direction;
  static constexpr EnumName kNames[] = {
      {"forward", Forward}, {"left", Left}, {"right", Right}, {"backward", Backward}};
  // The array is static because the span only points to it.
  return kNames;
}

void PlaceWays::Enter() {
  OfferArrows();
  // The functions keep pointers to the ways, so the lists in `arrows` and `touches` must stay as
  // they are from here on.
  for (auto& [place, way] : All())
    if (!way->after.empty()) place_.Offer(way->after, [this, way](Data isOpen) {
      // A call without an argument counts as true. Several ways may share one name, since the set
      // holds the name and not the way.
      if (isOpen.Bool(true)) called_.insert(way->after);
      else called_.erase(way->after);
      OfferArrows();
    });
}

void PlaceWays::GoOn() {
  if (UIProxy::Call(&UILogicMovement::IsOfferedBy, this)) OfferArrows();
}

std::vector<std::pair<std::string, const PlaceWay*>> PlaceWays::All() const {
  std::vector<std::pair<std::string, const PlaceWay*>> all;
  for (auto& [arrow, ways] : arrows)
    for (auto& way : ways.all) all.push_back({NameOf(arrow), &way});
  for (auto& [part, ways] : touches)
    for (auto& way : ways.all) all.push_back({part, &way});
  return all;
}

bool PlaceWays::IsThere(const PlaceWay& way) const {
  // An empty `before` needs no test of its own: only names that aren't empty get into called_, so
  // it is never found there.
  bool isItsTime = (way.after.empty() || called_.count(way.after)) && !called_.count(way.before);
  return isItsTime && place_.Holds(way.on, way.arrow);
}

const PlaceWay* PlaceWays::FirstOpen(const Ways& ways) const {
  // The day was checked in IsThere, so only the condition is left to ask. The order of the list
  // decides between several open ways.
  auto isOpen = [this](auto& way) { return IsThere(way) && place_.Holds("", way.when); };
  auto found = std::find_if(ways.all.begin(), ways.all.end(), isOpen);
  return found == ways.all.end() ? nullptr : &*found;
}

const PlaceWay* PlaceWays::Behind(const std::string& part) const {
  auto ways = touches.find(part);
  return ways == touches.end() ? nullptr : FirstOpen(ways->second);
}

void PlaceWays::OfferArrows() {
  std::set<Direction> there;
  for (auto& [direction, ways] : arrows)
    if (std::any_of(ways.all.begin(), ways.all.end(), [this](auto& way) { return IsThere(way); }))
      there.insert(direction);
  // Nothing is offered again while the same arrows are there. On the first call offered_ has no
  // value, which differs even from an empty set, so a place without arrows still passes on its
  // four nulls.
  if (std::exchange(offered_, there) == there) return;
  using enum UILogicMovement::Direction;
  OfferExits(this, {.forward = there.contains(Forward) ? &PlaceWays::Press<Forward> : nullptr,
                    .left = there.contains(Left) ? &PlaceWays::Press<Left> : nullptr,
                    .right = there.contains(Right) ? &PlaceWays::Press<Right> : nullptr,
                    .backward = there.contains(Backward) ? &PlaceWays::Press<Backward> : nullptr});
  for (Direction direction : there) PlaceArrow(direction);
}

void PlaceWays::PlaceArrow(Direction direction) const {
  for (auto& way : arrows.at(direction).all) {
    // A way that isn't there, or has no position of its own, leaves the choice to the next one. If
    // none is left, the arrow isn't moved.
    if (!IsThere(way) || Same(way.at, Vec2())) continue;
    constexpr Vec2 kMiddle{640, 360};
    constexpr float kCanvas = 1.5f;  // pixels of a canvas in one of a drawing
    Vec2 from = way.at - kMiddle;
    // A drawing counts from its upper left corner and downwards, the canvas from its middle and
    // upwards. A way at 840, 260 is 200, -100 from the middle, which becomes 300, 150.
    return UIProxy::Call(&UILogicMovement::Place, direction, Vec2{from.x, -from.y} * kCanvas);
  }
}

// The eye goes first, along the arrow.
static void LookAhead(PlaceWays::Direction direction) {
  using enum UILogicMovement::Direction;
  if (direction == Forward) UIProxy::Call(&UILogicCamera::ZoomIn);
  if (direction == Left) UIProxy::Call(&UILogicCamera::ZoomLeft);
  if (direction == Right) UIProxy::Call(&UILogicCamera::ZoomRight);
}

void PlaceWays::Press(Direction direction) {
  // A direction without an entry gets an empty list here, in which FirstOpen finds nothing.
  const PlaceWay* way = FirstOpen(arrows[direction]);
  // The camera looks ahead only if Leave follows; a talk, a walk or a way that leads nowhere ends
  // here.
  if (!way || !SetOut(*way)) return;
  LookAhead(direction);
  Leave(*way);
}

void PlaceWays::Touch(const std::string& part) {
  const PlaceWay* way = Behind(part);
  // Before SetOut, which may start the talk whose strip must not cover the thing.
  if (Object* thing = way ? Resolve(part) : nullptr) CallIfThere(&DialogueUI::Spare, *thing);
  if (!way || !SetOut(*way)) return;
  bool isWatched = way->wait > 0;  // what rises or falls there is seen from where he stands
  if (Object* door = isWatched ? nullptr : Resolve(part))
    UIProxy::Call(&UILogicCamera::ZoomTowards, door->transform.Position());
  Leave(*way);
}

// Begins the talk of a way, or gives its orders and plays its sounds. Returns whether `Leave` has to change the scene:
// for somebody on foot `Walk` does it.
bool PlaceWays::SetOut(const PlaceWay& way) {
  // A talk goes before all else: the orders, sounds and destination of the same way are not used.
  if (!way.talk.empty()) {
    Dialogue::Start(way.talk);
    return false;
  }
  Perform(way.run, place_.object);
  if (way.walk > 0) {
    Walk(way);
    return false;
  }
  Play(way.step);
  Play(way.door, kDoorCloses);
  // Without a destination the way has done its work with orders and sounds, and the scene stays.
  return way.to != FSMState::None;
}

void PlaceWays::Leave(const PlaceWay& way) {
  if (way.wait <= 0) return FSM::Instance().Switch(way.to);
  place_.Later(way.wait, [&way] { FSM::Instance().Switch(way.to); });
}

// Nobody turns round on the way: the player is busy until the next scene is there.
void PlaceWays::Walk(const PlaceWay& way) {
  PlayerData::Instance().isOnBusy = true;
  UIProxy::Call(&UILogicCamera::Walk, way.walk);
  Sequence steps;
  // Steps sound from 0 on and strictly before the end. If kStep were 0.5, a walk of 1.2 seconds
  // would have them at 0, 0.5 and 1, and the scene would change at 1.2.
  for (double at = 0; at < way.walk; at += UILogicCamera::kStep)
    steps.CallAt(at, [&way] { Play(way.step); });
  steps.CallAt(way.walk, [&way] { FSM::Instance().Switch(way.to); }).Link(place_.object);
}

}  // namespace game

void engine::Convert<game::PlaceWay>::Read(const Data& data, game::PlaceWay& value, Reading& reading) {
  // Anything but a table is taken as the destination, and the other fields keep their defaults.
  if (data.IsTable()) TypeOf<game::PlaceWay>().Read(data, &value, reading);
  else ReadValue(data, value.to, reading);
}
