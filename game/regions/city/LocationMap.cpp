/*
 * Moves a feather over a map by click or key and switches the scene once a question is answered
 * with yes. Clicks and Enter meet in PickOut, which refuses with a talk or goes on through MoveTo
 * and Fly to Ask; Turn and Climb only move the feather. All of them share target_, the place the
 * feather is bound for, and from_, where the player came from and where a no sends it back.
 * TownMap, the state of the two town scenes, offers a way back if the map has a place for it.
 */
#include "game/regions/city/LocationMap.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/core/Words.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/screen/Exits.h"

using namespace engine;

namespace game {
namespace {

const Known<LocationMap> known("LocationMap");

constexpr double kFlight = 1, kFlightHome = 0.3;

// A text with something in the place of each X.
std::string Fill(const std::string& key, const std::string& value) {
  std::string text = Localize(key);
  // The search goes on behind the inserted value, so an X within the value isn't replaced again.
  // With \"Day X\" and \"12\" the X is found at 4 and the search resumes at 6.
  for (size_t at = 0; (at = text.find('X', at)) != text.npos; at += value.size()) text.replace(at, 1, value);
  return text;
}

// The town's maps: one can turn back to the place from which one came.
class TownMap : public State {
 public:
  void Awake() override {
    before_ = FSM::Instance().preStateEnum;
    if (UIProxy::Call(&LocationMap::LeadsTo, before_)) OfferExits(this, {.backward = &TownMap::MoveBackward});
  }

