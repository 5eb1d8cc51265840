#include "engine/core/Time.h"
#include "engine/objects/Calls.h"
#include "engine/pools/Pools.h"
#include "engine/pools/Template.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/SceneData.h"
#include "game/combat/SlashTrigger.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Config.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/menus/UILogicTutorial.h"
#include "game/places/BeginFight.h"
#include "game/places/Counter.h"
#include "game/places/Fading.h"
#include "game/regions/dreams/TrainingTargets.h"

using namespace engine;

namespace game {
namespace {

// Puts up what is to be cut, a fresh copy each time.
class UILogicTraining : public UILogicBase {
 public:
  std::map<std::string, Template> sets;
  Ref<Object> fallingLeaves;

  void ShowSet(std::string name) {
    Destroy(shown_);
    shown_ = Clone(sets[name].Original());
    Appear(shown_, 1);
  }
  // What was missed can't be cut any more.
  void HideSet() {
    if (!shown_) return;
    for (auto& target : shown_->All<DestructibleSprite>()) target->indestructible = true;
    Vanish(shown_, 1);
    Sequence().Wait(1.2).Call([old = shown_] {
      Destroy(old);
      CallIfThere(&SceneData::ResetAll);
    }).Link(object);
    shown_ = nullptr;
  }

  void SetFallingLeaves(bool isActive) {
    if (isActive) return fallingLeaves->SetActive(true);
    RunOperation(*fallingLeaves, "LeavesCollision", "Stop");
    Sequence().Wait(3).Call([this] { fallingLeaves->SetActive(false); }).Link(object);
  }

  template <class V> static void Describe(V& v) { FIELDS(sets, fallingLeaves); }

 private:
  Ref<Object> shown_;
};

// So many cuts in so many seconds.
struct Test {
  const char *set, *picture;
  int passCount;
  double seconds;
  const char *passed, *failed;
};
constexpr Test kMatTest{
    "matTest", "mat", 12, 7, "Dream/Training/CuttingMatTestCompleted", "Dream/Training/CuttingMatTestFailed"};
constexpr Test kAppleTest{
    "appleTest", "apple", 12, 10, "Dream/Training/CuttingAppleTestCompleted", "Dream/Training/CuttingAppleTestFailed"};

// So many red apples with so few strokes. There is no hurry.
struct Challenge {
  const char* set;
  int strokes, passCount;
  const char *passed, *failed;
};
constexpr Challenge kChallenges[] = {
    {"appleChallenge1", 2, 5, "Dream/Training/CuttingAppleChallenge2", "Dream/Training/CuttingAppleChallengeFail1"},
    {"appleChallenge2", 3, 6, "Dream/Training/CuttingAppleChallenge3", "Dream/Training/CuttingAppleChallengeFail2"},
    {"appleChallenge3", 2, 5, "Dream/Training/CuttingFallingLeaves", "Dream/Training/CuttingAppleChallengeFail3"},
};
constexpr int kWarmupApples = 4, kLeaves = 10;
constexpr double kLeavesTime = 40;

// The training ground. By day it teaches the blade, one thing after the other: each step is begun by a talk and ends
// with the next. On the third night one learns to be hit there.
class Training : public State {
 public:
  void LoadOthers() override {
    if (IsNight3()) LoadPrefabManager::Instance().LoadSpawner(kFriends);
  }

  void Awake() override {
    SheatheSword();
    Offer("ShowCuttingMatWarmUp", [this] { ShowWarmup("matWarmup"); });
    Offer("ShowCuttingMatTest", [this] { ShowTest(kMatTest); });
    Offer("ShowCuttingAppleWarmup", [this] { ShowWarmup("appleWarmup"); });
    Offer("ShowCuttingAppleTest", [this] { ShowTest(kAppleTest); });
    Offer("ShowCuttingAppleChallenge1", [this] { ShowChallenge(kChallenges[0]); });
    Offer("ShowCuttingAppleChallenge2", [this] { ShowChallenge(kChallenges[1]); });
    Offer("ShowCuttingAppleChallenge3", [this] { ShowChallenge(kChallenges[2]); });
    Offer("ShowFallingLeaves", this, &Training::ShowFallingLeaves);
    Offer("StartTutorial", this, &Training::StartTutorial);
    Hear(this, &Training::OnMat);
    Hear(this, &Training::OnFirstMat);
    Hear(this, &Training::OnApple);
    Hear(this, &Training::OnLeaf);
    Hear(this, &Training::OnSlash);
    Hear(this, &Training::OnBattleEnd);
    Begin(Step::None);
  }
  void OnDestroy() override {
    SheatheSword();
    PlayerData::Instance().isSheath = false;
  }

