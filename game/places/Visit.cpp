#include "game/places/Visit.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/core/Words.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/input/Pointers.h"
#include "engine/objects/References.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/LookTweens.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<Visit> known("Visit");

constexpr double kDoorCloses = 0.3;  // seconds after the step

// Parts called `day3`, `night3` or `moon3` are there on that day or night only.
void FollowCalendar(bool isMorning, int today) {
  for (Object* part : std::vector<Object*>(Use<World>().Roots()))
    for (int day = 1; day <= 6; ++day) {
      std::string number = std::to_string(day);
      if (part->Name() == "day" + number) part->SetActive(isMorning && day == today);
      if (part->Name() == "night" + number || part->Name() == "moon" + number)
        part->SetActive(!isMorning && day == today);
    }
}

// What a talk asks of a function: whether, and which of a list. SetCard(true, 2), SetPhase(2), SetCard(false) or even
// SetBlood(true, 0, true).
struct Asked {
  bool isOn = true;
  double which = 0;
  Asked(const Data& first, const Data& second, const Data& third) {
    for (auto* one : {&third, &second, &first}) isOn = one->Bool(isOn), which = one->Number(which);
  }
  template <class T> T* In(std::vector<T>& all) const {
    if (all.size() == 1) return &all[0];
    if (which >= 0 && which < double(all.size())) return &all[size_t(which)];
    Log::Warning(Scenes::Current(), ".scene.lua: there is no number ", which, " in a list of ", all.size());
    return nullptr;
  }
};

// All others of the list are hidden.
using Show = void (*)(const std::string& parts, bool isShown);
std::string ShowAsked(Several<std::string>& parts, const Asked& asked, Show show) {
  auto* wanted = asked.In(parts.all);
  for (auto& other : parts.all)
    if (&other != wanted) ShowParts(other, false);
  if (wanted) show(*wanted, asked.isOn);
  return wanted && asked.isOn ? *wanted : "";
}

// Those of the parts that nobody has put away. A close-up may lie on another one.
std::string StillShown(const std::string& parts) {
  std::string shown;
  for (auto& name : Words(parts))
    if (Object* part = Resolve(name); part && part->IsActive()) shown += name + " ";
  return shown;
}

}  // namespace

bool Visit::Holds(const std::string& on, const std::string& when) const {
  std::string today = (isMorning_ ? "D" : "N") + std::to_string(day_);
  if (!on.empty() && !HasWord(on, today)) return false;
  return Use<Dialogue>().Lua().Holds(when, Scenes::Current() + ".scene.lua");
}

void Visit::LoadOthers() {
  isMorning_ = Use<StoryStore>().Bool("IsMorning");
  day_ = Use<StoryStore>().Int("Day");
  auto& loader = LoadPrefabManager::Instance();
  for (auto& [on, who] : cast)
    if (Holds(on, "")) loader.LoadNPC(who);
  for (auto& rule : rules)
    if (!rule.load.empty() && Holds(rule.on, rule.when)) loader.LoadNPC(rule.load);
  for (auto& fight : fights) {
    if (!Holds(fight.on, fight.when)) continue;
    if (fight.spawner != MinionSpawnerType::None) loader.LoadSpawner(fight.spawner);
    if (fight.boss != BossType::none) loader.LoadBoss(fight.boss);
  }
}

void Visit::Enter() {
  PlayerData::Instance().SetBattle(false);
  PlayerData::Instance().isPlayerPointerOn = hasPointer;
  PlayerData::Instance().hasFreeHands = hasFreeHands;
  if (!hasBook) {
    UIProxy::Call(&UILogicSkillUI::SetbookButtonAndKatanaIcon, false);  // `SceneChange` brings them back
    PlayerData::Instance().isSheath = true;
  }
  OfferArrows();
  OfferFunctions();
  FollowCalendar(isMorning_, day_);
  UIProxy::Call(&UILogicLocation::SetColor, color);
  if (!place.empty()) UIProxy::Call(&UILogicLocation::Show, place, isRepeatable);
  Subscribe<BattleManager::MinionBattleEnd>(this, &Visit::OnMinionsWon);
  Subscribe<BattleManager::BossBattleEnd>(this, &Visit::OnBossWon);
  Dialogue::Ended().Subscribe(this, &Visit::GoOn);
  constexpr int kCloseUps = 50;  // their canvas
  KeyboardScreens::Add(kCloseUps, this, &Visit::IsLookingCloser, &Visit::OnKey);
}

