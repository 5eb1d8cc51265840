#include "engine/tweens/TransformTweens.h"
#include "game/combat/ExecutionManager.h"
#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

constexpr float kSharper = 0.2f;  // an attack, for each thorn that has grown
constexpr float kSprout = 0.2f;   // of its size
constexpr double kGrows = 0.7;    // seconds
constexpr float kLies = 1, kLiesHeadless = 1.5f;
constexpr const char* kBodyThorns[] = {"bodyThorn1", "bodyThorn2", "bodyThorn3", "bodyThorn4"};
constexpr const char* kTailThorns[] = {"tailThorn1", "tailThorn2", "tailThorn3"};

// The taster of a king; what he tasted stayed. He bites and throws thorns from his tail, and once in his life he
// swallows something that lets thorns grow all over him.
class CrazyMouse : public MinionMonsterBase {
 public:
  // Called by its clips.
  void AttackEvent() {
    attacks["bite"].share = (IsBroken("jaw") ? 0.5f : 1) * Sharpness(kBodyThorns);
    Strike("bite");
  }
  void ReleaseThorn() {
    attacks["thorn"].share = Sharpness(kTailThorns);
    Throw("thorn", "tail2");
  }
  void Buff() {
    EnterPhase("IsThornOn");
    for (auto thorn : kBodyThorns) Grow(thorn);
    if (!IsBroken("tail2"))
      for (auto thorn : kTailThorns) Grow(thorn);
  }
  void HeadOff() {
    Vec3 neck = Part("head")->bone->transform.Position();
    ExecutionManager::Instance().BloodAnimation(neck, Quat::FromEuler({-45, 90, 0}),
                                                ExecutionManager::BloodType::headOff);
  }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    OPERATIONS(AttackEvent, ReleaseThorn, Buff, HeadOff);
  }

 protected:
  // The thorns are gone at once, and it was only a mouse.
  void Dead(AttackType type) override {
    for (auto thorn : kBodyThorns) Hide(thorn);
    for (auto thorn : kTailThorns) Hide(thorn);
    FinalKillAndSlowMotion(type, Part("body")->skin->transform.Position());
    Burst();
    FallApart(IsBroken("head") ? kLiesHeadless : kLies);
  }

 private:
  float Sharpness(std::span<const char* const> thorns) {
    auto isGrown = [this](const char* thorn) { return FindBelow(*object, std::string(thorn) + "Skin")->IsShown(); };
    return 1 + kSharper * float(std::count_if(thorns.begin(), thorns.end(), isGrown));
  }
  void Grow(const std::string& thorn) {
    Show(thorn);
    Transform& t = FindBelow(*object, thorn + "Skin")->transform;
    t.SetLocalScale(Vec3{1, 1, 1} * kSprout);
    Scale(&t, 1, kGrows).Ease(OutCirc);
  }
};

const Known<CrazyMouse> known("CrazyMouse");

}  // namespace
}  // namespace game