  void Update() override {
    if (step_ == Step::Friends && PlayerData::Instance().isFortificationOn) CallFriends();
  }

 private:
  enum class Step { None, MatWarmup, AppleWarmup, Test, Challenge, Leaves, Friends };
  static constexpr MinionSpawnerType kFriends = MinionSpawnerType::NewEyeMonsterTutorialNoDamage;

  static bool IsNight3() { return !Story().Bool("IsMorning") && Story().Int("Day") == 3; }

  // Every step starts from nothing and ends whatever the one before had still planned.
  void Begin(Step step, int goal = 0) {
    timeline_.Kill();
    UIProxy::Call(&UILogicTraining::HideSet);
    step_ = step;
    goal_ = goal;
    count_ = strokes_ = 0;
    hasCutInnocent_ = false;
    ShowCount();
    UIProxy::Call(&Counter::HideTime);
  }
  void ShowCount() { UIProxy::Call(&Counter::SetText, std::to_string(count_) + "/" + std::to_string(goal_)); }
  void ShowCounter(const char* picture) {
    UIProxy::Call(&Counter::ShowPicture, picture);
    UIProxy::Call(&Counter::SetUIActive, true);
  }
  // Between the lessons nothing can be cut; one sees by the blade when it can.
  static void DrawSword() {
    PlayerData::Instance().isSheath = false;
    if (auto hands = First<PlayerHands>()) hands->Take("ready");
  }
  static void SheatheSword() {
    PlayerData::Instance().isSheath = true;
    if (auto hands = First<PlayerHands>()) hands->Free();
  }

  // Takes everything away; what comes next is said a little later.
  void End(const char* talk, double wait) {
    step_ = Step::None;
    timeline_.Kill();
    timeline_ = Plan();
    timeline_.Wait(wait).Call([] {
      SheatheSword();
      UIProxy::Call(&UILogicTraining::HideSet);
      UIProxy::Call(&Counter::SetUIActive, false);
    }).Wait(1).Call([talk] { Dialogue::Start(talk); });
  }

  void ShowWarmup(const char* set) {
    bool isMat = set == std::string("matWarmup");
    Begin(isMat ? Step::MatWarmup : Step::AppleWarmup, isMat ? 1 : kWarmupApples);
    if (!isMat) ShowCounter("apple");
    UIProxy::Call(&UILogicTraining::ShowSet, set);
    DrawSword();
  }

  void ShowTest(const Test& test) {
    constexpr double kLooks = 2, kGo = 1;
    Begin(Step::Test, test.passCount);
    test_ = &test;
    ShowCounter(test.picture);
    UIProxy::Call(&Counter::ShowCountDown);
    UIProxy::Call(&Counter::RunOut, test.seconds, kLooks + kGo);
    timeline_ = Plan();
    timeline_.Wait(kLooks)
        .Call([&test] { UIProxy::Call(&UILogicTraining::ShowSet, test.set); })
        .Wait(kGo)
        .Call(DrawSword);
    timeline_.Wait(test.seconds).Call([this] { End(test_->failed, 0); });
  }

  void ShowChallenge(const Challenge& challenge) {
    Begin(Step::Challenge);
    challenge_ = &challenge;
    ShowCounter("sword");
    UIProxy::Call(&Counter::SetNum, challenge.strokes);
    timeline_ = Plan();
    timeline_.Wait(1).Call([&challenge] {
      UIProxy::Call(&UILogicTraining::ShowSet, challenge.set);
      DrawSword();
    });
  }