void Visit::OfferFunctions() {
  auto offer = [this](const std::string& name, auto function) {
    Dialogue::Register(name, this, function);
    offered_.push_back(name);
  };
  for (auto& [name, parts] : offers)
    offer(name, [&parts](Data a, Data b, Data c) { ShowAsked(parts, {a, b, c}, ShowParts); });
  for (auto& [name, parts] : fades)
    offer(name, [&parts](Data a, Data b, Data c) { ShowAsked(parts, {a, b, c}, FadeParts); });
  for (auto& [name, parts] : closeUps)
    offer(name, [this, &parts](Data a, Data b, Data c) {
      std::string shown = ShowAsked(parts, {a, b, c}, LayDown);
      closeUp_ = StillShown(closeUp_ + " " + shown);
      PlayerData::Instance().isOnBusy.Set(Busy::closeUp, !closeUp_.empty());
    });
  for (auto& [name, moments] : functions)
    offer(name, [this, &name, &moments](Data a, Data b, Data c) {
      Asked asked(a, b, c);
      if (auto* moment = asked.In(moments.all))
        Perform(asked.isOn ? moment->on : moment->off, object, name, asked.which);
    });
  for (auto* way : Ways())
    if (!way->after.empty()) offer(way->after, [this, way](Data isOpen) {
      if (isOpen.Bool(true)) called_.insert(way->after);
      else called_.erase(way->after);
      OfferArrows();
    });
  for (auto& fight : fights)
    if (!fight.begins.empty() && Holds(fight.on, fight.when)) offer(fight.begins, [this, &fight] { Plan(fight); });
}

void Visit::Begin() {
  isHere_ = true;
  for (auto& rule : rules) {
    if (!rule.load.empty() && rule.show.empty() && rule.run.empty() && rule.talk.empty()) continue;
    bool isSo = Holds(rule.on, rule.when);
    if (isSo || rule.follows) ShowParts(rule.show, isSo);
    if (!isSo) continue;
    ShowParts(rule.hide, false);
    Perform(rule.run, object);
    Say(rule.talk, rule.wait);
  }
  for (auto& fight : fights)
    if (fight.begins.empty() && Holds(fight.on, fight.when)) toCome_.push_back(&fight);
  BeginFights();
}

void Visit::Leave() {
  isHere_ = isAboutToSpeak_ = PlayerData::Instance().hasFreeHands = false;
  if (!hasBook) PlayerData::Instance().isSheath = false;
  toCome_.clear();
  if (!leaving.empty()) AudioManager::Instance().PlayOneShot(leaving);
  EndMoment("");  // those without a name
  for (auto& [name, moments] : functions) EndMoment(name);
  for (auto& name : offered_) Dialogue::Unregister(name, this);
  Unsubscribe<BattleManager::MinionBattleEnd>(this, &Visit::OnMinionsWon);
  Unsubscribe<BattleManager::BossBattleEnd>(this, &Visit::OnBossWon);
  Dialogue::Ended().Unsubscribe(this, &Visit::GoOn);
}

void Visit::OnFrame() {
  if (IsLookingCloser() && Use<Pointers>().main.pressed) PutCloseUpAway();
}

bool Visit::OnKey(Key key) {
  if (key == Key::Enter || key == Key::Exit) PutCloseUpAway();
  return true;
}

void Visit::PutCloseUpAway() {
  LayDown(std::exchange(closeUp_, ""), false);
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, false);
}

void Visit::Say(const TalkTitle& title, float wait) {
  if (title.empty()) return;
  if (wait <= 0) return Dialogue::Start(title);
  isAboutToSpeak_ = true;
  Later(wait, [this, title = std::string(title)] {
    isAboutToSpeak_ = false;
    Dialogue::Start(title);
  });
}

// Nobody walks off before it comes.
void Visit::Later(double seconds, std::function<void()> then) {
  PlayerData::Instance().isOnBusy = true;
  Sequence().Wait(seconds).Call([this, then = std::move(then)] {
    if (!isHere_) return;
    PlayerData::Instance().isOnBusy = false;
    then();
  }).Link(object);
}

void Visit::GoOn() {
  if (!isHere_ || Dialogue::IsActive()) return;
  FollowStory();
  if (UIProxy::Call(&UILogicMovement::IsOfferedBy, this)) OfferArrows();
  BeginFights();
}

void Visit::FollowStory() {
  for (auto& rule : rules)
    if (rule.follows) ShowParts(rule.show, Holds(rule.on, rule.when));
}

void Visit::BeginFights() {
  if (Dialogue::IsActive() || isAboutToSpeak_) return;
  for (auto waiting = std::exchange(toCome_, {}); auto* fight : waiting) Plan(*fight);
}

void Visit::Plan(const VisitFight& fight) {
  if (fight.delay <= 0) return Fight(fight);
  Later(fight.delay, [this, &fight] { Fight(fight); });
}

void Visit::Fight(const VisitFight& fight) {
  fight_ = &fight;
  Perform(fight.run, object);
  AudioManager::Instance().InsertBGM(fight.music);
  if (fight.spawner != MinionSpawnerType::None) BeginFight(fight.spawner);
  if (fight.boss != BossType::none) BeginFight(fight.boss);
}

// Minions end the battle by themselves; after a boss it ends with the words that follow.
void Visit::OnBossWon(const BattleManager::BossBattleEnd&) {
  if (fight_) Sequence().Wait(fight_->wait).Call(EndFight).Link(object);
  OnWon();
}

void Visit::OnWon() {
  const VisitFight* won = std::exchange(fight_, nullptr);
  if (!won) return;
  if (!won->music.empty()) AudioManager::Instance().RemoveInsertedBGM();
  Perform(won->won, object);
  Say(won->talk, won->wait);
  if (UIProxy::Call(&UILogicMovement::IsOfferedBy, this)) OfferArrows();
}

