#include "engine/animation/Animator.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/objects/Calls.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/Display.h"
#include "game/combat/TriggerHandler.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/ScreenBlood.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicVignette.h"
#include "game/screen/UILogic_Cursor.h"

using namespace engine;

namespace game {
namespace {

// One of the queen's children. She springs at the player's eye, takes nothing from him, and dies of one cut.
class SpiderInSceneInTreeHeart : public Component {
 public:
  Event<> onKilled;    // once in her life
  Ref<Object> thread;  // on which she comes down
  Template scratch;    // over the picture, when she has sprung

  void OnCreated() override {
    for (auto& part : object->All<TriggerHandler>()) part->OnTrigger.Subscribe(this, &SpiderInSceneInTreeHeart::Cut);
  }

  // Her clip calls this when she is as near as she comes.
  void Attack() {
    constexpr float kBlood = 0.3f;
    AudioManager::Instance().PlayHitSound(GetHitSoundType::strongAttack);
    Play("spiderAttack");
    Spawn("Basic", scratch, {});
    if (auto blood = First<ScreenBlood>()) blood->Set(kBlood);
    UIProxy::Call(&UILogicVignette::ShowBloodVignette);
    UIProxy::Call(&UILogicCamera::OnHitShaking);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(thread, scratch);
    OPERATIONS(Attack);
  }

 private:
  // The blade takes apart what it crosses; the rest of her falls.
  void Cut(const Blow&) {
    if (std::exchange(isDead_, true)) return;
    constexpr float kAside = 1.6f, kUp = 2.4f, kTumble = 220;
    object->Get<Animator>()->SetEnabled(false);
    thread->SetActive(false);
    for (auto& body : object->All<Body2D>()) {
      body->type = BodyType::Dynamic;
      body->velocity = {Random::Float(-kAside, kAside), Random::Float(0, kUp)};
      body->angularVelocity = Random::Float(-kTumble, kTumble);
    }
    Play("spiderScream");
    onKilled();
  }

  bool isDead_ = false;
};

// Where Gale never misses. Ten of them sit round the heart and spring one after the other. Whoever is cut has a sister
// on the next thread, until ten have been cut.
class SpiderOnTheGroundInTreeHeart : public UILogicBase {
 public:
  Template spider;
  std::vector<Ref<Object>> places;
  Ref<Animator> hand;  // shows how, until somebody has done it
  Calls onDone;        // what follows when all is quiet again

  // Down on their threads, one after the other, or all up again at once. Who was still to come stays away.
  void SetSpiderOnGround(bool isHere) {
    constexpr double kBetween = 0.1;
    KillTweens(kComing);
    for (size_t i = 0; i < places.size(); ++i) {
      if (isHere) ComeLater(i, kBetween * double(i));
      else if (auto one = At(i)) one->object->Get<Animator>()->SetTrigger("Leave");
    }
  }

  // They spring once the talk has ended.
  void SetAttackActive(bool isActive) {
    constexpr double kTalkHasEnded = 0.1;
    isAttacking_ = false;
    if (!isActive) return hand->SetTrigger("Away");
    Sequence().Wait(kTalkHasEnded).Call([this] {
      isAttacking_ = true;
      toNext_ = kBetweenAttacks;
      hand->SetTrigger("Click");
      PlayerData::Instance().isSheath = false;
      SetDisplay(Hides::scene, false);
      UIProxy::Call(&UILogic_Cursor::SetDefaultCursor);
    }).Link(object);
  }

  void OnFrame() override {
    if (!isAttacking_) return;
    constexpr double kBetweenHands = 2;
    if (killed_ == 0 && (sinceHand_ += Time::delta) >= kBetweenHands) {
      sinceHand_ = 0;
      hand->SetTrigger("Click");
    }
    if ((toNext_ -= Time::delta) > 0) return;
    toNext_ = kBetweenAttacks + Random::Float(-kUneven, kUneven);
    SendOne();
  }

  template <class V> static void Describe(V& v) {
    FIELDS(spider, places, hand, onDone);
    OPERATIONS(SetSpiderOnGround, SetAttackActive);
  }

 private:
  static constexpr const char* kComing = "Spiders of the tree's heart";
  static constexpr double kBetweenAttacks = 1;
  static constexpr float kUneven = 0.2f;
  static constexpr int kToKill = 10, kCoins = 5;

  Ref<SpiderInSceneInTreeHeart> At(size_t place) { return places[place]->Get<SpiderInSceneInTreeHeart>(Where::Below); }

  void ComeLater(size_t place, double seconds) {
    Sequence().Wait(seconds).Call([this, place] { AddSpiderToPos(place); }).Link(object).Id(kComing);
  }

  void AddSpiderToPos(size_t place) {
    if (auto before = At(place)) Destroy(before->object);
    Ref<Object> made = Clone(spider.Original(), places[place]);
    made->SetActive(true);
    isAlive_.resize(places.size());
    isAlive_[place] = true;
    made->Get<SpiderInSceneInTreeHeart>()->onKilled.Subscribe(this, [this, place] { Killed(place); });
  }

  // Any of those who live, with equal chance.
  void SendOne() {
    std::vector<size_t> living;
    for (size_t i = 0; i < isAlive_.size(); ++i)
      if (isAlive_[i]) living.push_back(i);
    if (living.empty()) return;
    size_t chosen = living[size_t(Random::Int(0, int(living.size())))];
    At(chosen)->object->Get<Animator>()->SetTrigger("Attack");
  }

  void Killed(size_t place) {
    constexpr double kAway = 2, kQuiet = 2;
    isAlive_[place] = false;
    if (killed_++ == 0) hand->SetTrigger("Away");
    if (killed_ > kToKill) return;
    DropCoins(places[place]->transform.Position());
    if (killed_ < kToKill) return ComeLater(place, kAway);
    isAttacking_ = false;
    RewardController::Instance().AutoPickupItem();
    Sequence().Wait(kQuiet).Call([this] {
      SetDisplay(Hides::scene, true);
      onDone.Run();
    }).Link(object);
  }

  // Now and then one, and with the last spider all that are left.
  void DropCoins(Vec3 from) {
    int count = killed_ == kToKill ? kCoins - dropped_ : dropped_ < kCoins ? Random::Int(0, 2) : 0;
    for (int i = 0; i < count; ++i, ++dropped_) {
      float x = 0.1f * float(killed_ + i) - 0.3f;
      RewardController::Instance().AddCoins(from, {x, -1.4f, 0}, 1);
    }
  }

  std::vector<bool> isAlive_;  // by their places
  bool isAttacking_ = false;
  double toNext_ = 0, sinceHand_ = 0;  // seconds
  int killed_ = 0, dropped_ = 0;
};

const Known<SpiderInSceneInTreeHeart> knownSpider("SpiderInSceneInTreeHeart");
const Known<SpiderOnTheGroundInTreeHeart> knownGround("SpiderOnTheGroundInTreeHeart");

}  // namespace
}  // namespace game