  void ShowFallingLeaves() {
    Begin(Step::Leaves, kLeaves);
    ShowCounter("leaf");
    DrawSword();
    UIProxy::Call(&UILogicTraining::SetFallingLeaves, true);
    UIProxy::Call(&Counter::RunOut, kLeavesTime, 0);
    timeline_ = Plan();
    timeline_.Wait(kLeavesTime).Call([this] { EndLeaves(); });
  }
  void EndLeaves() {
    UIProxy::Call(&UILogicTraining::SetFallingLeaves, false);
    End("Dream/Training/CuttingFallingLeavesDone", 2);
  }

  void Count() {
    ++count_;
    ShowCount();
    if (step_ == Step::Test && count_ >= goal_) End(test_->passed, 1);
  }

  void OnMat(const CuttingMatCount&) {
    if (step_ == Step::Test) Count();
  }
  void OnFirstMat(const CuttingMatWarmupEnd&) {
    if (step_ == Step::MatWarmup) End("Dream/Training/CuttingMatTest", 1);
  }
  void OnLeaf(const CuttingLeavesCount&) {
    if (step_ != Step::Leaves) return;
    Count();
    if (count_ >= goal_) EndLeaves();
  }

  // All apples that one stroke cuts fall in the same frame.
  void OnApple(const CuttingAppleCount& apple) {
    if (step_ == Step::Challenge) return OnChallengeApple(apple);
    if (!apple.isRed || (step_ != Step::Test && step_ != Step::AppleWarmup)) return;
    Count();
    if (step_ == Step::AppleWarmup && count_ >= goal_) End("Dream/Training/CuttingAppleTest", 1);
  }

  void OnChallengeApple(const CuttingAppleCount& apple) {
    if (std::exchange(strokeFrame_, Time::frame) != Time::frame) ++strokes_;
    if (apple.isRed) ++count_;
    else hasCutInnocent_ = true;
    int left = challenge_->strokes - strokes_;
    UIProxy::Call(&Counter::SetNum, std::max(left, 0));
    if (isJudging_ || (left > 0 && !hasCutInnocent_ && count_ < challenge_->passCount)) return;
    // The rest of this stroke still counts.
    isJudging_ = true;
    After(0.05, [this] {
      isJudging_ = false;
      bool isPassed = !hasCutInnocent_ && count_ >= challenge_->passCount;
      End(isPassed ? challenge_->passed : challenge_->failed, 0.8);
    });
  }

  void OnSlash(const SlashTrigger& slash) { Spawn("Basic", Config<PoolConfigObjects>().cutWood, slash.TriggerPos); }

  // His friends come as soon as the blood has been called up, or when the hint that says how has gone.
  void StartTutorial() {
    constexpr double kPatience = 9;
    Begin(Step::None);
    timeline_ = Plan();
    timeline_.Wait(1).Call([this] {
      UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::Fortification);
      PlayerData::Instance().SetBattle(true);
      UIProxy::Call(&UILogicPuzzleTutorial::ShowSideButtonTutorial);
      step_ = Step::Friends;
    }).Wait(kPatience).Call([this] { CallFriends(); });
  }
  void CallFriends() {
    Begin(Step::None);
    BeginFight(kFriends);
  }
  void OnBattleEnd(const BattleManager::MinionBattleEnd& end) {
    if (end.minionType != kFriends) return;
    EndFight();
    After(2, [] { Dialogue::Start("Dream/Training/Day3ToNight3/TutorialEnd"); });
  }

  Step step_ = Step::None;
  const Test* test_ = &kMatTest;
  const Challenge* challenge_ = kChallenges;
  Sequence timeline_ = Sequence();
  int count_ = 0, goal_ = 0, strokes_ = 0;
  long strokeFrame_ = -1;
  bool hasCutInnocent_ = false, isJudging_ = false;
};

const KnownState<Training> known(FSMState::Training);
const Known<UILogicTraining> knownPanel("UILogicTraining");

}  // namespace
}  // namespace game