 private:
  void MoveBackward() { FSM::Instance().Switch(before_); }
  FSMState before_ = FSMState::None;
};

const KnownState<TownMap> morning(FSMState::CityMorning);
const KnownState<TownMap> night(FSMState::CityNight);

}  // namespace

void LocationMap::AwakeInit() {
  from_ = FSM::Instance().preStateEnum;
  // A place without an entry in the config comes back as a default position with state None, and
  // then home takes its part for all that follows.
  if (FeatherPos(from_).state == FSMState::None) from_ = home;
  target_ = from_;
  auto [x, y, size, state, isNamedLeft] = FeatherPos(from_);
  HangName(isNamedLeft);
  feather->transform.SetPosition({x, y, 0});
  feather->transform.SetLocalScale({size, size, size});
  KeyboardScreens::Add(this, &LocationMap::IsUp, &LocationMap::OnKey);
  Subscribe<LanguageChange>(this, &LocationMap::OnLanguage);
}

void LocationMap::OnStart() { UpdateText(); }

// A map without places would be a prison: the one he came from is always there.
void LocationMap::OnFrame() {
  // Looks once, after the scene's transition is over; icons that are hidden later are not checked
  // again.
  if (isSettled_ || FSM::Instance().isSceneTransited) return;
  isSettled_ = true;
  if (!Available().empty()) return;
  Log::Error("The map has no place left; the way back is open");
  // If from_ has no zone of its own, the first zone is shown instead.
  const Zone* back = Find(from_);
  (back ? back : &zones.front())->icon->SetActive(true);
}

void LocationMap::UpdateText() { day->text = Fill(dayKey, std::to_string(Use<StoryStore>().Int("Day"))); }

const LocationMap::Zone* LocationMap::Find(FSMState place) const {
  auto zone = std::find_if(zones.begin(), zones.end(), [place](auto& zone) { return zone.to == place; });
  // The pointer leads into zones itself, so it holds only as long as that vector isn't changed.
  return zone == zones.end() ? nullptr : &*zone;
}

bool LocationMap::LeadsTo(FSMState place) const { return Find(place); }

std::vector<const LocationMap::Zone*> LocationMap::Available() const {
  std::vector<const Zone*> available;
  // Keeps the order of zones, on which the indices of Turn, Climb and Start rest.
  for (auto& zone : zones)
    if (zone.icon->IsActive()) available.push_back(&zone);
  return available;
}

MapConfig::Position LocationMap::FeatherPos(FSMState place) const {
  const MapConfig& map = isCastle ? static_cast<const MapConfig&>(Config<CastleMapConfig>()) : Config<CityMapConfig>();
  auto& all = map.mapPosAndSize;
  // Searches from the end: of two entries for the same state the later one counts.
  auto found = std::find_if(all.rbegin(), all.rend(), [place](auto& position) { return position.state == place; });
  return found == all.rend() ? MapConfig::Position() : *found;
}

bool LocationMap::IsFree() const {
  auto& player = PlayerData::Instance();
  return !player.isOnConversation && !player.isMenuOn && !FSM::Instance().isSceneTransited;
}

bool LocationMap::OnKey(Key key) {
  // While the question is open it takes all keys, even those without a meaning here, so that none
  // of them reaches the map below.
  if (question->IsOpen()) {
    if (key == Key::Left || key == Key::TabLeft) PressLeftButton();
    if (key == Key::Right || key == Key::TabRight) PressRightButton();
    if (key == Key::Enter) Enter();
    if (key == Key::Exit) No();
    return true;
  }
  if (!IsFree()) return false;
  if (key == Key::Left || key == Key::TabLeft) PressLeftButton();
  else if (key == Key::Right || key == Key::TabRight) PressRightButton();
  else if (key == Key::Up) Climb({0, 1});
  else if (key == Key::Down) Climb({0, -1});
  else if (key == Key::Enter) Enter();
  else return false;
  return true;
}

int LocationMap::Start(const std::vector<const Zone*>& places) const {
  auto start = std::find(places.begin(), places.end(), Find(from_));
  // If the place he came from is hidden or has no zone, the steps are counted from the first
  // available one.
  return start == places.end() ? 0 : int(start - places.begin());
}

// At home down is the way back; elsewhere it leads the feather on.
void LocationMap::SetTarget(FSMState place) {
  target_ = place;
  UIProxy::Call(&UILogicMovement::SetHearsKeys, UILogicMovement::Backward, target_ == from_);
}

void LocationMap::Turn(int by) {
  // During the question left and right pick an answer, and steps_ stays as it is.
  if (question->IsOpen()) return question->Choose(by < 0);
  auto places = Available();
  if (places.empty()) return;
  steps_ += by;
  // The remainder keeps the sign of a negative number in C++, hence the correction below. With 4
  // places, start 1 and steps_ -3, the index is -2 and becomes 2.
  int count = int(places.size()), index = (Start(places) + steps_) % count;
  SetTarget(places[size_t(index < 0 ? index + count : index)]->to);
  Fly(target_, kFlight, false);
}

// To the nearest place above or below, unless an arrow leads that way.
void LocationMap::Climb(Vec2 way) {
  auto arrow = way.y > 0 ? UILogicMovement::Forward : UILogicMovement::Backward;
  auto places = Available();
  // SetTarget lets the arrow back hear keys just when the feather is bound for from_; where an
  // arrow hears the key, the feather leaves it alone.
  if (places.empty() || UIProxy::Call(&UILogicMovement::HearsKey, arrow)) return;
  auto far = [&](const Zone* place) {
    auto from = FeatherPos(target_), to = FeatherPos(place->to);
    return FarOff({from.x, from.y}, {to.x, to.y}, way);
  };
  auto next = std::min_element(places.begin(), places.end(), [&](auto a, auto b) { return far(a) < far(b); });
  if (far(*next) >= kNowhere) return;
  // Steps are set so that Turn lands on this very place: with next at 3 and the start at 1 they
  // become 2. Turn(0) then flies there, and later presses go on from it.
  steps_ = int(next - places.begin()) - Start(places);
  Turn(0);
}

void LocationMap::Enter() {
  if (question->IsOpen()) return question->Enter();
  auto places = Available();
  if (places.empty()) return;
  const Zone* zone = Find(target_);
  // The target may have been hidden or have no zone; then the first available place is picked.
  PickOut((zone && zone->icon->IsActive() ? zone : places.front())->to, true);
}

void LocationMap::PickOut(FSMState place, bool withKey) {
  const Zone* zone = Find(place);
  if (!zone || question->IsOpen() || !IsFree()) return;
  isPickedWithKey_ = withKey;
  Play("clickItem");
  Punch(Shakeable::Size(&zone->icon->transform), {0.1f, 0.1f, 0.1f}, 0.7, 7);
  Ref<Visit> visit = First<Visit>();
  // The first refusal that fits wins. It ends the matter before MoveTo, so target_ and the feather
  // stay where they are.
  for (auto& refusal : refusals)
    if (HasWord(refusal.places, zone->icon->Name()) && visit->Holds(refusal.on, refusal.when))
      return Dialogue::Start(refusal.talk);
  MoveTo(place);
}

// Whoever asks again while the feather is on its way doesn't want to wait.
void LocationMap::MoveTo(FSMState place) {
  // Has to be read before SetTarget overwrites target_. Turn sets the target too, so Enter after
  // an arrow key asks without a flight.
  bool isAsked = target_ == place;
  SetTarget(place);
  Fly(place, isAsked ? 0 : kFlight, true);
}

void LocationMap::HangName(bool isLeft) {
  Ref<Object> name = feather->Child("NameTag");
  if (!name) return;
  Vec3 position = name->transform.LocalPosition();
  // Taking the absolute value first makes repeated calls harmless to the side: 2 and -2 both
  // become -2 for left.
  position.x = isLeft ? -std::abs(position.x) : std::abs(position.x);
  name->transform.SetLocalPosition(position);
}

void LocationMap::Fly(FSMState place, double time, bool asks) {
  auto [x, y, size, state, isNamedLeft] = FeatherPos(place);
  HangName(isNamedLeft);
  // A new flight replaces the old one, whose question would otherwise come for a place no longer
  // wanted.
  flight_.Kill();
  flight_ = Sequence().Append(Move(&feather->transform, {x, y, 0}, time).Ease(OutCubic));
  flight_.Join(Scale(&feather->transform, size, time).Ease(OutCubic)).Link(feather);
  // Its name is hidden during the flight: it would cross the names of the places.
  if (Ref<Object> name = feather->Child("NameTag")) {
    name->SetActive(false);
    flight_.Call([name] { name->SetActive(true); });
  }
  if (asks) flight_.Call([this] { Ask(); });
}

// Two fingers can touch a place and the arrow back in the same instant: who has left isn't asked any more.
void LocationMap::Ask() {
  if (FSM::Instance().isSceneTransited) return;
  const Zone* zone = Find(target_);
  // This makes IsFree false while he is asked; Yes and No both have to take it back.
  PlayerData::Instance().isMenuOn.Set(Screen::place, true);
  question->Ask(Fill("GoTo", Localize(zone->name)), [this] { Yes(); }, [this] { No(); });
  question->Choose(isPickedWithKey_);  // who came by keys goes on with the next press
}

void LocationMap::Yes() {
  PlayerData::Instance().isMenuOn.Set(Screen::place, false);
  FSM::Instance().Switch(target_);
}

void LocationMap::No() {
  PlayerData::Instance().isMenuOn.Set(Screen::place, false);
  question->Close();
  SetTarget(from_);
  Fly(from_, kFlightHome, false);
}

}  // namespace game
