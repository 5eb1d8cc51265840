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
  Template set;         // what is to be cut: a fresh copy each time
  std::string counter;  // the picture on it; nothing: it isn't shown
  int cuts = 1;         // so many, and it has been learned
  int strokes = 0;      // with so few; 0: with as many as one likes
  double comes = 0;     // seconds until the set is there
  double waits = 0;     // seconds before one may cut; three are counted aloud
  double seconds = 0;   // for all of it; 0: there is no hurry
  bool untilTheEnd = false;  // all that time, however many have been cut
  double rest = 1;      // seconds from the last cut until the set is taken away
  double late = 0;      // ... and from the end of the time
  double pause = 1;     // ... and from there to the talk
  Ref<Object> insteadOf;     // a part of the place that is gone meanwhile
  TalkTitle passed, failed;
  template <class V> static void Describe(V& v) {
    FIELDS(set, counter, cuts, strokes, comes, waits, seconds, untilTheEnd, rest, late, pause);
    FIELDS(insteadOf, passed, failed);
  }
};

// The training ground. By day it teaches the blade, one lesson after the other: a talk begins each, and it ends with the
// next talk. On the third night one learns to be hit there.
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
    if (lesson_->waits >= kThreeTwoOne) UIProxy::Call(&Counter::ShowCountDown);
    plan_ = Sequence();
    plan_.CallAt(lesson_->comes, [this] { Bring(); }).CallAt(lesson_->waits, DrawSword).Link(object);
    if (lesson_->seconds == 0) return;
    UIProxy::Call(&Counter::RunOut, lesson_->seconds, lesson_->waits);
    plan_.CallAt(lesson_->waits + lesson_->seconds, [this] { End(lesson_->late); });
  }

  // On the third night friends come once the blood has been called up. Until then the hint that says how comes again.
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
  // Between the lessons nothing can be cut; one sees by the blade when it can.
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

  // What is left goes, and then one hears how it went. Until then the last ones may still fall, and count.
  void End(double wait) {
    if (std::exchange(isOver_, true)) return;
    plan_.Kill();
    plan_ = Sequence();
    plan_.Wait(wait).Call([this] {
      TakeAway();
      UIProxy::Call(&Counter::SetUIActive, false);
    }).Wait(lesson_->pause).Call([this] {
      const Lesson* lesson = std::exchange(lesson_, nullptr);
      SheatheSword();
      // The leaves end with the same talk, however many one has caught.
      Use<StoryStore>().Set("Dream.Training.WasInTime", isLearned_);
      Dialogue::Start(isLearned_ ? lesson->passed : lesson->failed);
    }).Link(object);
  }

  void OnMat(const CuttingMatCount&) { Count(true); }
  void OnApple(const CuttingAppleCount& apple) { Count(apple.isRed); }
  void OnLeaf(const CuttingLeavesCount&) { Count(true); }
  void OnSlash(const SlashTrigger& slash) { Spawn("Basic", Config<PoolConfigObjects>().cutWood, slash.TriggerPos); }

  // All that one stroke cuts falls in the same frame. What it cuts a moment later still counts.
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
    if (!lesson_->untilTheEnd && (isLearned_ || hasCutInnocent_ || isLastStroke)) End(lesson_->rest);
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
