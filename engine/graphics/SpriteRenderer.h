#pragma once
#include "engine/graphics/Cutout.h"
#include "engine/graphics/Drawable.h"
#include "engine/graphics/Picture.h"
#include "engine/objects/References.h"

namespace engine {

// A sheet of paper in the world: one picture at the place of its object, which is the picture's joint, or its centre.
class SpriteRenderer : public Drawable {
 public:
  Picture picture;
  Color color;
  bool flipX = false, flipY = false;
  // It is seen only where this other sprite, which lies in the same plane, has paper; that one needn't be switched on.
  Ref<SpriteRenderer> mask;
  std::shared_ptr<const Cutout> cutout;  // what is left of it; null while it is whole

  void Draw(Painter& painter) const override;
  bool IsSolid() const override { return picture.Solid(); }
  int Rank() const override { return picture.Index(); }
  // The whole picture's box in its own space and around it in the world, whatever was cut off.
  Rect LocalBounds() const;
  // What is paper of it, in its own space; the whole box when nobody traced the picture.
  std::vector<Polygon> Outline() const;
  Rect WorldBounds() const;

  template <class V> static void Describe(V& v) {
    Drawable::Describe(v);
    FIELDS(picture, color, flipX, flipY, mask);
  }
};

}  // namespace engine
