#include "game/bosses/KnightFireBall.h"

#include "engine/audio/Audio.h"
#include "engine/core/Random.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/AttackingManager.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<KnightFireBall> known("KnightFireBall");

constexpr double kGrows = 3, timeFlyingToPlayer = 0.5;
constexpr double kLooks = 0.1;            // before it leaps; with its flight that is the time that every sign gives
constexpr float kFlash = 0.08f;           // seconds that it shows a cut
constexpr float kSmall = 0.1f;
constexpr Vec3 kBeforeHim{0, -0.3f, 0.5f};
constexpr double kBurst = 1;              // seconds until it goes back to its pool

}  // namespace

void KnightFireBall::OnCreated() {
  size_ = fireBall->transform.LocalScale();
  burningSound_ = CreateInstance("KnightFireBallBurning");
  fireBall->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &KnightFireBall::FireballTrigger);
}

void KnightFireBall::OnEnabled() {
  currentHP_ = MaxHP;
  eyes->SetActive(false);
  fireBall->SetActive(true);
  body->SetEnabled(true);
  burningSound_.Start();
  fireBall->transform.SetLocalScale(size_ * kSmall);
  Scale(&fireBall->transform, size_, kGrows);
  Moving();
}

void KnightFireBall::OnDisabled() {
  burningSound_.Stop();
  look_.Kill();
  KillTweensOf(Ref<Transform>(&object->transform));
  KillTweensOf(Ref<Transform>(&fireBall->transform));
}

void KnightFireBall::OnDestroyed() { burningSound_.Release(); }

// Nobody knows which way it takes, but it always stays in sight.
void KnightFireBall::Moving() {
  float x1 = Random::Float(XMin, XMax), y1 = Random::Float(YMin, YMax);
  float y2 = Random::Float(YMin, YMax), x2 = Random::Float(XMin, XMax);
  double seconds = Random::Float(timeMin, timeMax);
  Tween way = Bezier(&object->transform, {{x1, y1, 0}, {x1, y2, 0}, {x2, y1, 0}}, seconds);
  way.Ease(OutSine).OnEnd([this] { Attack(); });
  look_ = Sequence().Wait(seconds - kLooks).Call([this] { LookAtPlayer(); }).Link(object);
}

void KnightFireBall::LookAtPlayer() {
  eyes->SetActive(true);
  Spawn("Basic", Config<PoolConfigObjects>().incomingAttack, object->transform.Position());
}

void KnightFireBall::Attack() {
  Vec3 goal = PlayerData::Instance().PlayerPosition + kBeforeHim;
  Move(&object->transform, goal, timeFlyingToPlayer).Ease(InCubic).OnEnd([this] { Release(); });
}

void KnightFireBall::Release() {
  constexpr float kBlocked = 0.25f;
  FireBallDestoried();
  AttackingManager::Instance().DamageWithEffect({
      .damage = damage,
      .blockDamage = damage * kBlocked,
      .sound = GetHitSoundType::hit,
      .blockSound = BlockSoundType::spell,
      .onBlock = [this] { UIProxy::Call(&UILogicPlayer::ShowBlockExplosionFixedPoint, fireOnBlock); },
      .onHit = [this] { UIProxy::Call(&UILogicPlayer::ShowHitExplosion, fireOnHit); },
  });
}

void KnightFireBall::FireballTrigger(const Blow& blow) {
  if (currentHP_ <= 0) return;
  currentHP_ -= blow.damage;
  if (currentHP_ <= 0) return FireBallDestoried();
  Ref<SpriteRenderer> core = fireBall->Get<SpriteRenderer>();
  core->material = FindMaterial("Damage");
  flash_.Kill();
  flash_ = Sequence().Wait(kFlash).Call([core] { core->material = nullptr; }).Link(object);
}

void KnightFireBall::FireBallDestoried() {
  currentHP_ = 0;
  look_.Kill();
  KillTweensOf(Ref<Transform>(&object->transform));
  KillTweensOf(Ref<Transform>(&fireBall->transform));
  body->SetEnabled(false);
  fireBall->SetActive(false);
  fireBallDestory->Play();
  Play("KnightFireBallExplosion");
  burningSound_.Stop();
  Despawn(object, kBurst);
}

}  // namespace game
