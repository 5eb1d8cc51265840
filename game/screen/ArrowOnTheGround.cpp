#include "game/screen/ArrowOnTheGround.h"

#include "engine/audio/Audio.h"
#include "engine/core/Random.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"

using namespace engine;

namespace game {

static const Known<ArrowOnTheGround> known("ArrowOnTheGround");

void ArrowOnTheGround::AwakeInit() {
  Ref<Object> ends[] = {topLeft, topRight, bottomLeft, bottomRight};
  for (size_t i = 0; i < 4; ++i) corners_[i] = ends[i] ? ends[i]->transform.Position() : Vec3{};
  farZ = std::max(corners_[0].y, corners_[1].y), nearZ = std::min(corners_[2].y, corners_[3].y);
  range = std::max(farZ - nearZ, 1e-4f);
  arrowsLoop = CreateInstance("arrow");
}

void ArrowOnTheGround::Release() {
  Stop(autoShootCo), Stop(killShootCo);
  arrowsLoop.Release();
}

Routine ArrowOnTheGround::AutoShootIE(int num) {
  arrowsLoop.Start();
  for (int count = 0; count < num;) {
    count += std::max(numPerWave, 1);
    for (int i = 0; i < numPerWave; ++i) ShotArrow();
    co_await Seconds(0.1);
  }
  arrowsLoop.Stop();
}

void ArrowOnTheGround::ShotArrow() {
  Vec3 start{Random::Float(-1, 1), arrowStartingY, 0};
  Ref<Object> arrow = Spawn("ArrowOnGround", Arrow, start);
  if (!arrow) return;
  Vec3 target = GetRandomPos(), way = target - start;
  arrow->transform.SetLocalScale(CalculateSize(target));
  if (auto sprite = arrow->Get<SpriteRenderer>(Where::Below)) sprite->order = SetSpriteOrder(target);
  arrow->transform.SetEuler({0, 0, std::atan2(way.x, -way.y) / kDegrees});
  Move(&arrow->transform, target, 0.5).Ease(InCubic);
}

Vec3 ArrowOnTheGround::GetRandomPos() const {
  float a = Random::Float(0, 1), b = Random::Float(0, 1), c = Random::Float(0, 1);
  return Lerp(Lerp(corners_[0], corners_[1], a), Lerp(corners_[2], corners_[3], b), c);
}

float ArrowOnTheGround::Depth(Vec3 pos) const { return Clamp01((pos.y - nearZ) / range); }

Vec3 ArrowOnTheGround::CalculateSize(Vec3 pos) const {
  float size = maxSize + (minSize - maxSize) * Depth(pos);
  return {size, size, size};
}

int ArrowOnTheGround::SetSpriteOrder(Vec3 pos) const { return int(std::floor(110 - 100 * Depth(pos))); }

}  // namespace game
