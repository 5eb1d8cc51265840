#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/SceneData.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/menus/UILogicTutorial.h"
#include "game/places/Counter.h"
#include "game/places/Fading.h"
#include "game/places/PickUpItem.h"
#include "game/screen/UILogicBlackScreen.h"

using namespace engine;

namespace game {
namespace {

constexpr int kStones = 3;

// A weight on a rope. Whoever cuts the rope lets it fall.
class HangingStone : public Component {
 public:
  void Fall() { object->Get<Body2D>()->type = BodyType::Dynamic; }
  template <class V> static void Describe(V& v) { OPERATIONS(Fall); }
};

// The clock's pendulum. It swings as a body, so that it carries and pushes what it meets.
class PuzzleOneMotor : public Component {
 public:
  float degrees = 30, period = 4;  // to each side, and seconds for both
  void OnFixedStep() override {
    time_ += Time::fixedDelta;
    float wanted = degrees * std::sin(float(std::fmod(time_ / period, 1.0)) * 2 * kPi);
    float now = std::remainder(object->transform.LocalEuler().z, 360.f);
    object->Get<Body2D>()->angularVelocity = (wanted - now) / float(Time::fixedDelta);
  }
  void OnDisabled() override {
    if (auto body = object->Get<Body2D>()) body->angularVelocity = 0;
  }
  template <class V> static void Describe(V& v) { FIELDS(degrees, period); }

 private:
  double time_ = 0;
};

// The clock in the cave behind the waterfall: stones that go by pull its chain up, stones in the water let it rise. It
// wants both at once. Who gets all three into the water learns to heal himself; who loses one on the way begins again.
class UILogicPuzzleOne : public UILogicBase {
 public:
  Ref<Object> healingGem, waterTop, wheel, pendulum;
  Ref<ParticleSystem> splash;
  Template chainsPrefab;         // stones on ropes, as they hang before anybody cuts
  std::vector<Ref<Object>> links;
  float waterRiseDistance = 0.42f;  // a mark on the basin

  void OnStart() override {
    if (isSolved_) return ShowSolved();
    constexpr double kBannerIsGone = 4.5;
    SetChain();
    ShowLevel();
    UIProxy::Call(&Counter::ShowPicture, "stone");
    Sequence().Wait(kBannerIsGone).Call([this] {
      if (!isSolved_) UIProxy::Call(&Counter::SetUIActive, true);
    }).Link(object);
  }

  void OnFrame() override {
    if (isSolved_) return Teach();
    if (water_ >= kStones) return Solve();
    if (water_ == chain_) behind_ = 0;
    if (water_ < chain_) behind_ += Time::delta;
    if (behind_ >= kPatience && !isReadyToRestart_) Fail();
  }

  // Called by each stone as it goes by.
  void MoveChain() {
    constexpr float kLink = 0.58f;
    if (chain_ >= int(links.size())) return;
    Vanish(links[size_t(chain_++)], 0.5);
    for (auto& link : links) MoveLocal(&link->transform, {0, kLink, 0}, 1).Relative().Link(link);
    Play("gearTurn");
  }

  // And when it falls into the water.
  void RiseWater() {
    ++water_;
    Play("waterSplash");
    splash->Play();
    TurnLocal(&wheel->transform, {0, 0, -30}, 1.2).Ease(OutBack).Link(wheel);
    ShowWater(1.2);
    ShowLevel();
  }

  // Nobody leaves before it has come to him.
  void HandOverStone() {
    PlayerData::Instance().isOnBusy = true;
    Sequence().Wait(1).Call([this] {
      healingGem->Get<PickUpItem>()->AddItem();
      UIProxy::Call(&Counter::SetUIActive, false);
      isGemComing_ = true;
    }).Link(object);
  }

