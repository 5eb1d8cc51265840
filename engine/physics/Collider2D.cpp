/*
 * Turns a collider's settings or its sprite's picture into an outline, and that into one placed in
 * the world. Both are worked out when someone asks and then kept: the first until the shape or the
 * picture changes, the second until the object's transform or the revision does. `Now` therefore
 * goes through `Paths` before it relies on what it holds. The body above is looked up in the same
 * lazy way.
 */
#include "engine/physics/Collider2D.h"

#include <cmath>

#include "engine/core/Services.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Blade.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static const Known<Collider2D> known("Collider2D");

static std::vector<Vec2> Box(Rect r) {
  return {{r.x, r.y}, {r.x + r.width, r.y}, {r.x + r.width, r.y + r.height}, {r.x, r.y + r.height}};
}

static std::vector<Vec2> Circle(Vec2 centre, float radius) {
  constexpr int kCorners = 32;
  std::vector<Vec2> path;
  for (int i = 0; i < kCorners; ++i) {
    float angle = float(i) * 2 * kPi / kCorners;
    // Clockwise from the top: corner 8 has the angle pi / 2 and lies at the right.
    path.push_back(centre + Vec2{std::sin(angle), std::cos(angle)} * radius);
  }
  return path;
}

void Collider2D::OnEnabled() {
  ++revision_;
  number_ = Use<Physics2D>().Add(*this);
}
void Collider2D::OnDisabled() { Use<Physics2D>().Remove(*this); }

void Collider2D::SetPaths(Outline paths) {
  given_ = std::move(paths);
  shaped_ = false;
  ++revision_;
}

const Outline& Collider2D::Paths() const {
  if (!shaped_ || (IsFitted() && HasNewPicture())) Shape();
  return paths_;
}

bool Collider2D::HasNewPicture() const {
  return sprite_ && (!(sprite_->picture == shown_) || sprite_->flipX != flipX_ || sprite_->flipY != flipY_);
}

void Collider2D::Shape() const {
  // Forgets the placed outline too, since a new picture changes the shape without raising
  // `revision_`.
  shaped_ = true, placed_.version = -1;
  if (!given_.empty()) paths_ = given_;
  else if (radius_ > 0) paths_ = {Circle(offset_, radius_)};
  else if (box_.x > 0) paths_ = {Box({offset_.x - box_.x / 2, offset_.y - box_.y / 2, box_.x, box_.y})};
  else ShapeAsPicture();
  std::erase_if(paths_, [](auto& path) { return path.size() < 3; });
}

void Collider2D::ShapeAsPicture() const {
  paths_.clear();
  if (!sprite_) sprite_ = object->Get<SpriteRenderer>();
  if (!sprite_) return;
  shown_ = sprite_->picture, flipX_ = sprite_->flipX, flipY_ = sprite_->flipY;
  if (fit_ == Fit::Picture) paths_ = sprite_->Outline();
  else paths_ = {Box(sprite_->LocalBounds())};
}

const Collider2D::Placed& Collider2D::Now() const {
  const Outline& paths = Paths();
  const Mat4& world = object->transform.World();
  int version = object->transform.Version();
  if (placed_.version == version && placed_.revision == revision_) return placed_;
  placed_.version = version, placed_.revision = revision_;
  constexpr float kFlat = 1e-8f;
  // The area that a unit square of x and y keeps; a scale of 0 along x makes it 0.
  bool flat = std::fabs(world.m[0] * world.m[5] - world.m[1] * world.m[4]) < kFlat;
  placed_.paths.resize(flat ? 0 : paths.size());
  for (size_t i = 0; i < placed_.paths.size(); ++i) {
    placed_.paths[i].resize(paths[i].size());
    for (size_t k = 0; k < paths[i].size(); ++k) placed_.paths[i][k] = world.Point(paths[i][k]);
  }
  // Far off and without size, so that it overlaps nothing near.
  placed_.bounds = flat ? Rect{1e30f, 1e30f, 0, 0} : BoundsOf(placed_.paths);
  return placed_;
}

bool Collider2D::IsUnder(Vec3 from, Vec3 way, float& distance) const {
  Vec2 place;
  float times;
  if (!MeetsSheet(object->transform, from, way, place, times)) return false;
  // `times` counts lengths of `way`: 3 times a `way` of length 2 is a distance of 6.
  distance = times * Length(way);
  return times > 0 && engine::Contains(Paths(), place);
}

Ref<Body2D> Collider2D::Body() const {
  int version = Use<Physics2D>().BodyVersion();
  if (bodyVersion_ == version) return body_;
  bodyVersion_ = version;
  body_ = object->Get<Body2D>(Where::Above);
  // A body that isn't running counts as none, and the search doesn't go on above it.
  if (body_ && !body_->IsRunning()) body_ = nullptr;
  return body_;
}

}  // namespace engine
