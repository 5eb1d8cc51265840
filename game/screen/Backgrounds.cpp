#include "game/screen/Backgrounds.h"

#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"

using namespace engine;

namespace game {
namespace {

const Known<MovingBG> known("MovingBG");
const Known<ScrollingBG> knownSingle("ScrollingBG");
const Known<ScrollingBGYAxis> knownUpright("ScrollingBGYAxis");
const Known<MovingCutSceneImage> knownImage("MovingCutSceneImage");
const Known<MovingBGTest> knownTest("MovingBGTest");

// The next place on a way from `-tile` to `end` that closes into a ring.
float Onwards(float place, float by, float tile, float end) {
  float whole = end + tile;
  if (whole <= 0) return place;
  float u = tile + place + by;
  return Clamp(u - whole * std::floor(u / whole), 0, whole) - tile;
}

// Cuts a pixel off its left and off its right side.
void Trim(SpriteRenderer& sheet) {
  Rect box = sheet.LocalBounds();
  float left = box.x + sheet.picture.Unit(), right = box.x + box.width - sheet.picture.Unit();
  float top = box.y + box.height;
  std::vector<Polygon> rest{{{left, box.y}, {right, box.y}, {right, top}, {left, top}}};
  sheet.cutout = std::make_shared<Cutout>(rest, std::vector<Cutout::Cut>(), 0.f);
}

}  // namespace

void PassingBG::StopMoving(float endValue, float time) {
  Value(this, &PassingBG::SetDpeedPercentage, 1, endValue, time).Ease(InCubic);
}

void MovingStruct::Measure() {
  auto tile = transforms.empty() || !transforms[0] ? nullptr : transforms[0]->Get<SpriteRenderer>(Where::Below);
  if (!tile) return;
  // The outermost pixels of a tile are half transparent and are cut off. The tiles then overlap by a hair, else the
  // scene behind them would shine through the seam.
  constexpr float kLost = 2.1f;
  float pixels = tile->picture ? tile->picture.Size().x : 0;
  bool isTrimmed = pixels > kLost;
  width = tile->WorldBounds().width * (isTrimmed ? 1 - kLost / pixels : 1);
  xMax = width * float(transforms.size() - 1), xMin = -width;
  float x = transforms[0]->transform.Position().x;
  for (auto& next : transforms) {
    if (!next) continue;
    Vec3 place = next->transform.Position();
    next->transform.SetPosition({x, place.y, place.z});
    x += width;
    auto sheet = next->Get<SpriteRenderer>(Where::Below);
    if (sheet && isTrimmed) Trim(*sheet);
  }
}

void MovingStruct::Move(float speedPercentage) {
  float by = Clamp01(speedPercentage) * speed * float(Time::delta);
  for (auto& tile : transforms) {
    if (!tile) continue;
    Vec3 place = tile->transform.Position();
    tile->transform.SetPosition({Onwards(place.x, by, width, xMax), place.y, place.z});
    tile->transform.SetRotation({});
  }
}

void MovingBG::Init() {
  constexpr size_t kFewest = 3;  // of one or two tiles the range is set by hand
  for (auto& layer : movingLayers)
    if (layer.transforms.size() >= kFewest) layer.Measure();
  speedPercentage = 1;
}

void MovingBG::Moving(float percentage) {
  for (auto& layer : movingLayers) layer.Move(percentage);
}

void ScrollingBGYAxis::StopMoving(float startValue, float endValue, float time) {
  Value(this, &ScrollingBGYAxis::SetSpeedPercentage, startValue, endValue, time).Ease(InCubic);
}

void ScrollingBGYAxis::StartToMove(float startValue, float endValue, float time, float delay) {
  Value(this, &ScrollingBGYAxis::SetSpeed, startValue, endValue, time).Ease(InCubic).Delay(delay);
}

void ScrollingBGYAxis::Moving(float percentage) {
  float by = Clamp01(percentage) * movingLayers.speed * float(Time::delta);
  for (auto& tile : movingLayers.transforms) {
    if (!tile) continue;
    Vec3 place = tile->transform.LocalPosition();
    tile->transform.SetLocalPosition({place.x, Onwards(place.y, by, movingLayers.height, movingLayers.yMax), place.z});
  }
}

void MovingCutSceneImage::OnStart() {
  constexpr Vec2 kWay[] = {{-1.5f, -1.5f}, {-3, -4}, {-7.5f, -1}, {-2.5f, 3.5f}, {1.5f, 1.5f},
                           {5.5f, 0}, {3.5f, -3}, {0, -1}, {0, 0}};
  Vec2 start = imageTransform->transform.LocalPosition();
  std::vector<Vec3> points;
  for (Vec2 point : kWay) points.push_back(start + point * strength);
  PathLocal(&imageTransform->transform, points, duration).Ease(Linear).Loops(-1).Link(object);
}

void MovingBGTest::OnStart() { Move(&movingTrans->transform, Axis::X, xMax, speed).Ease(Linear).Link(object); }

}  // namespace game
