#include "game/bosses/FloatingWeapons.h"

#include <cmath>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/physics/Collider2D.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/AttackingManager.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<FloatingWeapon> known("FloatingWeapon");
const Known<FloatingWeaponManager> knownManager("FloatingWeaponManager");

// To and fro between -most and most, at an even speed.
float PingPong(float angle, float most) { return std::fabs(std::fmod(angle, 4 * most) - 2 * most) - most; }

}  // namespace

void FloatingWeapon::OnCreated() {
  object->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &FloatingWeapon::SwordTrigger);
}

void FloatingWeapon::InitSword(float maxHP, float damage, float blockDamage) {
  swordSR_ = object->Get<SpriteRenderer>();
  currentHP_ = maxHP;
  swordDamage_ = damage;
  swordBlockDamage_ = blockDamage;
}

void FloatingWeapon::FadeIn(float x) {
  Ref<Object> center = object->Parent();
  center->transform.SetLocalPosition({x, center->transform.LocalPosition().y, 0});
  center->SetActive(true);
  swordSR_->color.a = 0;
  Fade(swordSR_, 1, 1);
}

void FloatingWeapon::FadeOutSword() {
  attackSeq_.Kill();
  object->Get<Collider2D>()->SetEnabled(false);
  Fade(swordSR_, 0, 1).OnEnd([center = object->Parent()] { center->SetActive(false); });
}

Vec3 FloatingWeapon::Hover(double at) const {
  float turn = kPi * frequency * float(at);
  return Vec3{std::cos(turn), std::sin(turn), 0} * amplitude;
}

void FloatingWeapon::OnFrame() {
  if (isAttacking_) return;
  float angle = degreesPerSecond * float(Time::now);
  object->transform.SetLocalEuler({0, PingPong(angle, maxYRotationValue), PingPong(angle, maxZRotationValue)});
  object->transform.SetLocalPosition(Hover(Time::now));
}

void FloatingWeapon::Attack() {
  constexpr double kWindsUp = 1, kLunges = 0.3, kStays = 0.1, kReturns = 0.5;
  constexpr double kSign = 0.6;  // seconds before the blow
  constexpr float kEdge = 84, kStray = 0.2f, kBesideTheEye = 0.16f, kNear = -2;
  if (std::exchange(isAttacking_, true)) return;
  Ref<Transform> me = &object->transform;
  Vec3 center = object->Parent()->transform.Position();
  float side = center.x < 0 ? -1 : 1;
  Vec3 eye = Vec3{side * kBesideTheEye, Random::Float(-kStray, kStray), kNear} - center;
  attackSeq_ = Sequence();
  attackSeq_.Append(RotateLocal(me, {0, kEdge, -side * 24}, kWindsUp).Ease(OutCubic))
      .Append(MoveLocal(me, eye, kLunges).Ease(InCubic)).Call([this] { Hit(); }).Wait(kStays)
      .Append(MoveLocal(me, Hover(Time::now + kWindsUp + kLunges + kStays + kReturns), kReturns))
      .Join(RotateLocal(me, {}, kReturns)).Call([this] { isAttacking_ = false; }).Link(object);
  attackSeq_.CallAt(kWindsUp + kLunges - kSign, [this] {
    if (auto knight = First<MonsterBase>()) knight->ShowIncomingAttack(object->transform.Position());
  });
}

void FloatingWeapon::Hit() {
  AttackingManager::Instance().DamageWithEffect({
      .damage = swordDamage_,
      .blockDamage = swordBlockDamage_,
      .sound = GetHitSoundType::Sharp,
      .blockSound = BlockSoundType::physics,
      .onBlock = [] { UIProxy::Call(&UILogicPlayer::ShowBlockSpark); },
      .onHit = [this] { Spawn("Basic", onHit, {}); },
  });
}

// Whoever finds it without health cuts it in two.
void FloatingWeapon::SwordTrigger(const Blow& blow) {
  constexpr double kBare = 0.08;
  Play("KnightHitOnSword");
  if (currentHP_ <= 0) return object->SetTag("Slice");
  currentHP_ -= blow.damage;
  swordSR_->material = FindMaterial("Damage");
  Sequence().Wait(kBare).Call([sprite = swordSR_] { sprite->material = nullptr; }).Link(object);
}

// ---------------------------------------------------------------- all of them

void FloatingWeaponManager::OnStart() {
  for (auto& sword : floatingWeaponArray) sword->InitSword(swordHP, swordDamage, swordBlockDamage);
}

void FloatingWeaponManager::SummonSword(int num) {
  for (int i = 0; i < num; ++i) {
    if (currentSwordIndex_ >= floatingWeaponArray.size()) return;
    for (Side& side : sides_) {
      if (side.HasSword()) continue;
      side.sword = floatingWeaponArray[currentSwordIndex_++];
      side.sword->FadeIn(Random::Float(side.least, side.most));
      break;
    }
  }
}

void FloatingWeaponManager::SetAutoAttack(bool isActive) {
  isAutoAttack_ = isActive;
  for (Side& side : sides_) {
    side.attacks = {.least = attacksAfter, .most = attacksUntil};
    side.attacks.Restart();
  }
}

void FloatingWeaponManager::FadeOutAllSwords() {
  for (Side& side : sides_) {
    if (side.HasSword()) side.sword->FadeOutSword();
    side.sword = nullptr;
  }
}

void FloatingWeaponManager::OnFrame() {
  if (!isAutoAttack_) return;
  for (Side& side : sides_)
    if (side.attacks.IsDue(float(Time::delta)) && side.HasSword()) side.sword->Attack();
}

}  // namespace game
