/*
 * Runs a place from its data. `LoadOthers` notes the day and loads who is needed, `Enter` offers
 * functions to talks, `Begin` follows the rules and `Leave` takes the offers back. They have to
 * come in this order, as `Holds` compares with the day that `LoadOthers` noted. What a talk passes
 * to an offered list becomes an `Asked`, which picks the entry to show or perform. Between `Begin`
 * and `Leave`, `isHere_` lets delayed steps and the end of a talk take effect; `closeUp_` links
 * the close-up functions with the taps and keys that put them away.
 */
#include "game/places/Visit.h"

#include "engine/core/Log.h"
#include "engine/core/Words.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Calls.h"
#include "engine/objects/References.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/LookTweens.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/places/PickUpItem.h"

using namespace engine;

namespace game {
namespace {

const Known<Visit> known("Visit");

// Parts called `day3`, `night3` or `moon3` are there on that day or night only.
void FollowCalendar(bool isMorning, int today) {
  // Walks a copy, so that a part which changes the list of roots on being switched can't upset the
  // loop. On night 3 `night3` and `moon3` are shown, while `day3` and `night2` are hidden; other
  // names stay as they are.
  for (Object* part : std::vector<Object*>(Use<World>().Roots()))
    for (int day = 1; day <= 6; ++day) {
      std::string number = std::to_string(day);
      if (part->Name() == "day" + number) part->SetActive(isMorning && day == today);
      if (part->Name() == "night" + number || part->Name() == "moon" + number)
        part->SetActive(!isMorning && day == today);
    }
}

// What a talk asks of a function: whether, and which of a list. SetCard(true, 2), SetPhase(2), SetCard(false) or even
// SetBlood(true, 0, true). Or it names something: Show("Cough").
struct Asked {
  bool isOn = true;
  double which = 0;
  std::string name;
  Asked(const Data& first, const Data& second, const Data& third) {
    // Read from the last to the first, each with the value so far to fall back on, so the earliest
    // argument that fits wins. SetPhase(2) gives no yes or no and leaves `isOn` true.
    for (auto* one : {&third, &second, &first}) isOn = one->Bool(isOn), which = one->Number(which);
    if (first.IsText()) name = first.Text();
  }
  std::string Given() const { return name.empty() ? std::to_string(which) : name; }
  template <class T> T* In(std::vector<T>& all) const {
    // A single entry is taken whatever the number says.
    if (all.size() == 1) return &all[0];
    // Compared before the cast, since a negative number can't become a `size_t`. A fraction is cut
    // off: 1.9 takes entry 1.
    if (which >= 0 && which < double(all.size())) return &all[size_t(which)];
    Log::Warning(Scenes::Current(), ".scene.lua: there is no number ", which, " in a list of ", all.size());
    return nullptr;
  }
};

// All others of the list are hidden.
using Show = void (*)(const std::string& parts, bool isShown);
std::string ShowAsked(Several<std::string>& parts, const Asked& asked, Show show) {
  auto* wanted = asked.In(parts.all);
  // The others go first: a part that is named in two entries would otherwise be hidden again after
  // it was shown. With a number outside the list nothing is wanted, and the whole list is hidden.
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
  // Day 3 reads "D3" in the morning and "N3" otherwise. The condition is only asked when the day
  // fits.
  std::string today = (isMorning_ ? "D" : "N") + std::to_string(day_);
  if (!on.empty() && !HasWord(on, today)) return false;
  return Use<Dialogue>().Lua().Holds(when, Scenes::Current() + ".scene.lua");
}

void Visit::LoadOthers() {
  // Noted once, so rules keep to the day of entering even if a talk moves the story's calendar on.
  isMorning_ = Use<StoryStore>().Bool("IsMorning");
  day_ = Use<StoryStore>().Int("Day");
  auto& loader = LoadPrefabManager::Instance();
  for (auto& [on, who] : cast)
    if (Holds(on, "")) loader.LoadNPC(who);
  // Conditions are read here and once more in `Begin`; somebody whose rule comes true only in
  // between isn't loaded by it.
  for (auto& rule : rules)
    if (!rule.load.empty() && Holds(rule.on, rule.when)) loader.LoadNPC(rule.load);
  fights.LoadOthers();
}

void Visit::Enter() {
  PlayerData::Instance().SetBattle(false);
  PlayerData::Instance().isPlayerPointerOn = hasPointer;
  PlayerData::Instance().hasFreeHands = hasFreeHands;
  if (!hasBook) UIProxy::Call(&UILogicSkillUI::SetbookButtonAndKatanaIcon, false);  // `SceneChange` brings them back
  if (!hasBook || isSheathed) PlayerData::Instance().isSheath = true;
  ways.Enter();
  fights.Enter();
  OfferOperations();
  OfferFunctions();
  FollowCalendar(isMorning_, day_);
  UIProxy::Call(&UILogicLocation::SetColor, color);
  if (!place.empty()) UIProxy::Call(&UILogicLocation::Show, place, isRepeatable);
  Dialogue::Ended().Subscribe(this, &Visit::GoOn);
  KeyboardScreens::Add(this, &Visit::IsLookingCloser, &Visit::OnKey);
}

// What the class of a place can do, its talks may ask for.
void Visit::OfferOperations() {
  for (auto& panel : AllOf<UILogicBase>()) {
    if (panel->object->IsKept()) continue;
    for (auto& operation : panel->GetType().operations)
      Offer(operation.name, [panel, &operation](Data a, Data b, Data c) {
        // Arguments that test false are left out, and those behind them move up.
        Data::List given;
        for (auto* one : {&a, &b, &c})
          if (*one) given.push_back(*one);
        RunOperation(*panel->object, panel->GetType().name, operation.name, given);
      });
  }
}

void Visit::OfferFunctions() {
  // These functions hold references into the maps, so an entry must not be removed before `Leave`
  // has unregistered them.
  for (auto& [name, parts] : offers)
    Offer(name, [&parts](Data a, Data b, Data c) { ShowAsked(parts, {a, b, c}, ShowParts); });
  for (auto& [name, parts] : fades)
    Offer(name, [&parts](Data a, Data b, Data c) { ShowAsked(parts, {a, b, c}, FadeParts); });
  for (auto& [name, parts] : closeUps)
    Offer(name, [this, &parts](Data a, Data b, Data c) {
      std::string shown = ShowAsked(parts, {a, b, c}, LayDown);
      // Comes after `ShowAsked`, because it keeps only names whose parts are active now. With
      // "letter" open and "photo" shown on top, both remain; once both are hidden the string is
      // empty and the busy mark goes.
      closeUp_ = StillShown(closeUp_ + " " + shown);
      PlayerData::Instance().isOnBusy.Set(Busy::closeUp, !closeUp_.empty());
    });
  for (auto& [name, moments] : functions)
    Offer(name, [this, &name, &moments](Data a, Data b, Data c) {
      Asked asked(a, b, c);
      if (auto* moment = asked.In(moments.all))
        Perform(asked.isOn ? moment->on : moment->off, object, name, asked.Given());
    });
}

void Visit::Begin() {
  // Set before the rules run, because `Do` and the steps of `Later` do nothing without it.
  isHere_ = true;
  for (auto& rule : rules) {
    if (!rule.load.empty() && rule.show.empty() && rule.run.empty() && rule.talk.empty()) continue;
    bool isSo = Holds(rule.on, rule.when);
    // A rule that follows also hides its parts when it doesn't hold; another one leaves them as
    // they are.
    if (isSo || rule.follows) ShowParts(rule.show, isSo);
    if (!isSo) continue;
    ShowParts(rule.hide, false);
    Perform(rule.run, object);
    Say(rule.talk, rule.wait);
  }
  fights.Begin();
}

void Visit::Leave() {
  for (auto& thing : AllOf<PickUp>()) thing->Arrive();
  // Rules rest when nobody is there any more. What only moves in the picture goes on until it is black.
  for (auto& panel : AllOf<UILogicBase>())
    if (!panel->object->IsKept()) panel->SetEnabled(false);
  // From here on a step still waiting in `Later` finds nobody and isn't carried out.
  isHere_ = isAboutToSpeak_ = PlayerData::Instance().hasFreeHands = false;
  // Undoes only what a missing book did in `Enter`; a blade that the place itself put away stays
  // so.
  if (!hasBook && !isSheathed) PlayerData::Instance().isSheath = false;
  fights.Leave();
  Play(leaving);
  EndMoment("");  // those without a name
  for (auto& [name, moments] : functions) EndMoment(name);
  for (auto& name : offered_) Dialogue::Unregister(name, this);
  Dialogue::Ended().Unsubscribe(this, &Visit::GoOn);
}

bool Visit::IsLookingCloser() const {
  return !closeUp_.empty() && !Dialogue::IsActive() && !PlayerData::Instance().isMenuOn;
}

// When the finger is lifted: put away any sooner, the same tap would reach what lies behind. Whoever pulls at a list or
// turns a page reads on.
void Visit::OnFrame() {
  const Pointers::Main& pointer = Use<Pointers>().main;
  // Looked at before `isTapped_` is renewed, as the release clears it. The press must have begun
  // on an open close-up and off the interface, so the tap that opened it elsewhere doesn't count.
  if (isTapped_ && pointer.released && !pointer.IsStroke() && IsLookingCloser()) PutCloseUpAway();
  bool isPressed = pointer.pressed && !pointer.onInterface;
  isTapped_ = IsLookingCloser() && (isPressed || (isTapped_ && !pointer.released));
}

bool Visit::OnKey(Key key) {
  if (key == Key::Enter || key == Key::Exit) PutCloseUpAway();
  return true;
}

void Visit::PutCloseUpAway() {
  // `closeUp_` is emptied before `LayDown` starts, so `IsLookingCloser` is already false while the
  // parts are put away.
  LayDown(std::exchange(closeUp_, ""), false);
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, false);
}

void Visit::Say(const TalkTitle& title, float wait) {
  if (title.empty()) return;
  // Without a wait the talk starts within this call, and `isAboutToSpeak_` is never set.
  if (wait <= 0) return Dialogue::Start(title);
  isAboutToSpeak_ = true;
  Later(wait, [this, title = std::string(title)] {
    isAboutToSpeak_ = false;
    Dialogue::Start(title);
  });
}

void Visit::Later(double seconds, std::function<void()> then) {
  PlayerData::Instance().isOnBusy = true;
  Sequence().Wait(seconds).Call([this, then = std::move(then)] {
    if (!isHere_) return;
    PlayerData::Instance().isOnBusy = false;
    then();
  }).Link(object);
}

void Visit::GoOn() {
  // If another talk has already begun when one ends, this waits for the end of that one.
  if (!isHere_ || Dialogue::IsActive()) return;
  FollowStory();
  ways.GoOn();
  fights.GoOn();
}

void Visit::FollowStory() {
  // Only `show` is renewed; a rule's orders, its `hide` and its talk belong to `Begin` and aren't
  // repeated.
  for (auto& rule : rules)
    if (rule.follows) ShowParts(rule.show, Holds(rule.on, rule.when));
}

}  // namespace game
