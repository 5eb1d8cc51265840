#include "engine/audio/SoundEmitter.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/BossConfigs.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/Kerfline.h"
#include "game/minions/NewEyeMonster.h"

using namespace engine;

namespace game {
namespace {

constexpr float ARMOR_BUFF_CD = 15, WEAPON_BUFF_CD = 15;  // seconds that ice holds
constexpr int NEW_EYE_MONSTER_SIZE = 4;                    // lamps that he can call in one fight

// Where a lamp beside him comes from, and between what it floats.
struct Slot { float from, XMax, XMin; };
constexpr Slot kSlots[] = {{3, 2.3f, 1.6f}, {-3, -1.5f, -2.1f}};

// The coachman before this one, who didn't get down in time. Ice makes him hard or his whip cold for a while, and he feeds
// two lamps from his own life.
class Centaur : public Boss<CentaurConfig> {
 public:
  Template newEyeMonsterFrost;
  Ref<ParticleSystem> iceArmor, iceWeapon, thaw;
  std::vector<Ref<Object>> sharingLife;  // what runs from his heart to a lamp
  Ref<SoundEmitter> running;
  Ref<Object> floor;                     // for what is left of him

  void OnStart() override {
    constexpr float kFirstMeal = 12;  // seconds by which he is hungry before his time
    MonsterBase::OnStart();
    for (auto& action : actions)
      if (action.trigger == "SharingLife") action.last = Time::now - kFirstMeal;
  }

  // Called by his clips.
  void MeleeDamage() {
    bool isIcy = Time::now < weaponBuffUntil_;
    if (isIcy) Sound("FrostMelee");
    Strike(isIcy ? "iceWhip" : "whip");
  }
  void CastWeaponBuff() {
    weaponBuffUntil_ = Time::now + WEAPON_BUFF_CD;
    Freeze(iceWeapon, "whipIce");
  }
  void CastFortificationBuff() {
    armorBuffUntil_ = Time::now + ARMOR_BUFF_CD;
    Freeze(iceArmor, "chestIce");
  }
  void ArrangeNewEyeMonsterFrost();
  void SharingHPToMonster();

  template <class V> static void Describe(V& v) {
    MonsterBase::Describe(v);
    FIELDS(newEyeMonsterFrost, iceArmor, iceWeapon, thaw, sharingLife, running, floor);
    OPERATIONS(MeleeDamage, CastWeaponBuff, CastFortificationBuff, ArrangeNewEyeMonsterFrost, SharingHPToMonster);
  }

 protected:
  void ChildUpdate() override;
  void FallApart() override;
  void ExecutionEnd() override;
  void Vanish() override;

 private:
  void Freeze(const Ref<ParticleSystem>& flakes, const std::string& ice) {
    flakes->Play();
    Show(ice);
  }
  void Thaw(const Ref<ParticleSystem>& flakes, const std::string& ice) {
    flakes->Stop();
    Hide(ice);
  }
  static bool IsAlight(const Ref<NewEyeMonsterFrost>& lamp) { return lamp && !lamp->IsDead(); }
  Ref<NewEyeMonsterFrost> Place(const Slot& slot);

  Ref<NewEyeMonsterFrost> lamps_[2];
  int newEyeMonsterFrostCounter_ = 0;
  double armorBuffUntil_ = -1, weaponBuffUntil_ = -1;
  bool wasHard_ = false, wasCold_ = false;
};

const Known<Centaur> known("Centaur");

// The gallop stops for as long as a blow holds him.
void Centaur::ChildUpdate() {
  bool isHard = Time::now < armorBuffUntil_, isCold = Time::now < weaponBuffUntil_;
  figures["iceArmor"] = isHard ? Figure("damageReduction") : 0;
  if (std::exchange(wasHard_, isHard) && !isHard) Thaw(iceArmor, "chestIce");
  if (std::exchange(wasCold_, isCold) && !isCold) Thaw(iceWeapon, "whipIce");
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
  lamp->SetBorder(slot.XMax, slot.XMin, 0.5f, -0.3f);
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
  auto melt = [this] {
    thaw->Stop();
    sheets.Leave(kFades);
  };
  Sequence().Wait(kThaws).Call(melt).Wait(kFades).Call([this] { PutAway(); }).Link(object);
}

}  // namespace
}  // namespace game
