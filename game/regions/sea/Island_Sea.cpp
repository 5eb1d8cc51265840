#include "engine/animation/Animator.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Template.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/places/Counter.h"
#include "game/places/Fading.h"
#include "game/screen/Exits.h"

using namespace engine;

namespace game {
namespace {

// Leaps out of the water now and then, until somebody cuts it.
class Fish : public Component {
 public:
  struct DeadSignal {};
  Ref<Object> leap, body, fin;
  Ref<ParticleSystem> sparkle;
  Ref<Animator> rootAnimator;
  float minY = 0, maxY = 0;       // how high it leaps
  float timeMin = 1, timeMax = 3;  // seconds between two leaps
  bool isMoving = true;
  bool isUpsideDown = false;      // in the demon's sea the water is above

  void OnCreated() override { duration_ = Random::Float(timeMin, timeMax) + kLeap; }

  void OnFrame() override {
    if (!isMoving) return;
    timer_ += Time::delta;
    if (!body->IsActive() || !fin->IsActive()) return Die();
    if (timer_ > kLeap) leap->SetActive(false);  // nobody cuts it under water
    if (timer_ < duration_) return;
    timer_ = 0;
    duration_ = Random::Float(timeMin, timeMax) + kLeap;
    RandomMovement();
  }

  void ChangeColor() {
    constexpr Color kColors[] = {{0.69f, 0.77f, 1, 1}, {1, 0.81f, 0.65f, 1}, {0.98f, 0.77f, 1, 1}};
    Color color = kColors[Random::Int(0, 3)];
    for (auto& part : {body, fin}) part->Get<SpriteRenderer>()->color = color;
  }

  template <class V> static void Describe(V& v) {
    FIELDS(leap, body, fin, sparkle, rootAnimator, minY, maxY, timeMin, timeMax);
  }

 private:
  static constexpr double kLeap = 1.7;  // seconds in the air

  void RandomMovement() {
    constexpr float kAside = 0.9f;
    float up = isUpsideDown ? -1 : 1;
    float side = Random::Float(0, 1) > 0.5f ? 1 : -1;
    Vec3 place = object->transform.Position();
    object->transform.SetPosition({Random::Float(-kAside, kAside), up * Random::Float(minY, maxY), place.z});
    object->transform.SetLocalScale({side, up, 1});
    leap->SetActive(true);
    sparkle->Play();
    rootAnimator->SetTrigger("Move");
  }

  // What the blade has missed falls with the rest.
  void Die() {
    isMoving = false;
    rootAnimator->SetEnabled(false);
    for (auto& part : {body, fin}) {
      if (!part->IsActive()) continue;
      part->SetTag("Untagged");
      part->Get<Body2D>()->type = BodyType::Dynamic;
    }
    Broadcast(DeadSignal{});
  }

  double timer_ = kLeap, duration_ = 0;
};

// The fish of one challenge, and how many are still to be caught.
class UILogicSea : public UILogicBase {
 public:
  Ref<Object> day, night, demonScene;
  Template fishPrefab;

  void SetDayOn(bool isDay) {
    day->SetActive(isDay);
    night->SetActive(!isDay);
  }

  void InitChallenge(int size, bool isColored) {
    SlicesPoolManager::Instance().ResetAll();
    for (auto& fish : challengeFish_) Destroy(fish->object);
    challengeFish_.clear();
    fishKill_ = 0;
    for (int i = 0; i < size; ++i) {
      Ref<Object> made = Clone(fishPrefab.Original());
      made->SetActive(true);
      Ref<Fish> fish = made->Get<Fish>();
      fish->isMoving = false;
      fish->isUpsideDown = demonScene->IsActive();
      if (isColored) fish->ChangeColor();
      challengeFish_.push_back(fish);
    }
  }

  void ActivateChallenge(bool isActive) {
    for (auto& fish : challengeFish_) fish->isMoving = isActive && fish->body->IsActive() && fish->fin->IsActive();
    if (isActive) ShowCount();
  }
  bool IsChallengeCompleted() { return fishKill_ >= int(challengeFish_.size()); }

  template <class V> static void Describe(V& v) { FIELDS(fishPrefab, day, night, demonScene); }

 protected:
  void AwakeInit() override { Subscribe<Fish::DeadSignal>(this, &UILogicSea::isFishDead); }

 private:
  void isFishDead(const Fish::DeadSignal&) {
    ++fishKill_;
    Play("waterSplash");
    ShowCount();
  }
  void ShowCount() { UIProxy::Call(&Counter::SetNum, int(challengeFish_.size()) - fishKill_); }

