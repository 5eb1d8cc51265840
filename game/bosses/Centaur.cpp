#include "engine/audio/SoundEmitter.h"
#include "engine/core/Random.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/Kerfline.h"
#include "game/minions/NewEyeMonster.h"

using namespace engine;

namespace game {
namespace {

constexpr float ARMOR_BUFF_CD = 15, WEAPON_BUFF_CD = 15;  // seconds that ice holds
constexpr int NEW_EYE_MONSTER_SIZE = 4;                   // lamps that he can call in one fight

// Where a lamp beside him comes from, and between what it floats.
struct Slot { float from, XMax, XMin; };
constexpr Slot kSlots[] = {{3, 2.3f, 1.5f}, {-3, -1.5f, -2}};

// The coachman before this one, who didn't get down in time. Ice makes him hard or his whip cold for a while, and he
// feeds two lamps from his own life.
class Centaur : public MonsterBase {
 public:
  Template newEyeMonsterFrost;
  Ref<ParticleSystem> iceArmor, iceWeapon, thaw;
  std::vector<Ref<Object>> sharingLife;  // what runs from his heart to a lamp
  Ref<SoundEmitter> running;
  Ref<Object> floor;                     // for what is left of him

  // Called by his clips.
  void MeleeDamage() {
    bool isIcy = whipIce_.IsRunning();
    if (isIcy) Sound("FrostMelee");
    Strike(isIcy ? "iceWhip" : "whip");
  }
  void CastWeaponBuff() { Freeze(whipIce_, WEAPON_BUFF_CD, iceWeapon, "whipIce"); }
  void CastFortificationBuff() { Freeze(chestIce_, ARMOR_BUFF_CD, iceArmor, "chestIce"); }
  void ArrangeNewEyeMonsterFrost();
  void SharingHPToMonster();

  // Called by his wounds. What lightning breaks, his head too, doesn't fall off: it bursts where it is.
  void LosePlate(const std::string& plate) {
    if (isStruck_) Blast(plate);
    else Drop(plate);
  }
  // Whoever has so little left shares it once more at most, and only if he was about to.
  void KeepTheRest() {
    if (!IsReady("SharingLife")) std::erase_if(actions, [](auto& action) { return action.trigger == "SharingLife"; });
  }

  Vec3 CompanionAttack(float damage) override { return MonsterBase::CompanionAttack(ThroughIce(damage)); }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(newEyeMonsterFrost, iceArmor, iceWeapon, thaw, sharingLife, running, floor);
    OPERATIONS(MeleeDamage, CastWeaponBuff, CastFortificationBuff, ArrangeNewEyeMonsterFrost, SharingHPToMonster);
    OPERATIONS(LosePlate, KeepTheRest);
  }

 protected:
  void PartHit(MonsterPart& part, const Blow& blow) override {
    isStruck_ = blow.type == AttackType::lightningStrike;
    Blow felt = blow;
    felt.damage = ThroughIce(blow.damage);
    MonsterBase::PartHit(part, felt);
  }
  std::optional<float> FigureNow(const std::string& name) const override;
  void ChildUpdate() override;
  void FallApart() override;
  void ExecutionEnd() override;
  void Vanish() override;

 private:
  // What the ice on his chest lets through. It covers his head and his plates, too.
  float ThroughIce(float damage) const {
    return chestIce_.IsRunning() ? damage * (1 - Figure("damageReduction")) : damage;
  }
  void Freeze(Tween& ice, float seconds, const Ref<ParticleSystem>& flakes, const std::string& sheet);
  static bool IsAlight(const Ref<NewEyeMonsterFrost>& lamp) { return lamp && !lamp->IsDead(); }
  Ref<NewEyeMonsterFrost> Place(const Slot& slot);

