#include "game/combat/InstantiateOnSlice.h"

#include "engine/core/Signals.h"
#include "engine/pools/Pools.h"
#include "game/combat/CollectSoul.h"
#include "game/combat/PoolConfigObjects.h"
#include "game/combat/SlashTrigger.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

namespace game {
namespace {

const engine::Known<InstantiateOnSlice> known("InstantiateOnSlice");

engine::Ref<engine::Object> Show(engine::Template PoolConfigObjects::*effect, engine::Vec3 at, engine::Quat rotation = {}) {
  return engine::Spawn("Basic", Config<PoolConfigObjects>().*effect, at, rotation);
}

void ScaleBy(const engine::Ref<engine::Object>& effect, float size) {
  if (effect) effect->transform.SetLocalScale(effect->transform.LocalScale() * size);
}

void Shake() {
  if (PlayerData::Instance().isEnableMeleeShake) UIProxy::Call(&UILogicCamera::OnMeleeShaking);
}

// Where the middle of the slash, as the player sees it, comes closest to what was touched; a little before it.
engine::Vec3 PointOn(const engine::Collider2D& touched) {
  const PlayerData& player = PlayerData::Instance();
  float depth = touched.object->transform.Position().z;
  engine::Vec3 eye = player.PlayerPosition, middle = player.SlashMidPointPos;
  if (engine::Ref<engine::Camera> camera = engine::Camera::Main()) eye = camera->object->transform.Position();
  float near = middle.z - eye.z;
  if (near > 1e-3f) middle = eye + (middle - eye) * ((depth - eye.z) / near);
  return {touched.ClosestPoint(middle), depth - 0.02f};
}

}  // namespace

void InstantiateOnSlice::OnTriggerEnter2D(const engine::Contact2D& contact) {
  if (!contact.other) return;
  engine::Ref<engine::Object> touched = contact.other->object;
  engine::Vec3 at = PointOn(*contact.other);
  switch (touched->layer) {
    case engine::Layer::Metal: HitMetal(at); break;
    case engine::Layer::Wood: HitWood(at); break;
    case engine::Layer::Flesh: HitFlesh(at); break;
    case engine::Layer::Destructible: engine::Broadcast(SlashTrigger{at, touched}); break;
    default: return CountStreak();
  }
  HealingOnAttack(at);
  CountStreak();
}

void InstantiateOnSlice::HitMetal(engine::Vec3 at) {
  Play(&AudioConfig::hitMetal);
  Show(&PoolConfigObjects::cutMetalPoolPrefab, at);
  Shake();
}

void InstantiateOnSlice::HitWood(engine::Vec3 at) {
  constexpr float kWeak = 0.5f;
  Play(PlayerData::Instance().curslashRange <= kWeak ? &AudioConfig::swordOnWoodWeak : &AudioConfig::swordOnWood);
  Show(&PoolConfigObjects::cutWood, at);
  Shake();
}

void InstantiateOnSlice::HitFlesh(engine::Vec3 at) {
  const PlayerData& player = PlayerData::Instance();
  constexpr float kDeep = 1.5f, kBleeds = 0.3f;
  Play(player.curslashRange <= kDeep ? &AudioConfig::swordOnFlesh : &AudioConfig::cutFlesh);
  float size = engine::Clamp(0.5f / player.slashMaxRange * player.curslashRange + 0.1f, 0.1f, 0.5f);
  ScaleBy(Show(&PoolConfigObjects::cutBloodSpark, at), size);
  if (size >= kBleeds) Show(&PoolConfigObjects::bloodDirectional, at, engine::Quat::FromEuler({0, 0, 90 - player.SlashAngle}));
  Shake();
}

void InstantiateOnSlice::HealingOnAttack(engine::Vec3 pos) {
  const PlayerData& player = PlayerData::Instance();
  constexpr float kLengthOfASoul = 0.9f;
  int souls = int(player.curslashRange / kLengthOfASoul + 1e-4f);
  if (player.isFortificationOn && souls >= 1) CallIfThere(&CollectSoul::EmitSoul, souls, pos, 0.3f, 0.3f);
}

// One slash is one blow, however much it touches.
void InstantiateOnSlice::CountStreak() {
  PlayerData& player = PlayerData::Instance();
  if (player.hasHitATrigger) return;
  ScaleBy(Show(&PoolConfigObjects::sliceHitParticle, player.SlashMidPointPos), engine::Clamp(player.curslashRange, 0, 2.2f));
  if (!player.IsBattle()) return;
  player.hasHitATrigger = true;
  if (player.curslashRange > player.slashBase) ++player.SlashStreak;
}

}  // namespace game
