#include "game/combat/InstantiateOnSlice.h"

#include "engine/core/Signals.h"
#include "engine/pools/Pools.h"
#include "game/combat/CollectSoul.h"
#include "game/combat/SlashTrigger.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<InstantiateOnSlice> known("InstantiateOnSlice");

Ref<Object> Show(Template PoolConfigObjects::*effect, Vec3 at, Quat rotation = {}) {
  return Spawn("Basic", Config<PoolConfigObjects>().*effect, at, rotation);
}

void ScaleBy(const Ref<Object>& effect, float size) {
  if (effect) effect->transform.SetLocalScale(effect->transform.LocalScale() * size);
}

void Shake(const Slash& slash) {
  if (PlayerData::Instance().isEnableMeleeShake) UIProxy::Call(&UILogicCamera::OnMeleeShaking, slash);
}

// Where the middle of the slash, as the player sees it, comes closest to what was touched; a little before it.
Vec3 PointOn(const Collider2D& touched, const Slash& slash) {
  float depth = touched.object->transform.Position().z;
  Vec3 eye = PlayerData::Instance().PlayerPosition, middle = slash.SlashMidPointPos;
  if (Ref<Camera> camera = Camera::Main()) eye = camera->object->transform.Position();
  float near = middle.z - eye.z;
  if (near > 1e-3f) middle = eye + (middle - eye) * ((depth - eye.z) / near);
  return {touched.ClosestPoint(middle), depth - 0.02f};
}

}  // namespace

void InstantiateOnSlice::OnTriggerEnter2D(const Contact2D& contact) {
  if (!contact.other) return;
  Ref<Object> touched = contact.other->object;
  const Slash& slash = PlayerData::Instance().slash;
  Vec3 at = PointOn(*contact.other, slash);
  switch (touched->layer) {
    case Layer::Metal: HitMetal(at, slash); break;
    case Layer::Wood: HitWood(at, slash); break;
    case Layer::Flesh: HitFlesh(at, slash); break;
    case Layer::Destructible: Broadcast(SlashTrigger{at, touched, slash}); break;
    default: return CountStreak(slash);
  }
  HealingOnAttack(at, slash);
  CountStreak(slash);
}

void InstantiateOnSlice::HitMetal(Vec3 at, const Slash& slash) {
  Play("hitMetal");
  Show(&PoolConfigObjects::cutMetalPoolPrefab, at);
  Shake(slash);
}

void InstantiateOnSlice::HitWood(Vec3 at, const Slash& slash) {
  constexpr float kWeak = 0.5f;
  Play(slash.curslashRange <= kWeak ? "swordOnWoodWeak" : "swordOnWood");
  Show(&PoolConfigObjects::cutWood, at);
  Shake(slash);
}

void InstantiateOnSlice::HitFlesh(Vec3 at, const Slash& slash) {
  constexpr float kDeep = 1.5f, kBleeds = 0.3f;
  Play(slash.curslashRange <= kDeep ? "swordOnFlesh" : "cutFlesh");
  float size = SplashSize(slash);
  ScaleBy(Show(&PoolConfigObjects::cutBloodSpark, at), size);
  if (size >= kBleeds) Show(&PoolConfigObjects::bloodDirectional, at, AlongSlash(slash));
  Shake(slash);
}

void InstantiateOnSlice::HealingOnAttack(Vec3 pos, const Slash& slash) {
  constexpr float kLengthOfASoul = 0.9f;
  if (!PlayerData::Instance().isFortificationOn) return;
  int souls = int(slash.curslashRange / kLengthOfASoul + 1e-4f);
  if (souls >= 1) CallIfThere(&CollectSoul::EmitSoul, souls, pos, 0.3f, 0.3f);
}

// One slash is one blow, however much it touches.
void InstantiateOnSlice::CountStreak(const Slash& slash) {
  PlayerData& player = PlayerData::Instance();
  if (player.hasHitATrigger) return;
  ScaleBy(Show(&PoolConfigObjects::sliceHitParticle, slash.SlashMidPointPos), Clamp(slash.curslashRange, 0, 2.2f));
  if (!player.IsBattle()) return;
  player.hasHitATrigger = true;
  if (slash.curslashRange > player.slashBase) ++player.SlashStreak;
}

}  // namespace game
