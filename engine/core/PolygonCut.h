#pragma once
#include <cstdint>
#include <vector>

#include "engine/core/Math.h"

namespace engine {

using Polygon = std::vector<Vec2>;

// The geometry of the cut: which side of the blade a point lies on, what a polygon falls into, and the triangles that
// draw the pieces. Polygons are simple (their edges don't cross), convex or not, in either direction.
class PolygonCut {
 public:
  // Pieces smaller than this are dust: nobody sees them fall.
  static constexpr float kLeastArea = 0.0001f;

  static float Area(const Polygon& polygon);  // counter-clockwise is positive
  static float GetArea(const Polygon& polygon) { return std::fabs(Area(polygon)); }
  static bool IsPointInsidePolygon(Vec2 point, const Polygon& polygon);
  static bool IsConvex(const Polygon& polygon);

  // All pieces that a blade from one point to the other makes of a polygon; one that it doesn't cut comes back whole.
  // It cuts where it goes right through, or, with less than 1, where it covers that share of the way through.
  static std::vector<Polygon> Slice(const Polygon& polygon, Vec2 from, Vec2 to, float covered = 1);
  // Corners of triangles that fill the polygon, three indices each.
  static std::vector<uint16_t> Triangulate(const Polygon& polygon);
};

}  // namespace engine
