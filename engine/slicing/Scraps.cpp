#include "engine/slicing/Scraps.h"

#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

const Known<Scraps> known("Scraps");

constexpr int kChips = 22;          // of one cut
constexpr size_t kMostBursts = 24;  // more would hide what they come from

struct Only { Ref<Scraps> scraps; };

// Calls `visit` with each stretch of paper that the blade went through.
template <class Visit> void EachCutEdge(const Parting& parting, Visit visit) {
  Vec2 way = Normalise(parting.cut.to - parting.cut.from);
  auto isOn = [&](Vec2 p) { return std::fabs(Cross(way, p - parting.cut.from)) < 1e-4f; };
  for (auto& path : parting.parts[0].outline)
    for (size_t i = 0, last = path.size() - 1; i < path.size(); last = i++)
      if (isOn(path[last]) && isOn(path[i])) visit(path[last], path[i]);
}

}  // namespace

// Scraps have chances of their own: taken from `Random`, they would change what the game draws next.
float Scraps::Between(float a, float b) {
  chance_ ^= chance_ << 13, chance_ ^= chance_ >> 17, chance_ ^= chance_ << 5;
  return a + (b - a) * float(chance_ >> 8) / float(1 << 24);
}

void Scraps::Fly(const Object& whole, const Parting& parting) {
  Ref<SpriteRenderer> sprite = whole.Get<SpriteRenderer>();
  if (!sprite || !sprite->picture || parting.parts.empty()) return;
  Ref<Scraps>& scraps = Use<Only>().scraps;
  if (!scraps) {
    Ref<Object> object = Create("Scraps");
    object->Keep();
    scraps = object->Add<Scraps>();
    scraps->sortingLayer = SortingLayer::MonsterSkill, scraps->order = 60;
  }
  if (scraps->bursts_.size() >= kMostBursts) return;
  float length = 0;
  EachCutEdge(parting, [&](Vec2 a, Vec2 b) { length += Length(b - a); });
  Burst burst{sprite->picture, sprite->color, {}};
  burst.chips.reserve(kChips + 4);
  Vec2 way = Normalise(parting.cut.to - parting.cut.from);
  EachCutEdge(parting, [&](Vec2 a, Vec2 b) {
    int chips = int(kChips * Length(b - a) / length + 0.5f);
    for (int i = 0; i < chips; ++i) scraps->Add(burst, *sprite, Lerp(a, b, scraps->Between(0, 1)), {-way.y, way.x});
  });
  scraps->bursts_.push_back(std::move(burst));
}

void Scraps::Add(Burst& burst, const SpriteRenderer& sprite, Vec2 at, Vec2 away) {
  const Transform& transform = sprite.object->transform;
  Chip chip;
  chip.place = transform.ToWorld(at);
  // A pixel of the 1280 x 720 screen at this depth, and how much the object stretches it.
  float pixel = 0.0016f * std::max(chip.place.z + 3, 0.1f);
  float growth = std::max(Length(transform.World().Direction({1, 0, 0})), 1e-4f);
  float size = Between(4, 13) * pixel, angle = Between(0, 360);
  Rect box = sprite.LocalBounds(), uv = sprite.picture.Uv();
  for (int i = 0; i < 3; ++i) {
    float a = (angle + 120 * float(i) + Between(-30, 30)) * kDegrees;
    chip.corners[i] = Vec2{std::cos(a), std::sin(a)} * (size * Between(0.6f, 1.1f));
    Vec2 from = at + chip.corners[i] / growth;
    Vec2 share{Clamp01((from.x - box.x) / box.width), Clamp01(1 - (from.y - box.y) / box.height)};
    if (sprite.flipX) share.x = 1 - share.x;
    if (sprite.flipY) share.y = 1 - share.y;
    chip.uv[i] = {uv.x + uv.width * share.x, uv.y + uv.height * share.y};
  }
  float side = Between(-1, 1);
  Vec2 push = Vec2(transform.World().Direction(away)) / growth * (side * 2.2f);
  chip.speed = Vec3{push.x + Between(-0.7f, 0.7f), push.y + Between(0, 1.8f), 0} * (pixel / 0.0048f);
  chip.spin = Between(-500, 500), chip.life = Between(0.45f, 1), chip.white = Between(0, 1) < 0.35f;
  burst.chips.push_back(chip);
}

void Scraps::OnFrame() {
  constexpr float kGravity = -6;
  float delta = float(Time::delta);
  for (auto& burst : bursts_) {
    for (auto& chip : burst.chips) {
      chip.speed.y += kGravity * delta;
      chip.place += chip.speed * delta, chip.turn += chip.spin * delta, chip.life -= delta;
    }
    std::erase_if(burst.chips, [](auto& chip) { return chip.life <= 0; });
  }
  std::erase_if(bursts_, [](auto& burst) { return burst.chips.empty(); });
}

void Scraps::Draw(Painter& painter) const {
  static constexpr uint16_t kTriangle[] = {0, 1, 2};
  constexpr Color kPaper{1, 0.98f, 0.94f, 1};
  for (auto& burst : bursts_)
    for (auto& chip : burst.chips) {
      float angle = chip.turn * kDegrees, fades = Clamp01(chip.life * 5);
      Vec2 across{std::cos(angle), std::sin(angle)};
      Vec2 up = Vec2{-across.y, across.x} * std::cos(angle * 1.7f);  // it turns over, too
      Color color = chip.white ? kPaper : burst.color;
      Rect whole = chip.white ? Rect{0, 0, 0, 0} : burst.picture.Uv();
      Vertex corners[3];
      for (int i = 0; i < 3; ++i) {
        Vec3 at = chip.place + Vec3(across * chip.corners[i].x + up * chip.corners[i].y);
        corners[i] = {at, chip.uv[i], color.WithAlpha(color.a * fades), whole};
      }
      painter.Triangles(burst.picture.Page(), nullptr, corners, kTriangle);
    }
}

}  // namespace engine