bool Visit::IsThere(const VisitWay& way) const {
  return Holds(way.on, way.arrow) && (way.after.empty() || called_.count(way.after));
}

const VisitWay* Visit::FirstOpen(const VisitWays& ways) const {
  auto isOpen = [this](auto& way) { return IsThere(way) && Holds("", way.when); };
  auto found = std::find_if(ways.all.begin(), ways.all.end(), isOpen);
  return found == ways.all.end() ? nullptr : &*found;
}

const VisitWay* Visit::WayBehind(const std::string& part) const {
  auto ways = touches.find(part);
  return ways == touches.end() ? nullptr : FirstOpen(ways->second);
}

std::vector<const VisitWay*> Visit::Ways() const {
  std::vector<const VisitWay*> all;
  auto add = [&all](const VisitWays& ways) {
    for (auto& way : ways.all) all.push_back(&way);
  };
  for (auto* ways : {&forward, &left, &right, &backward}) add(*ways);
  for (auto& [part, ways] : touches) add(ways);
  return all;
}

bool Visit::HasArrow(const VisitWays& ways) const {
  return std::any_of(ways.all.begin(), ways.all.end(), [this](auto& way) { return IsThere(way); });
}

void Visit::OfferArrows() {
  bool isForward = HasArrow(forward), isBackward = HasArrow(backward);
  bool isLeft = HasArrow(left), isRight = HasArrow(right);
  int arrows = isForward | isLeft << 1 | isRight << 2 | isBackward << 3;
  if (std::exchange(arrows_, arrows) == arrows) return;
  OfferExits(this, {.forward = isForward ? &Visit::MoveForward : nullptr,
                    .left = isLeft ? &Visit::MoveLeft : nullptr,
                    .right = isRight ? &Visit::MoveRight : nullptr,
                    .backward = isBackward ? &Visit::MoveBackward : nullptr});
  PlaceArrow(UILogicMovement::Forward, forward);
  PlaceArrow(UILogicMovement::Left, left);
  PlaceArrow(UILogicMovement::Right, right);
  PlaceArrow(UILogicMovement::Backward, backward);
}

void Visit::PlaceArrow(UILogicMovement::Direction direction, const VisitWays& ways) {
  for (auto& way : ways.all) {
    if (!IsThere(way) || Same(way.at, Vec2())) continue;
    constexpr Vec2 kMiddle{640, 360};
    constexpr float kCanvas = 1.5f;  // pixels of a canvas in one of a drawing
    Vec2 from = way.at - kMiddle;
    return UIProxy::Call(&UILogicMovement::Place, direction, Vec2{from.x, -from.y} * kCanvas);
  }
}

void Visit::MoveForward() { Go(forward); }
void Visit::MoveLeft() { Go(left); }
void Visit::MoveRight() { Go(right); }
void Visit::MoveBackward() { Go(backward); }

// The eye goes first: along the arrow, or towards the door.
void Visit::LookAhead(const VisitWays& ways, const std::string& door) const {
  if (&ways == &forward) UIProxy::Call(&UILogicCamera::ZoomIn);
  if (&ways == &left) UIProxy::Call(&UILogicCamera::ZoomLeft);
  if (&ways == &right) UIProxy::Call(&UILogicCamera::ZoomRight);
  if (Object* part = door.empty() ? nullptr : Resolve(door))
    UIProxy::Call(&UILogicCamera::ZoomTowards, part->transform.Position());
}

void Visit::Go(const VisitWays& ways, const std::string& door) {
  const VisitWay* way = FirstOpen(ways);
  if (!way) return;
  if (!way->talk.empty()) return Dialogue::Start(way->talk);
  Perform(way->run, object);
  if (way->walk > 0) return Walk(*way);
  if (!way->step.empty()) AudioManager::Instance().PlayOneShot(way->step);
  if (!way->door.empty()) AudioManager::Instance().PlayOneShot(way->door, kDoorCloses);
  if (way->to == FSMState::None) return;
  bool isWatched = way->wait > 0 && !door.empty();  // what rises or falls there is seen from where he stands
  if (!isWatched) LookAhead(ways, door);
  if (way->wait <= 0) return FSM::Instance().Switch(way->to);
  Later(way->wait, [way] { FSM::Instance().Switch(way->to); });
}

// Nobody turns round on the way: the player is busy until the next scene is there.
void Visit::Walk(const VisitWay& way) {
  PlayerData::Instance().isOnBusy = true;
  UIProxy::Call(&UILogicCamera::Walk, way.walk);
  Sequence steps;
  for (double at = 0; at < way.walk; at += UILogicCamera::kStep)
    steps.CallAt(at, [&way] { AudioManager::Instance().PlayOneShot(way.step); });
  steps.CallAt(way.walk, [&way] { FSM::Instance().Switch(way.to); }).Link(object);
}

}  // namespace game

void engine::Convert<game::VisitWay>::Read(const Data& data, game::VisitWay& value, Reading& reading) {
  if (data.IsTable()) TypeOf<game::VisitWay>().Read(data, &value, reading);
  else ReadValue(data, value.to, reading);
}
