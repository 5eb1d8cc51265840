#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/Kerfline.h"

using namespace engine;

namespace game {
namespace {

// A haystack with a stolen hoe. As long as his mask is whole, he crosses out his wounds until half of his health is
// back.
class Ninja : public MonsterBase {
 public:
  Ref<Object> NinjaObj, shadow, haystack, ninjaFeather;
  Ref<ParticleSystem> healing;

  // `words` are for the first arm that he loses. When the second goes he always says the same.
  void LoseArm(const NameIn<&Texts::Has>& words) {
    if (++armsLost_ == 1) Say(words);
    else Say("NinjaWithoutArms");
  }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(NinjaObj, shadow, haystack, ninjaFeather, healing);
    OPERATIONS(LoseArm);
  }

 protected:
  void ChildUpdate() override {
    Heal();
    MonsterBase::ChildUpdate();
  }

  // The last blow bursts a haystack that stands in his place. Only a feather is left.
  void FallApart() override {
    constexpr int kCuts = 4;
    constexpr float kForce = 5;
    healing->Stop();
    NinjaObj->SetActive(false);
    shadow->SetActive(false);
    haystack->SetActive(true);
    haystack->transform.SetLocalScale({1, 1, 1});
    Kerfline::ExplodeSprite(haystack, kCuts, kForce);
    ninjaFeather->SetActive(true);
  }
  void UncoverFace() override {}  // he has no face left: the cut straw speaks, and must stay

 private:
  void Heal() {
    float half = maxHP / 2;
    bool heals = !IsBroken("helmet") && currentHP > 0 && currentHP < half;
    if (heals) currentHP = std::min(half, currentHP + Figure("maskHPReg") * float(Time::delta));
    if (heals && currentHP < half) sheets.ReadyToBroken(Part("helmet")->sprite);
    if (heals == std::exchange(isHealing_, heals)) return;
    if (!heals) return healing->Stop();
    healing->Play();
    SayOnce("NinjaHeals");
  }

  bool isHealing_ = false;
  int armsLost_ = 0;
};

const Known<Ninja> known("Ninja");

}  // namespace
}  // namespace game
