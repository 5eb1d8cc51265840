#include "game/combat/Landing.h"

#include "engine/audio/SoundEmitter.h"
#include "engine/pools/Pools.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<Landing> known("Landing");

const Template& EffectOf(Layer layer) {
  auto& effects = Config<PoolConfigObjects>();
  if (layer == Layer::Metal) return effects.landedMetal;
  return layer == Layer::Wood ? effects.landedWood : effects.landedPaper;
}

}  // namespace

void Landing::OnFrame() {
  if (isDown_) return;
  Ref<Body2D> body = object->Get<Body2D>();
  Ref<Collider2D> shape = object->Get<Collider2D>();
  Ref<Camera> camera = Camera::Main();
  if (!body || body->type != BodyType::Dynamic || !shape || !camera) return;
  Rect box = shape->WorldBounds();
  Vec2 top{box.Centre().x, box.y + box.height};
  bool isBelow = camera->WorldToScreen({top, object->transform.Position().z}).y < 0;
  if (isBelow && isFalling_) Land(top);
  isFalling_ |= !isBelow;
}

void Landing::OnCollisionBegin2D(const Contact2D& contact) {
  constexpr float kTouchesSoftly = 0.8f;  // units a second
  if (isFalling_ && !isDown_ && contact.speed > kTouchesSoftly) Land(contact.point);
}

// The larger it is, the louder. Chips make no sound.
void Landing::Land(Vec2 at) {
  constexpr float kChip = 0.25f, kLarge = 1.2f;  // units across
  isDown_ = true;
  Rect box = object->Get<Collider2D>()->WorldBounds();
  float size = std::sqrt(box.width * box.height);
  if (size < kChip) return;
  float weight = std::min(size / kLarge, 1.0f);
  Ref<Object> effect = Spawn("Basic", EffectOf(object->layer), {at, object->transform.Position().z - 0.02f});
  if (auto sound = effect ? effect->Get<SoundEmitter>() : nullptr) sound->Instance().SetVolume(weight);
  const PlayerData& player = PlayerData::Instance();
  if (weight == 1 && player.isEnableMeleeShake) UIProxy::Call(&UILogicCamera::OnMeleeShaking, player.slash);
}

}  // namespace game
