#pragma once
#include "engine/graphics/Picture.h"
#include "engine/objects/Object.h"
#include "engine/physics/Outline.h"

namespace engine {

class Body2D;

// Where a collider without a shape of its own takes it from: the outline of what its sprite shows, or the box around.
enum class Fit { Picture, Bounds };
inline std::span<const EnumName> Names(Fit) {
  static const EnumName names[] = {{"picture", 0}, {"bounds", 1}};
  return names;
}

// The part of a thing that can be touched, hit and cut. It follows its object wherever that is moved, turned, stretched
// or mirrored; depth plays no part. A shape is one of: `fit`, `box` with `offset`, `radius` with `offset`, `paths`.
class Collider2D : public Component {
 public:
  // Others notice it but don't bump into it.
  bool isTrigger = false;
  // For triggers that the player draws on the screen: it touches all that it covers there, however deep that lies.
  bool deep = false;
  float friction = 0.4f, bounce = 0;

  // The outline in the object's own space. Writing it ends all contacts; those that are left begin anew.
  const Outline& Paths() const;
  void SetPaths(Outline paths);
  // 0 for everything but circles.
  float Radius() const { return radius_; }
  Vec2 Offset() const { return offset_; }

  // The outline in the world, now. It is empty while the object is flattened to nothing.
  const Outline& WorldPaths() const { return Now().paths; }
  const Rect& WorldBounds() const { return Now().bounds; }
  bool Contains(Vec2 world) const {
    return Overlap(WorldBounds(), {world.x, world.y, 0, 0}) && engine::Contains(WorldPaths(), world);
  }
  Vec2 ClosestPoint(Vec2 world) const { return engine::ClosestPoint(WorldPaths(), world); }
  // Whether a ray through space meets the sheet that the outline lies on inside of it, and how far away.
  bool IsUnder(Vec3 from, Vec3 way, float& distance) const;

  // The body that carries it: on its own object, or the nearest above.
  Ref<Body2D> Body() const;
  // Changes with every new shape and each time it is switched on.
  int Revision() const { return revision_; }
  int Number() const { return number_; }

  void OnEnabled() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) {
    v.Field("fit", &Collider2D::fit_);
    v.Field("box", &Collider2D::box_);
    v.Field("radius", &Collider2D::radius_);
    v.Field("offset", &Collider2D::offset_);
    v.Field("paths", &Collider2D::given_);
    FIELDS(isTrigger, deep, friction, bounce);
  }

 private:
  struct Placed { Outline paths; Rect bounds; int version = -1, revision = -1; };
  const Placed& Now() const;
  bool IsFitted() const { return given_.empty() && radius_ <= 0 && box_.x <= 0; }
  bool HasNewPicture() const;
  void Shape() const;
  void ShapeAsPicture() const;

  Fit fit_ = Fit::Picture;
  Vec2 box_, offset_;
  float radius_ = 0;
  Outline given_;
  int revision_ = 0, number_ = 0;

  mutable Outline paths_;
  mutable bool shaped_ = false;
  mutable Ref<class SpriteRenderer> sprite_;
  mutable Picture shown_;  // what `paths_` was taken from, and how it was turned over
  mutable bool flipX_ = false, flipY_ = false;
  mutable Placed placed_;
  mutable Ref<Body2D> body_;
  mutable int bodyVersion_ = -1;
};

}  // namespace engine
