/*
 * Lets fish leap at random and counts those that are cut, with or without a clock. Prepare makes
 * the fish for one challenge and leaves them at rest; ActivateFish sets them moving and opens the
 * count. A fish that finds itself cut stops and broadcasts DeadSignal, which Catch adds up.
 * UILogicSea::OnFrame then compares the count and the clock with the challenge and calls Win or
 * Lose.
 */
#include "engine/animation/Animator.h"
#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/Counter.h"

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

  // The duration runs from leap to leap, so kLeap is added to leave the whole random pause under
  // water. With the defaults that makes 2.7 to 4.7 seconds. The timer itself starts at kLeap, so
  // the first leap comes after the pause alone.
  void OnCreated() override { duration_ = Random::Float(timeMin, timeMax) + kLeap; }

  void OnFrame() override {
    if (!isMoving) return;
    timer_ += Time::delta;
    // Die clears isMoving, so the signal goes out once, and ActivateFish doesn't wake a fish that
    // isn't whole.
    if (!IsWhole()) return Die();
    if (timer_ > kLeap) leap->SetActive(false);  // nobody cuts it under water
    if (timer_ < duration_) return;
    timer_ = 0;
    duration_ = Random::Float(timeMin, timeMax) + kLeap;
    RandomMovement();
  }

  // Nobody has cut it yet.
  bool IsWhole() const { return body->IsActive() && fin->IsActive(); }

  void ChangeColor() {
    constexpr Color kColors[] = {{0.69f, 0.77f, 1, 1}, {1, 0.81f, 0.65f, 1}, {0.98f, 0.77f, 1, 1}};
    Color color = kColors[Random::Int(0, 3)];
    for (auto& part : {body, fin}) part->Get<SpriteRenderer>()->color = color;
  }

  // isMoving and isUpsideDown are left out because Prepare sets them on each clone.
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
    // In the demon's sea the height is mirrored: 0.5 becomes -0.5, and the negative scale below
    // turns the fish over to match.
    object->transform.SetPosition({Random::Float(-kAside, kAside), up * Random::Float(minY, maxY), place.z});
    object->transform.SetLocalScale({side, up, 1});
    leap->SetActive(true);
    sparkle->Play();
    rootAnimator->SetTrigger("Move");
  }

  // What the blade has missed falls with the rest.
  void Die() {
    isMoving = false;
    // The animator has to let go before physics can take over the parts that are left.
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

struct Challenge {
  int fish;
  float seconds = 0;  // none: without a clock
  // Challenges are told apart by their numbers, so two with the same fish and seconds would count
  // as one in Win and TryAgain.
  bool operator==(const Challenge&) const = default;
};
constexpr Challenge kExercise{3}, kFirst{10, 30}, kSecond{15, 20};

// The sea between the island and the town. On the way over one learns to fish with a sword; later the fisherman makes a
// contest of it, the second half of which is held in the demon's sea.
class UILogicSea : public UILogicBase {
 public:
  Ref<Object> demonScene;
  Template fishPrefab;

  void OnStart() override {
    constexpr int kFishermanGaveCoin = 45;
    bool isOnTheWayOver = Use<StoryStore>().Int("TheMainStory.LeaveTheIsland") < kFishermanGaveCoin;
    UIProxy::Call(&Counter::ShowPicture, "fish");
    Prepare(isOnTheWayOver ? kExercise : kFirst);
  }

  void OnFrame() override {
    if (!isChallenging_) return;
    // Asked before the clock, so the last fish still wins in the frame in which time runs out.
    if (caught_ == challenge_.fish) return Win();
    if (challenge_.seconds == 0) return;
    passed_ += Time::delta;
    // The share of time left, from 1 down to 0: after 7.5 of 30 seconds it is 0.75.
    float left = 1 - float(passed_) / challenge_.seconds;
    UIProxy::Call(&Counter::SetTime, std::max(left, 0.f));
    if (left <= 0) Lose();
  }

  void ActivateFish(bool isActive) {
    // With the full catch made, waking the fish again doesn't reopen the challenge, and the
    // counter stays hidden.
    isChallenging_ = isActive && caught_ < challenge_.fish;
    for (auto& fish : fish_) fish->isMoving = isActive && fish->IsWhole();
    if (isActive) ShowCount();
    UIProxy::Call(&Counter::SetUIActive, isChallenging_);
  }

  void StartChallenge() {
    constexpr double kThreeTwoOne = 3;
    UIProxy::Call(&Counter::ShowCountDown);
    Sequence().Wait(kThreeTwoOne).Call([this] {
      // The clock is reset here and not in ActivateFish, so fish that are stopped and set moving
      // again go on with the time already used.
      passed_ = 0;
      ActivateFish(true);
    }).Link(object);
  }
  // What has been cut is cleared away.
  void ResetChallenge() { SlicesPoolManager::Instance().ResetAll(); }
  void InitSecondChallenge() { Prepare(kSecond); }

  // The challenge that was lost.
  void TryAgain() {
    Prepare(challenge_);
    Say(challenge_ == kSecond ? "StartChallenge2" : "StartChallenge", 2);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(fishPrefab, demonScene);
    OPERATIONS(ActivateFish, StartChallenge, ResetChallenge, InitSecondChallenge, TryAgain);
  }

 protected:
  void AwakeInit() override {
    PlayerData::Instance().isEnableMeleeShake = PlayerData::Instance().isSheath = false;
    Subscribe<Fish::DeadSignal>(this, &UILogicSea::Catch);
  }

 private:
  void Prepare(Challenge challenge) {
    challenge_ = challenge;
    caught_ = 0;
    ResetChallenge();
    for (auto& fish : fish_) Destroy(fish->object);
    fish_.clear();
    for (int i = 0; i < challenge.fish; ++i) {
      Ref<Object> made = Clone(fishPrefab.Original());
      made->SetActive(true);
      Ref<Fish> fish = made->Get<Fish>();
      fish->isMoving = false;
      // Read once for each clone, so the demon's scene has to be switched on before
      // InitSecondChallenge is called.
      fish->isUpsideDown = demonScene->IsActive();
      if (challenge.seconds > 0) fish->ChangeColor();
      fish_.push_back(fish);
    }
  }

  void Catch(const Fish::DeadSignal&) {
    ++caught_;
    Play("waterSplash");
    ShowCount();
  }
  void ShowCount() { UIProxy::Call(&Counter::SetNum, challenge_.fish - caught_); }

  void Win() {
    constexpr float kPride = 3;
    bool isExercise = challenge_ == kExercise;
    // The count stays equal to the goal until the next Prepare, so without this Win would run
    // again every frame.
    isChallenging_ = false;
    UIProxy::Call(&Counter::SetUIActive, false);
    if (!Store::Instance().IsItemAcquired("Fish")) Store::Instance().AddItem("Fish", isExercise, 1, true);
    if (!isExercise) Say(challenge_ == kFirst ? "StartChallenge2" : "CompletedChallenge", kPride);
  }

  void Lose() {
    // Stops clock and fish but keeps the count; TryAgain sets that back through Prepare.
    ActivateFish(false);
    ResetChallenge();
    Say("FailedChallenge", 2);
  }

  void Say(const std::string& talk, double later) {
    // Put together now and captured by value, because the talk is a reference that may be gone
    // when the wait is over.
    std::string title = "SideQuests/FishingMaster/" + talk;
    Sequence().Wait(later).Call([title] { Dialogue::Start(title); }).Link(object);
  }

  std::vector<Ref<Fish>> fish_;
  Challenge challenge_ = kExercise;
  int caught_ = 0;
  double passed_ = 0;  // seconds
  bool isChallenging_ = false;
};

const Known<UILogicSea> known("UILogicSea");
const Known<Fish> knownFish("Fish");

}  // namespace
}  // namespace game
