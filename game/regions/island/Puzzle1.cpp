#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Template.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/SceneData.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/menus/UILogicTutorial.h"
#include "game/places/Counter.h"
#include "game/places/Fading.h"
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

// The clock in the cave: stones that go by pull its chain up, stones in the water let it rise. It wants both at once.
class UILogicPuzzleOne : public UILogicBase {
 public:
  Ref<Object> healingGem, waterTop, wheel, pendulum;
  Ref<ParticleSystem> splash;
  Template chainsPrefab;         // stones on ropes, as they hang before anybody cuts
  std::vector<Ref<Object>> links;
  float waterRiseDistance = 0.42f;  // a mark on the basin

  int GetChainCount() const { return count; }
  int GetWaterLevel() const { return waterLevelCount; }

  void MoveChain() {
    constexpr float kLink = 0.58f;
    if (count >= int(links.size())) return;
    Vanish(links[size_t(count++)], 0.5);
    for (auto& link : links) MoveLocal(&link->transform, {0, kLink, 0}, 1).Relative().Link(link);
    Play("gearTurn");
  }

  void RiseWater() {
    ++waterLevelCount;
    Play("waterSplash");
    splash->Play();
    TurnLocal(&wheel->transform, {0, 0, -30}, 1.2).Ease(OutBack).Link(wheel);
    ShowWater(waterLevelCount, 1.2);
    ShowLevel();
  }
  void ShowWater(int level, double seconds) {
    float surface = waterLevelBase + waterRiseDistance * float(std::min(level, kStones));
    MoveLocal(&waterTop->transform, Axis::Y, surface, seconds).Link(waterTop);
  }

  void HideAllChain() {
    allChain->SetActive(false);
    healingGem->SetActive(false);
    for (auto& link : links) link->SetActive(false);
    StopClock();
  }
  void StopClock() { pendulum->Get<PuzzleOneMotor>()->SetEnabled(false); }

  // The gem comes to whoever has earned it.
  void AddHealingGem() {
    constexpr Vec3 kBeforeTheEye{0, 0, -1};
    Move(&healingGem->transform, kBeforeTheEye, 0.9).Ease(InCubic).Link(healingGem);
    Sequence().Wait(0.9).Call([this] {
      healingGem->SetActive(false);
      Store::Instance().AddItem("HealingStone", true, 1, true);
    }).Link(object);
  }

  // Behind the black screen everything hangs as before.
  void ResetPuzzle() {
    constexpr double kBlack = 1;
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, true);
    Sequence().Wait(kBlack).Call([this] {
      CallIfThere(&SceneData::ResetAll);
      count = waterLevelCount = 0;
      SetChain();
      ShowWater(0, 0.01);
      ShowLevel();
    }).Wait(kBlack / 2).Call([] {
      UIProxy::Call(&Counter::SetUIActive, true);
      UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, false);
    }).Link(object);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(healingGem, waterTop, wheel, pendulum, splash, chainsPrefab, links, waterRiseDistance);
    OPERATIONS(MoveChain, RiseWater);
  }

 protected:
  void AwakeInit() override {
    waterLevelBase = waterTop->transform.LocalPosition().y;
    for (auto& link : links) linkPlaces_.push_back(link->transform.LocalPosition());
    SetChain();
  }

 private:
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
  void ShowLevel() {
    std::string words = std::to_string(std::min(waterLevelCount, kStones)) + "/" + std::to_string(kStones);
    UIProxy::Call(&Counter::SetText, words);
  }

  Ref<Object> allChain;
  std::vector<Vec3> linkPlaces_;
  float waterLevelBase = 0;
  int count = 0, waterLevelCount = 0;
};

// Behind the waterfall. Who gets all three stones into the water learns to heal himself; who loses one on the way
// begins again.
class Puzzle1 : public State {
 public:
  void Awake() override {
    resetTimer_ = 0;
    isReadyToRestart_ = hasGem_ = false;
    isLevelCompleted_ = Story().Bool(kCompleted);
    PlayerData::Instance().isPlayerPointerOn = false;
    Offer("ResetPuzzle", this, &Puzzle1::ResetPuzzle);
  }

  void Start() override {
    if (isLevelCompleted_) {
      UIProxy::Call(&UILogicPuzzleOne::ShowWater, kStones, 0.01);
      return UIProxy::Call(&UILogicPuzzleOne::HideAllChain);
    }
    constexpr double kBannerIsGone = 4.5;
    UIProxy::Call(&Counter::ShowPicture, "stone");
    UIProxy::Call(&Counter::SetText, "0/3");
    After(kBannerIsGone, [this] { if (!isLevelCompleted_) UIProxy::Call(&Counter::SetUIActive, true); });
  }

  void Update() override {
    if (isLevelCompleted_) return Teach();
    int water = UIProxy::Call(&UILogicPuzzleOne::GetWaterLevel);
    int chain = UIProxy::Call(&UILogicPuzzleOne::GetChainCount);
    if (water >= kStones) return Solve();
    if (water == chain) resetTimer_ = 0;
    if (water < chain) resetTimer_ += Time::delta;
    if (resetTimer_ >= kPatience && !isReadyToRestart_) Fail();
  }

 private:
  static constexpr char kCompleted[] = "Puzzle1_completed";
  static constexpr double kPatience = 3;  // seconds that the water may be behind the chain

  // Nobody leaves before the gem has come.
  void Solve() {
    isLevelCompleted_ = true;
    isReadyToRestart_ = false;  // the last stone may fall while somebody says that the clock winds itself back
    PlayerData::Instance().isOnBusy = true;
    Story().Set(kCompleted, true);
    Play("discovery");
    UIProxy::Call(&UILogicPuzzleOne::StopClock);
    Plan().Wait(1).Call([] {
      UIProxy::Call(&UILogicPuzzleOne::AddHealingGem);
      UIProxy::Call(&Counter::SetUIActive, false);
    }).Wait(1).Call([this] { hasGem_ = true; });
  }

  // What it does is told once its card has been read and put away.
  void Teach() {
    if (!hasGem_ || PlayerData::Instance().isOnBusy.Is(Busy::card)) return;
    hasGem_ = false;
    PlayerData::Instance().isOnBusy = false;
    UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::Healing);
    UIProxy::Call(&UILogicPuzzleTutorial::ShowSideButtonTutorial);
  }

  void Fail() {
    UIProxy::Call(&Counter::SetUIActive, false);
    Dialogue::Start("Puzzle1_fail");
    isReadyToRestart_ = true;
    resetTimer_ = 0;
  }

  void ResetPuzzle() {
    if (!std::exchange(isReadyToRestart_, false)) return;
    UIProxy::Call(&UILogicPuzzleOne::ResetPuzzle);
    resetTimer_ = -kPatience;  // nothing counts behind the black screen
  }

  bool isLevelCompleted_ = false, isReadyToRestart_ = false, hasGem_ = false;
  double resetTimer_ = 0;
};

const KnownState<Puzzle1> known(FSMState::Puzzle1);
const Known<UILogicPuzzleOne> knownPanel("UILogicPuzzleOne");
const Known<HangingStone> knownStone("HangingStone");
const Known<PuzzleOneMotor> knownMotor("PuzzleOneMotor");

}  // namespace
}  // namespace game