  Ref<NewEyeMonsterFrost> lamps_[2];
  int newEyeMonsterFrostCounter_ = 0;
  bool isStruck_ = false;  // by lightning, just now
  Tween chestIce_, whipIce_;  // run as long as it holds
};

const Known<Centaur> known("Centaur");

std::optional<float> Centaur::FigureNow(const std::string& name) const {
  if (name == "iceWhipDamage") return Figure("meleeDamage") * Figure("damageIncreased");
  if (name == "iceWhipBlockDamage") return Figure("meleeBlockDamage") * Figure("damageIncreased");
  return {};
}

void Centaur::Freeze(Tween& ice, float seconds, const Ref<ParticleSystem>& flakes, const std::string& sheet) {
  auto melt = [this, flakes, sheet] {
    flakes->Stop();
    Hide(sheet);
  };
  flakes->Play();
  Show(sheet);
  ice.Kill();
  ice = Sequence().Wait(seconds).Call(melt).Link(object);
}

// The gallop stops for as long as a blow holds him.
void Centaur::ChildUpdate() {
  running->Instance().Pause(rootAnimator->speed == 0);
  MonsterBase::ChildUpdate();
}

// ---------------------------------------------------------------- his lamps

// Whoever can't do anything any more makes room for the next.
void Centaur::ArrangeNewEyeMonsterFrost() {
  for (size_t i = 0; i < std::size(lamps_); ++i) {
    if (IsAlight(lamps_[i]) && lamps_[i]->IsCripple()) lamps_[i]->MoveAway();
    if (!IsAlight(lamps_[i])) lamps_[i] = Place(kSlots[i]);
  }
}

Ref<NewEyeMonsterFrost> Centaur::Place(const Slot& slot) {
  constexpr float kSize = 0.75f;
  if (newEyeMonsterFrostCounter_ >= NEW_EYE_MONSTER_SIZE) return nullptr;
  ++newEyeMonsterFrostCounter_;
  Ref<Object> made = Clone(newEyeMonsterFrost.Original());
  Ref<NewEyeMonsterFrost> lamp = made->Get<NewEyeMonsterFrost>(Where::Below);
  made->transform.SetPosition({slot.from, 0.2f, 0});
  made->transform.SetLocalScale({kSize, kSize, kSize});
  lamp->SetBorder(slot.XMax, slot.XMin, 0.23f, -0.5f);
  made->SetActive(true);
  return lamp;
}

// Each meal costs him once, however many eat.
void Centaur::SharingHPToMonster() {
  constexpr float kNourishes = 4;
  constexpr double kSeconds = 0.9;
  bool hasShared = false;
  for (size_t i = 0; i < std::size(lamps_); ++i) {
    Ref<NewEyeMonsterFrost> lamp = lamps_[i];
    if (!IsAlight(lamp)) continue;
    hasShared = true;
    lamp->AddHP(Figure("healingPerSecond") * kNourishes, 1);
    Ref<Object> drops = sharingLife[i];
    drops->transform.SetLocalPosition({});
    drops->Get<ParticleSystem>()->Play();
    Move(&drops->transform, lamp->GetEyeCenterPos(), kSeconds).OnEnd([drops] { drops->Get<ParticleSystem>()->Stop(); });
  }
  if (!hasShared) return;
  Sound("castingShareLife");
  Lose("healingPerSecond");
}

// ---------------------------------------------------------------- his end

// The man falls off, to the right. The horse stands still for the first time.
void Centaur::FallApart() {
  constexpr int kCuts = 3;
  constexpr float kForce = 6, kDrags = 0.8f;
  floor->SetActive(true);
  for (auto& lamp : lamps_)
    if (IsAlight(lamp)) lamp->MoveAway();
  for (auto* stops : {&iceArmor, &iceWeapon}) (*stops)->Stop();
  Ref<Object> man = FindBelow(*object, "body"), chest = Part("body")->skin;
  for (auto& body : man->All<Body2D>(Where::Below)) {
    if (body->object != chest) Remove(body->object);
    body->velocity = {Random::Float(0.8f, 2), Random::Float(0.5f, 2)};
    body->drag = kDrags;
  }
  chest->Get<Body2D>()->velocity = {3, 1};
  sheets.LetGo(Part("body")->sprite);
  Kerfline::ExplodeSprite(chest, kCuts, kForce);
  Drop("horseArmor");
  running->Stop();
  rootAnimator->SetEnabled(true);
  rootAnimator->SetTrigger("Dead");
}

void Centaur::ExecutionEnd() {
  MonsterBase::ExecutionEnd();
  Sound("CentaurWaterHose");
  thaw->Play();
}

// He thaws, and takes his time.
void Centaur::Vanish() {
  constexpr double kThaws = 6;
  constexpr float kFades = 1;
  After(kThaws, [this] { thaw->Stop(); });
  FadeAway(kThaws, kFades);
}

}  // namespace
}  // namespace game
