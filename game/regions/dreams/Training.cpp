#include <map>

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/objects/References.h"
#include "engine/pools/Pools.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/SceneData.h"
#include "game/combat/SlashTrigger.h"
#include "game/combat/UILogicAura.h"
#include "game/combat/hud/UILogicPlayerStatus.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/TalkTitle.h"
#include "game/core/UIProxy.h"
#include "game/menus/UILogicTutorial.h"
#include "game/places/Counter.h"
#include "game/places/Fading.h"
#include "game/places/Visit.h"
#include "game/regions/dreams/TrainingTargets.h"

using namespace engine;

namespace game {
namespace {

struct Lesson {
  Template set;               // what is to be cut: a fresh copy each time
  std::string counter;        // the picture on the counter; without one no counter is shown
  int cuts = 1;               // how many pass the lesson
  int strokes = 0;            // how many the player has for them; 0: as many as he likes
  double setAt = 0;           // seconds from the start until the set is there
  double swordAt = 0;         // seconds from the start until the player may cut; with 3 a count-down is shown
  double seconds = 0;         // the time for all cuts, from `swordAt` on; 0: no limit
  bool untilTheEnd = false;   // the lesson takes all that time, however many have been cut
  double clearAfterCut = 1;   // seconds from the last cut until the set is taken away
  double clearAfterTime = 0;  // seconds from the end of the time until the set is taken away
  double talkAfter = 1;       // seconds from then until the talk
  Ref<Object> insteadOf;      // a part of the place that is hidden while the set is there
  TalkTitle passed, failed;
  template <class V> static void Describe(V& v) {
    FIELDS(set, counter, cuts, strokes, setAt, swordAt, seconds, untilTheEnd);
    FIELDS(clearAfterCut, clearAfterTime, talkAfter, insteadOf, passed, failed);
  }
};

// The training ground. By day it teaches the blade, one lesson after the other: a talk begins each, and it ends with the
// next talk. On the third night it teaches an aura, in a fight.
class UILogicTraining : public UILogicBase {
 public:
  std::map<std::string, Lesson> lessons;

  // Starts from nothing, and ends whatever the lesson before had still planned.
  void Learn(std::string name) {
    constexpr double kThreeTwoOne = 3;
    plan_.Kill();
    TakeAway();
    lesson_ = &lessons[name];
    count_ = strokes_ = 0;
    isOver_ = isLearned_ = hasCutInnocent_ = false;
    UIProxy::Call(&Counter::HideTime);
    UIProxy::Call(&Counter::ShowPicture, lesson_->counter);
    UIProxy::Call(&Counter::SetUIActive, !lesson_->counter.empty());
    ShowCount();
    if (lesson_->swordAt >= kThreeTwoOne) UIProxy::Call(&Counter::ShowCountDown);
    plan_ = Sequence();
    plan_.CallAt(lesson_->setAt, [this] { Bring(); }).CallAt(lesson_->swordAt, DrawSword).Link(object);
    if (lesson_->seconds == 0) return;
    UIProxy::Call(&Counter::RunOut, lesson_->seconds, lesson_->swordAt);
    plan_.CallAt(lesson_->swordAt + lesson_->seconds, [this] { End(lesson_->clearAfterTime); });
  }

  // On the third night the player is given the aura Fortification. Once he switches it on, friends come and the fight
  // begins; until then the hint for its button comes again and again.
  void StartTutorial() {
    plan_ = Sequence();
    plan_.Wait(1).Call([this] {
      UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::Fortification, true);
      PlayerData::Instance().SetBattle(true);
      areFriendsNear_ = true;
      Remind();
    }).Link(object);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(lessons);
    OPERATIONS(Learn, StartTutorial);
  }

 protected:
  void AwakeInit() override {
    SheatheSword();
    FSM::Instance().StateOut.Subscribe(this, [](FSMState) {
      SheatheSword();
      PlayerData::Instance().isSheath = false;
    });
    Subscribe<CuttingMatCount>(this, &UILogicTraining::OnMat);
    Subscribe<CuttingAppleCount>(this, &UILogicTraining::OnApple);
    Subscribe<CuttingLeavesCount>(this, &UILogicTraining::OnLeaf);
    Subscribe<SlashTrigger>(this, &UILogicTraining::OnSlash);
    Subscribe<UILogicAura::SendAuraType>(this, &UILogicTraining::OnAura);
  }

