#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/Projectile.h"

using namespace engine;

namespace game {
namespace {

// Rosebeth, as her blood remembers her. Whoever makes her stagger puts out all her fires.
class Harpy : public MonsterBase {
 public:
  Ref<ParticleSystem> fireMisslesParticle, feathers;

  // Called by her clips.
  void FireTornado() {
    bool isOnItsWay = tornado_ && tornado_->IsShown();
    if (!isOnItsWay) tornado_ = LetFly("fireTornado", "Ground");
  }
  void StopAllEffect() {
    EndRain();
    fireMisslesParticle->Stop();
    if (tornado_) tornado_->Get<Projectile>()->FadeOut();
    tornado_ = nullptr;
  }
  // With one wing she fights as before; with none she comes nearer on foot when she claws.
  void LoseWing() {
    MusicPhase(++wingsLost_ + 1);
    if (wingsLost_ == 1) return Say("HarpyWithOneWing");
    Say("HarpyOnFoot");
    rootAnimator->SetBool("IsOnFoot", true);
  }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(fireMisslesParticle, feathers);
    OPERATIONS(FireTornado, StopAllEffect, LoseWing);
  }

 protected:
  void ExecutionStart() override {
    StopAllEffect();
    MonsterBase::ExecutionStart();
  }

  // All of her becomes feathers. Among them lies a hand with a ring.
  void FallApart() override {
    Ref<Object> hand = Part("leftHand")->skin;
    for (auto& skin : object->All<Body2D>(Where::Below))
      if (skin->object != hand) skin->object->SetActive(false);
    Remove(hand);
    hand->Get<Body2D>()->velocity = {-2, 2};  // to the middle, where one sees the ring
    feathers->Play();
  }

 private:
  Ref<Object> tornado_;
  int wingsLost_ = 0;
};

const Known<Harpy> known("Harpy");

}  // namespace
}  // namespace game
