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

void Shake() {
  if (PlayerData::Instance().isEnableMeleeShake) UIProxy::Call(&UILogicCamera::OnMeleeShaking);
}

// Where the middle of the slash, as the player sees it, comes closest to what was touched; a little before it.
Vec3 PointOn(const Collider2D& touched) {
  float depth = touched.object->transform.Position().z;
  Vec3 eye = PlayerData::Instance().PlayerPosition, middle = Slash::Last().SlashMidPointPos;
  if (Ref<Camera> camera = Camera::Main()) eye = camera->object->transform.Position();
  float near = middle.z - eye.z;
  if (near > 1e-3f) middle = eye + (middle - eye) * ((depth - eye.z) / near);
  return {touched.ClosestPoint(middle), depth - 0.02f};
}

}  // namespace

void InstantiateOnSlice::OnTriggerEnter2D(const Contact2D& contact) {
  if (!contact.other) return;
  Ref<Object> touched = contact.other->object;
  Vec3 at = PointOn(*contact.other);
  switch (touched->layer) {
    case Layer::Metal: HitMetal(at); break;
    case Layer::Wood: HitWood(at); break;
    case Layer::Flesh: HitFlesh(at); break;
    case Layer::Destructible: Broadcast(SlashTrigger{at, touched}); break;
    default: return CountStreak();
  }
  HealingOnAttack(at);
  CountStreak();
}

void InstantiateOnSlice::HitMetal(Vec3 at) {
  Play("hitMetal");
  Show(&PoolConfigObjects::cutMetalPoolPrefab, at);
  Shake();
}

void InstantiateOnSlice::HitWood(Vec3 at) {
  constexpr float kWeak = 0.5f;
  Play(Slash::Last().curslashRange <= kWeak ? "swordOnWoodWeak" : "swordOnWood");
  Show(&PoolConfigObjects::cutWood, at);
  Shake();
}

void InstantiateOnSlice::HitFlesh(Vec3 at) {
  constexpr float kDeep = 1.5f, kBleeds = 0.3f;
  Play(Slash::Last().curslashRange <= kDeep ? "swordOnFlesh" : "cutFlesh");
  float size = SplashSize();
  ScaleBy(Show(&PoolConfigObjects::cutBloodSpark, at), size);
  if (size >= kBleeds) Show(&PoolConfigObjects::bloodDirectional, at, AlongSlash());
  Shake();
}

void InstantiateOnSlice::HealingOnAttack(Vec3 pos) {
  constexpr float kLengthOfASoul = 0.9f;
  if (!PlayerData::Instance().isFortificationOn) return;
  int souls = int(Slash::Last().curslashRange / kLengthOfASoul + 1e-4f);
  if (souls >= 1) CallIfThere(&CollectSoul::EmitSoul, souls, pos, 0.3f, 0.3f);
}

// One slash is one blow, however much it touches.
void InstantiateOnSlice::CountStreak() {
  PlayerData& player = PlayerData::Instance();
  if (player.hasHitATrigger) return;
  const Slash& slash = Slash::Last();
  ScaleBy(Show(&PoolConfigObjects::sliceHitParticle, slash.SlashMidPointPos), Clamp(slash.curslashRange, 0, 2.2f));
  if (!player.IsBattle()) return;
  player.hasHitATrigger = true;
  if (slash.curslashRange > player.slashBase) ++player.SlashStreak;
}

}  // namespace game