 private:
  // Between the lessons the blade is sheathed and cuts nothing.
  static void DrawSword() {
    PlayerData::Instance().isSheath = false;
    if (auto hands = First<PlayerHands>()) hands->Take("ready");
  }
  static void SheatheSword() {
    PlayerData::Instance().isSheath = true;
    UIProxy::Call(&UILogicPlayerStatus::HushUntilDrawn);
    if (auto hands = First<PlayerHands>()) hands->Free();
  }

  void ShowCount() {
    if (lesson_->strokes) UIProxy::Call(&Counter::SetNum, std::max(lesson_->strokes - strokes_, 0));
    else UIProxy::Call(&Counter::SetText, std::to_string(count_) + "/" + std::to_string(lesson_->cuts));
  }

  void Bring() {
    shown_ = Clone(lesson_->set.Original());
    Appear(shown_, 1);
    gone_ = lesson_->insteadOf;
    if (gone_) Vanish(gone_, 1);
  }

  void TakeAway() {
    if (gone_) Appear(gone_, 1);
    gone_ = nullptr;
    if (!shown_) return;
    Vanish(shown_, 1);
    Sequence().Wait(1.2).Call([old = shown_] {
      Destroy(old);
      CallIfThere(&SceneData::ResetAll);
    }).Link(object);
    shown_ = nullptr;
  }

  // Takes the set away after `wait` seconds, then begins the talk about how it went. Cuts made until then still count.
  void End(double wait) {
    if (std::exchange(isOver_, true)) return;
    plan_.Kill();
    plan_ = Sequence();
    plan_.Wait(wait).Call([this] {
      TakeAway();
      UIProxy::Call(&Counter::SetUIActive, false);
    }).Wait(lesson_->talkAfter).Call([this] {
      const Lesson* lesson = std::exchange(lesson_, nullptr);
      SheatheSword();
      // The leaves have one talk for both ends, which asks for this.
      Use<StoryStore>().Set("Dream.Training.WasInTime", isLearned_);
      Dialogue::Start(isLearned_ ? lesson->passed : lesson->failed);
    }).Link(object);
  }

  void OnMat(const CuttingMatCount&) { Count(true); }
  void OnApple(const CuttingAppleCount& apple) { Count(apple.isRed); }
  void OnLeaf(const CuttingLeavesCount&) { Count(true); }
  void OnSlash(const SlashTrigger& slash) { Spawn("Basic", Config<PoolConfigObjects>().cutWood, slash.TriggerPos); }

  // Cuts in the same frame are one stroke. The lesson is judged a moment later, since some come late.
  void Count(bool isWanted) {
    constexpr double kMoment = 0.05;
    if (!lesson_) return;
    if (std::exchange(strokeFrame_, Time::frame) != Time::frame) ++strokes_;
    if (isWanted) ++count_;
    else hasCutInnocent_ = true;
    ShowCount();
    if (!std::exchange(isJudging_, true)) Sequence().Wait(kMoment).Call([this] { Judge(); }).Link(object);
  }
  void Judge() {
    isJudging_ = false;
    if (!lesson_) return;
    isLearned_ |= !hasCutInnocent_ && count_ >= lesson_->cuts;
    bool isLastStroke = lesson_->strokes && strokes_ >= lesson_->strokes;
    if (!lesson_->untilTheEnd && (isLearned_ || hasCutInnocent_ || isLastStroke)) End(lesson_->clearAfterCut);
  }

  void Remind() {
    constexpr double kHint = 8;  // seconds that it stays
    UIProxy::Call(&UILogicPuzzleTutorial::ShowSideButtonTutorial);
    plan_ = Sequence();
    plan_.Wait(kHint + 1).Call([this] { Remind(); }).Link(object);
  }
  void OnAura(const UILogicAura::SendAuraType& aura) {
    if (!areFriendsNear_ || aura.auraType != UILogicAura::AuraType::Fortification) return;
    areFriendsNear_ = false;
    plan_.Kill();
    First<Visit>()->Do("BeginWithFriends()");
  }

  const Lesson* lesson_ = nullptr;
  Ref<Object> shown_, gone_;
  Sequence plan_ = Sequence();
  int count_ = 0, strokes_ = 0;
  long strokeFrame_ = -1;
  bool isOver_ = false, isLearned_ = false, hasCutInnocent_ = false, isJudging_ = false, areFriendsNear_ = false;
};

const Known<UILogicTraining> known("UILogicTraining");

}  // namespace
}  // namespace game