  std::vector<Ref<Fish>> challengeFish_;
  int fishKill_ = 0;
};

struct Challenge { int fish; float seconds; };
constexpr Challenge kFirst{10, 30}, kSecond{15, 20};
constexpr int kExercise = 3;  // fish on the way from the island, without a clock

// The sea between the island and the town. On the way over one learns to fish with a sword; later the fisherman makes a
// contest of it, the second half of which is held in the demon's sea.
class Island_Sea : public State {
 public:
  void LoadOthers() override {
    constexpr int kFishermanGaveCoin = 45;
    isMorning_ = Story().Bool("IsMorning");
    isFirstTimeHere_ = Story().Int("TheMainStory.LeaveTheIsland") < kFishermanGaveCoin;
  }

  void Awake() override {
    PlayerData::Instance().isEnableMeleeShake = PlayerData::Instance().isSheath = false;
    UIProxy::Call(&UILogicSea::SetDayOn, isMorning_);
    isChallenging_ = false;
    numChallengeSuccess_ = 0;
    Offer("ActivateFish", this, &Island_Sea::ActivateFish);
    Offer("StartChallenge", this, &Island_Sea::StartChallenge);
    Offer("InitSecondChallenge", [this] { Init(kSecond); });
    Offer("TryAgain", this, &Island_Sea::TryAgain);
    Offer("ShowExit", this, &Island_Sea::ShowExit);
    Offer("QuitFishing", this, &Island_Sea::QuitFishing);
    Offer("SetMainScene", [](bool isShown) { FadeParts("mainScene -demonScene", isShown); });
    Offer("SetDemonScene", [](bool isShown) { FadeParts("demonScene -mainScene", isShown); });
  }

  void Start() override {
    UIProxy::Call(&Counter::ShowPicture, "fish");
    if (isFirstTimeHere_) UIProxy::Call(&UILogicSea::InitChallenge, kExercise, false);
    else Init(kFirst);
  }

  void Update() override {
    if (!isChallenging_) return;
    if (UIProxy::Call(&UILogicSea::IsChallengeCompleted)) return CompleteChallenge();
    if (isFirstTimeHere_) return;
    currentChallengeTime_ += Time::delta;
    float left = 1 - float(currentChallengeTime_) / challenge_.seconds;
    UIProxy::Call(&Counter::SetTime, std::max(left, 0.f));
    if (left <= 0) FailChallenge();
  }

 private:
  void Init(Challenge challenge) {
    challenge_ = challenge;
    UIProxy::Call(&UILogicSea::InitChallenge, challenge.fish, true);
  }

  void ActivateFish(bool isActive) {
    isChallenging_ = isActive && !UIProxy::Call(&UILogicSea::IsChallengeCompleted);
    UIProxy::Call(&UILogicSea::ActivateChallenge, isActive);
    UIProxy::Call(&Counter::SetUIActive, isChallenging_);
  }

  void StartChallenge() {
    constexpr double kThreeTwoOne = 3;
    UIProxy::Call(&Counter::ShowCountDown);
    After(kThreeTwoOne, [this] {
      currentChallengeTime_ = 0;
      ActivateFish(true);
    });
  }

  void CompleteChallenge() {
    constexpr double kPride = 3;
    isChallenging_ = false;
    UIProxy::Call(&Counter::SetUIActive, false);
    if (!Store::Instance().IsItemAcquired("Fish")) Store::Instance().AddItem("Fish", isFirstTimeHere_, 1, true);
    if (isFirstTimeHere_) return;
    ++numChallengeSuccess_;
    After(kPride, [this] {
      if (numChallengeSuccess_ == 1) return Dialogue::Start("SideQuests/FishingMaster/StartChallenge2");
      Dialogue::Start("SideQuests/FishingMaster/CompletedChallenge");
      ShowExit();
    });
  }

  void FailChallenge() {
    isChallenging_ = false;
    UIProxy::Call(&Counter::SetUIActive, false);
    UIProxy::Call(&UILogicSea::ActivateChallenge, false);
    SlicesPoolManager::Instance().ResetAll();
    After(2, [] { Dialogue::Start("SideQuests/FishingMaster/FailedChallenge"); });
  }

  // The challenge that was lost.
  void TryAgain() {
    bool hasWon = numChallengeSuccess_ > 0;
    Init(hasWon ? kSecond : kFirst);
    After(2, [=] {
      Dialogue::Start(hasWon ? "SideQuests/FishingMaster/StartChallenge2" : "SideQuests/FishingMaster/StartChallenge");
    });
  }

  void ShowExit() { OfferExits(this, {.forward = &Island_Sea::QuitFishing}); }
  void QuitFishing() { FSM::Instance().Switch(isMorning_ ? FSMState::ToBeach : FSMState::ToBeachNight); }

  bool isMorning_ = true, isFirstTimeHere_ = true, isChallenging_ = false;
  Challenge challenge_ = kFirst;
  double currentChallengeTime_ = 0;
  int numChallengeSuccess_ = 0;
};

const KnownState<Island_Sea> known(FSMState::Island_Sea);
const Known<UILogicSea> knownPanel("UILogicSea");
const Known<Fish> knownFish("Fish");

}  // namespace
}  // namespace game
