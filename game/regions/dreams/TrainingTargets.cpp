#include "game/regions/dreams/TrainingTargets.h"

#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "engine/pools/Template.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/screen/Swaying.h"

using namespace engine;

namespace game {
namespace {

// Goes up and comes down, for as long as nobody cuts it.
class Tossed : public Component {
 public:
  float height = 3, period = 3, lag = 0;  // seconds from throw to throw, and to the first
  void OnCreated() override {
    from_ = object->transform.LocalPosition();
    time_ = -lag;
  }
  void OnFrame() override {
    constexpr double kInTheAir = 0.8;  // of the period
    time_ += Time::delta;
    double share = std::fmod(std::max(time_, 0.0) / period, 1.0) / kInTheAir;
    float lift = share < 1 ? float(4 * share * (1 - share)) : 0;
    object->transform.SetLocalPosition(from_ + Vec3{0, height * lift, 0});
    object->transform.SetLocalEuler({0, 0, float(share) * 140 - 70});
  }
  template <class V> static void Describe(V& v) { FIELDS(height, period, lag); }

 private:
  Vec3 from_;
  double time_ = 0;
};

// From now on it only falls, and fades.
void LetFall(Object& target) {
  target.Get<DestructibleSprite>()->indestructible = true;
  if (auto thrown = target.Get<Tossed>()) thrown->SetEnabled(false);
  if (auto dancing = target.Get<Drifting>()) dancing->SetEnabled(false);
  Ref<Body2D> body = target.Get<Body2D>();
  body->type = BodyType::Dynamic;
  body->angularVelocity = Random::Float(-120, 120);
  Fade(target.Get<SpriteRenderer>(), 0, 1.5).Link(&target);
}

// An apple. Only the red ones count; the others are innocent.
class CuttingApple : public Component {
 public:
  bool isRed = true;
  void OnCreated() override { object->Get<DestructibleSprite>()->onSplit.Subscribe(this, &CuttingApple::Split); }
  void Split() {
    LetFall(*object);
    Play("cuttingApple");
    Broadcast(CuttingAppleCount{isRed});
  }
  template <class V> static void Describe(V& v) { FIELDS(isRed); }
};

// A straw mat on its stake. What is left of it can be cut again.
class CuttingMat : public Component {
 public:
  void OnCreated() override { object->Get<DestructibleSprite>()->onSplit.Subscribe(this, &CuttingMat::Split); }
  void Split() {
    Play("cuttingStrawMat");
    Broadcast(CuttingMatCount{});
  }
  template <class V> static void Describe(V&) {}
};

// A leaf. It comes down by itself, in no hurry, from one side to the other.
class CuttingLeave : public Component {
 public:
  Template leafExplosion;  // what it leaves in the air when it is cut
  void OnCreated() override {
    object->Get<DestructibleSprite>()->onSplit.Subscribe(this, &CuttingLeave::Split);
    place_ = {Random::Float(-2.4f, 2.4f), kTop, object->transform.LocalPosition().z};
    speed_ = Random::Float(0.9f, 1.5f);
    phase_ = Random::Float(0, 2 * kPi);
  }
  void OnFrame() override {
    if (isCut_) return;
    constexpr float kSwing = 0.55f, kTilt = 38;
    phase_ += 2.4f * float(Time::delta);
    place_.y -= speed_ * (1 - 0.45f * std::cos(2 * phase_)) * float(Time::delta);
    object->transform.SetLocalPosition(place_ + Vec3{kSwing * std::sin(phase_), 0, 0});
    object->transform.SetLocalEuler({0, 0, kTilt * std::cos(phase_)});
  }
  void Split() {
    isCut_ = true;
    Spawn("LeafExplosion", leafExplosion, object->transform.Position());
    LetFall(*object);
    Broadcast(CuttingLeavesCount{});
  }
  bool IsGone() const { return object->transform.Position().y < -kTop; }
  template <class V> static void Describe(V& v) { FIELDS(leafExplosion); }

 private:
  static constexpr float kTop = 3.4f;
  Vec3 place_;
  float speed_ = 1, phase_ = 0;
  bool isCut_ = false;
};

// Lets leaves fall, never more than a few at once, for as long as somebody could cut them.
class LeavesCollision : public Component {
 public:
  Template colliderGO;
  int completeSize = 10;

  void OnDisabled() override {
    for (auto& leaf : leaves_) Destroy(leaf);
    leaves_.clear();
  }
  void OnFrame() override {
    constexpr double kBetween = 0.55;  // seconds
    std::erase_if(leaves_, [](auto& leaf) {
      auto falling = leaf ? leaf->template Get<CuttingLeave>(Where::Below) : nullptr;
      if (falling && !falling->IsGone()) return false;
      Destroy(leaf);
      return true;
    });
    timer_ += Time::delta;
    if (PlayerData::Instance().isSheath || timer_ < kBetween || int(leaves_.size()) >= completeSize) return;
    timer_ = 0;
    Ref<Object> leaf = Clone(colliderGO.Original(), object);
    leaf->SetActive(true);
    leaves_.push_back(leaf);
  }
  template <class V> static void Describe(V& v) { FIELDS(colliderGO, completeSize); }

 private:
  std::vector<Ref<Object>> leaves_;
  double timer_ = 0;
};

const Known<Tossed> known("Tossed");
const Known<CuttingApple> knownApple("CuttingApple");
const Known<CuttingMat> knownMat("CuttingMat");
const Known<CuttingLeave> knownLeaf("CuttingLeave");
const Known<LeavesCollision> knownLeaves("LeavesCollision");

}  // namespace
}  // namespace game
