#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/graphics/Picture.h"

namespace engine {

// A line through the world that is drawn as a ribbon: ropes, threads of a web, aims. Whoever owns it writes its points.
class LineRenderer : public Drawable {
 public:
  std::vector<Vec3> points;  // of the world
  float startWidth = 0.05f, endWidth = 0.05f;
  Color color;
  // Laid along each piece of the line, from its start upwards; without one it is a plain band.
  Picture picture;

  void SetWidth(float width) { startWidth = endWidth = width; }
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v) {
    Drawable::Describe(v);
    FIELDS(points, startWidth, endWidth, color, picture);
  }

 private:
  // Half the ribbon's width at a point, square to the way that the line takes there.
  Vec3 Side(size_t point) const;
};

}  // namespace engine
