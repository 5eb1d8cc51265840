#include "engine/audio/SoundEmitter.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "game/bosses/FloatingWeapons.h"
#include "game/bosses/MonsterBase.h"

using namespace engine;

namespace game {
namespace {

constexpr char kSkillPool[] = "KnightSkillPool";

// The guard of a corridor that no longer exists. Behind his shield he heals; without it he takes the sword in both
// hands. The swords of those who stood there before him help.
class Knight : public MonsterBase {
 public:
  Template fireBall, floatingWeapons;
  Ref<ParticleSystem> HealingAura, fireBuff;
  Ref<SoundEmitter> healingLoopSound;

  void OnCreated() override;
  void OnStart() override {}  // he wakes up first

  // Called by his clips and parts.
  void StartFight();
  void ShieldUp();
  void CrackShield();
  void BreakShield();
  void SummonSword(int num) { swords_->SummonSword(num); }
  void SummonFireBall(const std::string& at);
  void FireBuffInit();
  void TwohandedSlashDamage() { Strike(Time::now < buffedUntil_ ? "fireSlash" : "twoHandedSlash"); }
  Vec3 CompanionAttack(float damage) override;

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(fireBall, floatingWeapons, HealingAura, fireBuff, healingLoopSound);
    OPERATIONS(StartFight, ShieldUp, CrackShield, BreakShield);
    OPERATIONS(SummonSword, SummonFireBall, FireBuffInit, TwohandedSlashDamage);
  }

 protected:
  std::optional<float> FigureNow(const std::string& name) const override;
  void ChildUpdate() override;
  void ExecutionStart() override;
  void FallApart() override;

 private:
  void ShieldDown();

  Ref<FloatingWeaponManager> swords_;
  bool isShieldUp_ = false;
  float shieldUpTimer_ = 0, shieldUpDuration_ = 0;
  double buffedUntil_ = -1;
};

const Known<Knight> known("Knight");

void Knight::OnCreated() {
  MonsterBase::OnCreated();
  shieldUpDuration_ = Figure("shieldUpDuration");
  swords_ = Bring(floatingWeapons)->Get<FloatingWeaponManager>();
}

void Knight::StartFight() {
  BeginBattle();
  StartBattle();
  swords_->SetAutoAttack(true);
}

std::optional<float> Knight::FigureNow(const std::string& name) const {
  if (name == "fireSlashDamage") return Figure("twoHandedSlashDamage") + Figure("buffDamage");
  if (name == "fireSlashBlockDamage") return Figure("twoHandedSlashBlockDamage") + Figure("buffDamage");
  return {};
}

// ---------------------------------------------------------------- the shield

void Knight::ChildUpdate() {
  if (isShieldUp_ && currentHP > 0) {
    shieldUpTimer_ += float(Time::delta);
    currentHP = std::min(maxHP, currentHP + Figure("hpGenPerSecond") * float(Time::delta));
    if (shieldUpTimer_ >= shieldUpDuration_) ShieldDown();
  }
  MonsterBase::ChildUpdate();
}

void Knight::ShieldUp() {
  if (IsBroken("shield")) return;
  constexpr float kWaitsLonger = 1.6f;  // seconds between two blows
  isShieldUp_ = true;
  shieldUpTimer_ = 0;
  actionInterval = Figure("actionInterval") + kWaitsLonger;
  EnterPhase("ShieldUp");
  HealingAura->Play();
  healingLoopSound->Play();
  Sound("KnightHealing");
}

void Knight::ShieldDown() {
  if (!std::exchange(isShieldUp_, false)) return;
  actionInterval = Figure("actionInterval");
  EnterPhase("");
  HealingAura->Stop();
  healingLoopSound->Stop();
}

// The half that is left covers nobody who kneels; but the blow that made him kneel doesn't end it at once.
void Knight::CrackShield() {
  if (shieldUpTimer_ > 0) ShieldDown();
}

void Knight::BreakShield() {
  ShieldDown();
  EnterPhase("ShieldBreak");
  StaggerEvent();
}

// Companions strike what he hides behind, and he feels that, too.
Vec3 Knight::CompanionAttack(float damage) {
  const char* cover = IsBroken("shield") ? "shieldBreak" : "shield";
  if (IsBroken(cover)) return MonsterBase::CompanionAttack(damage);
  MonsterPart& door = *Part(cover);
  currentHP -= damage;
  PartHit(door, {damage, AttackType::companion});
  return door.skin->transform.Position();
}

void Knight::SummonFireBall(const std::string& at) {
  if (isDead) return;  // what he had begun comes to nothing
  if (Object* place = FindBelow(*object, at)) Spawn(kSkillPool, fireBall, place->transform.Position());
}

void Knight::FireBuffInit() {
  constexpr double kBurns = 12;
  buffedUntil_ = Time::now + kBurns;
  fireBuff->Play();
  After(kBurns, [this] { fireBuff->Stop(); });
}

// ---------------------------------------------------------------- his end

void Knight::ExecutionStart() {
  ShieldDown();
  swords_->SetAutoAttack(false);
  swords_->FadeOutAllSwords();
  DespawnAll(kSkillPool);
  MonsterBase::ExecutionStart();
}

// The eyes go out. Then the steel falls in order of rank, arms, legs, head, and the cape over all of it: nobody was
// inside.
void Knight::FallApart() {
  constexpr double kLooks = 0.35, kApart = 0.22;
  static const std::vector<std::vector<const char*>> kRanks = {
      {"swordOneHand", "swordTwoHand", "shield", "shieldBreak"},
      {"rightHand", "rightArm", "rightShoulder", "leftArm", "leftShoulder"},
      {"rightFoot", "rightleg", "rightThigh", "leftFoot", "leftLeg", "leftLegArmor", "leftThigh"},
      {"head"},
      {"scarf", "collar", "midCloth", "rightLegCloth"},
      {"upperBody", "lowerBody"},
  };
  fireBuff->Stop();
  Hide("eyes");
  Sequence fall;
  fall.Wait(kLooks);
  for (auto& rank : kRanks) {
    fall.Call([this, &rank] {
      for (const char* part : rank) Drop(part);
      Sound("FadeInMetalCollision");
    }).Wait(kApart);
  }
  fall.Call([this] { SpreadOverAll("cape", {1.3f, 0.3f}, 0.5f); }).Link(object);
  Speak("KinghtDeadText");
}

}  // namespace
}  // namespace game