  // Behind the black screen everything hangs as before. A talk asks for it, and may still do so as the last stone falls.
  void ResetPuzzle() {
    constexpr double kBlack = 1;
    if (!std::exchange(isReadyToRestart_, false)) return;
    behind_ = -kPatience;  // nothing counts meanwhile
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, true);
    Sequence().Wait(kBlack).Call([this] {
      CallIfThere(&SceneData::ResetAll);
      chain_ = water_ = 0;
      SetChain();
      ShowWater(0.01);
      ShowLevel();
    }).Wait(kBlack / 2).Call([] {
      UIProxy::Call(&Counter::SetUIActive, true);
      UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, false);
    }).Link(object);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(healingGem, waterTop, wheel, pendulum, splash, chainsPrefab, links, waterRiseDistance);
    OPERATIONS(MoveChain, RiseWater, ResetPuzzle, HandOverStone);
  }

 protected:
  void AwakeInit() override {
    isSolved_ = Use<StoryStore>().Bool(kCompleted);
    waterLevelBase = waterTop->transform.LocalPosition().y;
    for (auto& link : links) linkPlaces_.push_back(link->transform.LocalPosition());
  }

 private:
  static constexpr char kCompleted[] = "Puzzle1_completed";
  static constexpr double kPatience = 3;  // seconds that the water may be behind the chain

  void SetChain() {
    Destroy(allChain);
    allChain = Clone(chainsPrefab.Original());
    allChain->SetActive(true);
    for (size_t i = 0; i < links.size(); ++i) {
      KillTweensOf(&links[i]->transform);
      links[i]->transform.SetLocalPosition(linkPlaces_[i]);
      Appear(links[i], 0);
    }
  }
  void ShowWater(double seconds) {
    float surface = waterLevelBase + waterRiseDistance * float(std::min(water_, kStones));
    MoveLocal(&waterTop->transform, Axis::Y, surface, seconds).Link(waterTop);
  }
  void ShowLevel() {
    std::string words = std::to_string(std::min(water_, kStones)) + "/" + std::to_string(kStones);
    UIProxy::Call(&Counter::SetText, words);
  }
  void StopClock() { pendulum->Get<PuzzleOneMotor>()->SetEnabled(false); }

  // Who comes back finds the water high, and nothing to cut.
  void ShowSolved() {
    water_ = kStones;
    ShowWater(0.01);
    healingGem->SetActive(!Store::Instance().IsItemOwn("HealingStone"));  // some pages are from a time when it got lost
    for (auto& link : links) link->SetActive(false);
    StopClock();
  }

  void Solve() {
    isSolved_ = true;
    isReadyToRestart_ = false;  // the last stone may fall while somebody says that the clock winds itself back
    Use<StoryStore>().Set(kCompleted, true);
    Play("discovery");
    StopClock();
    HandOverStone();
  }

  // What it does is told once its card has been read and put away.
  void Teach() {
    if (!isGemComing_ || healingGem->IsActive() || PlayerData::Instance().isOnBusy.Is(Busy::card)) return;
    isGemComing_ = false;
    PlayerData::Instance().isOnBusy = false;
    UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::Healing, true);
    UIProxy::Call(&UILogicPuzzleTutorial::ShowSideButtonTutorial);
  }

  void Fail() {
    UIProxy::Call(&Counter::SetUIActive, false);
    isReadyToRestart_ = true;
    behind_ = 0;
    Dialogue::Start("Puzzle1_fail");
  }

  Ref<Object> allChain;
  std::vector<Vec3> linkPlaces_;
  float waterLevelBase = 0;
  int chain_ = 0, water_ = 0;  // links that have gone, and stones that have come
  double behind_ = 0;          // seconds since the chain has been ahead of the water
  bool isSolved_ = false, isReadyToRestart_ = false, isGemComing_ = false;
};

const Known<UILogicPuzzleOne> known("UILogicPuzzleOne");
const Known<HangingStone> knownStone("HangingStone");
const Known<PuzzleOneMotor> knownMotor("PuzzleOneMotor");

}  // namespace
}  // namespace game
