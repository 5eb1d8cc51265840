#pragma once
#include <cstdint>
#include <vector>

#include "engine/core/PolygonCut.h"
#include "engine/graphics/Painter.h"

namespace engine {

// What the blade left of a sprite: shapes out of its picture, in the sprite's own space, with white paper showing along
// the cuts.
class Cutout {
 public:
  struct Cut { Vec2 from, to; };  // a line that the blade took, not only the stretch where it met paper

  // `edge` is how far the white sticks out; 0 for none.
  Cutout(std::vector<Polygon> shapes, std::vector<Cut> cuts, float edge);
  const std::vector<Cut>& Cuts() const { return cuts_; }

  // Draws it with a whole sprite's picture: `box` is where that lies, `uv` the same part of the page, turned over where
  // the sprite is.
  void Draw(Painter& painter, const Texture& page, const Material* material, const Mat4& world, const Rect& box,
            const Rect& uv, const Rect& picture, Color color, Paper paper) const;

 private:
  struct Corner { Vec2 at, shown; bool white = false; };
  void AddEdges(const Polygon& shape, float width);
  void AddEdge(Vec2 a, Vec2 b, float width);
  void AddPaper(const Polygon& shape);

  std::vector<Cut> cuts_;
  std::vector<Corner> corners_;
  std::vector<uint16_t> triangles_;
};

}  // namespace engine
