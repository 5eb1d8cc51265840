#include <algorithm>

#include "engine/audio/SoundEmitter.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/BossConfigs.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/Hovering.h"
#include "game/combat/Kerfline.h"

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

  void OnStart() override {
    constexpr float kFirstMeal = 12;  // seconds by which he is hungry before his time
    MonsterBase::OnStart();
    for (auto& action : actions)
      if (action.trigger == "SharingLife") action.last = Time::now - kFirstMeal;
  }

  // Called by his clips.
  void MeleeDamage() { Strike(Time::now < weaponBuffUntil_ ? "iceWhip" : "whip"); }
  void CastWeaponBuff() {
    weaponBuffUntil_ = Time::now + WEAPON_BUFF_CD;
    iceWeapon->Play();
  }
  void CastFortificationBuff() {
    armorBuffUntil_ = Time::now + ARMOR_BUFF_CD;
    iceArmor->Play();
  }
  void ArrangeNewEyeMonsterFrost();
  void SharingHPToMonster();

  template <class V> static void Describe(V& v) {
    MonsterBase::Describe(v);
    FIELDS(newEyeMonsterFrost, iceArmor, iceWeapon, thaw, sharingLife, running);
    OPERATIONS(MeleeDamage, CastWeaponBuff, CastFortificationBuff, ArrangeNewEyeMonsterFrost, SharingHPToMonster);
  }

 protected:
  void ChildUpdate() override;
  void FallApart() override;
  void ExecutionEnd() override;
  void Vanish() override;

 private:
  // A lamp beside him; it may be dead, or have lost everything that it could do.
  struct Lamp { Ref<Object> object; Ref<Monster> eye; };
  static bool IsCripple(const Monster& eye);
  void MoveAway(Lamp& lamp, float to);

  Lamp lamps_[2];
  int newEyeMonsterFrostCounter_ = 0;
  double armorBuffUntil_ = -1, weaponBuffUntil_ = -1;
};

const Known<Centaur> known("Centaur");

// The gallop stops for as long as a blow holds him.
void Centaur::ChildUpdate() {
  bool isHard = Time::now < armorBuffUntil_, isCold = Time::now < weaponBuffUntil_;
  figures["iceArmor"] = isHard ? Figure("damageReduction") : 0;
  if (!isHard) iceArmor->Stop();
  if (!isCold) iceWeapon->Stop();
  running->Instance().Pause(rootAnimator->speed == 0);
  MonsterBase::ChildUpdate();
}

// ---------------------------------------------------------------- his lamps

bool Centaur::IsCripple(const Monster& eye) {
  auto isGone = [&](const char* fan) { return eye.Parts().at(fan).left <= 0; };
  return isGone("A1") && isGone("B1") && isGone("C1");
}

void Centaur::MoveAway(Lamp& lamp, float to) {
  if (!lamp.object) return;
  lamp.eye->object->Get<Hovering>()->Stop();
  Move(&lamp.eye->object->transform, Axis::X, to * 1.4f, 1).OnEnd([object = lamp.object] { object->SetActive(false); });
  lamp = {};
}

void Centaur::ArrangeNewEyeMonsterFrost() {
  for (size_t i = 0; i < std::size(lamps_); ++i) {
    Lamp& lamp = lamps_[i];
    const Slot& slot = kSlots[i];
    if (lamp.object && !lamp.eye->isDead && IsCripple(*lamp.eye)) MoveAway(lamp, slot.from);
    if (lamp.object && !lamp.eye->isDead) continue;
    lamp = {};
    if (newEyeMonsterFrostCounter_ >= NEW_EYE_MONSTER_SIZE) continue;
    ++newEyeMonsterFrostCounter_;
    lamp.object = Clone(newEyeMonsterFrost.Original());
    lamp.eye = lamp.object->Get<Monster>(Where::Below);
    lamp.object->transform.SetPosition({slot.from, 0.2f, 0});
    lamp.eye->object->Get<Hovering>()->SetBorder(slot.XMax, slot.XMin, 0.5f, -0.3f);
    lamp.object->SetActive(true);
  }
}

// Each meal costs him once, however many eat.
void Centaur::SharingHPToMonster() {
  constexpr float kNourishes = 4;
  constexpr double kSeconds = 0.9;
  bool hasShared = false;
  for (size_t i = 0; i < std::size(lamps_); ++i) {
    Lamp& lamp = lamps_[i];
    if (!lamp.object || lamp.eye->isDead) continue;
    hasShared = true;
    lamp.eye->currentHP = std::min(lamp.eye->maxHP, lamp.eye->currentHP + Figure("healingPerSecond") * kNourishes);
    Ref<Object> drops = sharingLife[i];
    drops->transform.SetLocalPosition({});
    drops->Get<ParticleSystem>()->Play();
    Move(&drops->transform, lamp.eye->object->transform.Position(), kSeconds).OnEnd([drops] { drops->Get<ParticleSystem>()->Stop(); });
  }
  if (!hasShared) return;
  Sound("castingShareLife");
  Lose("healingPerSecond");
}

// ---------------------------------------------------------------- his end

// The man falls off. The horse stands still for the first time.
void Centaur::FallApart() {
  constexpr int kCuts = 3;
  constexpr float kForce = 6;
  for (size_t i = 0; i < std::size(lamps_); ++i) MoveAway(lamps_[i], kSlots[i].from);
  for (auto* stops : {&iceArmor, &iceWeapon}) (*stops)->Stop();
  Ref<Object> man = FindBelow(*object, "body"), chest = Part("body")->skin;
  for (auto& body : man->All<Body2D>(Where::Below))
    if (body->object != chest) Remove(body->object);
  sheets.LetGo(Part("body")->sprite);
  Kerfline::ExplodeSprite(chest, kCuts, kForce);
  for (const char* part : {"horseArmor", "collar"}) Drop(part);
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
