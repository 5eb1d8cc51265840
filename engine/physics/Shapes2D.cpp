/*
 * Turns a collider's world outline into Box2D shapes in the space of a body. Round colliders
 * become a circle; other paths go through HullOf and Simplify, whole or as triangles, because
 * Box2D takes only convex polygons with few corners.
 */
#include "engine/physics/Shapes2D.h"

#include <algorithm>

#include "engine/core/PolygonCut.h"
#include "engine/physics/Collider2D.h"

namespace engine {
namespace {

using Shapes = std::vector<std::unique_ptr<b2Shape>>;

float Turn(Vec2 a, Vec2 b, Vec2 c) { return Cross(b - a, c - a); }

Polygon HullOf(Polygon points) {
  std::sort(points.begin(), points.end(), [](Vec2 a, Vec2 b) { return a.x != b.x ? a.x < b.x : a.y < b.y; });
  Polygon hull;
  // The first pass builds the lower half from left to right, the second the upper half on the
  // reversed points. Each drops its last point, with which the other half begins.
  for (int side = 0; side < 2; ++side) {
    size_t first = hull.size();
    for (Vec2 p : points) {
      while (hull.size() >= first + 2 && Turn(hull[hull.size() - 2], hull.back(), p) <= 0) hull.pop_back();
      hull.push_back(p);
    }
    hull.pop_back();
    std::reverse(points.begin(), points.end());
  }
  return hull;
}

// Leaves out the corners that matter least, until there are few enough and none that the library would stumble over.
void Simplify(Polygon& hull) {
  constexpr float kFlat = 1e-4f;
  while (hull.size() >= 3) {
    auto weight = [&](size_t i) {
      size_t n = hull.size();
      Vec2 a = hull[(i + n - 1) % n], b = hull[i], c = hull[(i + 1) % n];
      // The least of twice the corner's triangle and a hundredth of each edge beside it. An edge
      // of 0.005 gives 0.00005, which is below kFlat, so one of its ends goes.
      return std::min({Turn(a, b, c), Length(b - a) * 0.01f, Length(c - b) * 0.01f});
    };
    size_t least = 0;
    for (size_t i = 1; i < hull.size(); ++i)
      if (weight(i) < weight(least)) least = i;
    if (hull.size() <= b2_maxPolygonVertices && weight(least) > kFlat) return;
    hull.erase(hull.begin() + long(least));
  }
  // Fewer than three corners are left: the shape was too thin or too small, and AddPolygon skips
  // it.
  hull.clear();
}

void AddPolygon(Shapes& shapes, const Polygon& points, const b2Transform& body) {
  Polygon hull = HullOf(points);
  Simplify(hull);
  if (hull.empty()) return;
  std::vector<b2Vec2> corners;
  for (Vec2 p : hull) corners.push_back(b2MulT(body, b2Vec2(p.x, p.y)));
  auto shape = std::make_unique<b2PolygonShape>();
  shape->Set(corners.data(), int32(corners.size()));
  shapes.push_back(std::move(shape));
}

}  // namespace

Shapes ShapesOf(const Collider2D& collider, const b2Transform& body, bool falls) {
  Shapes shapes;
  if (collider.Radius() > 0) {
    const Rect& box = collider.WorldBounds();
    if (collider.WorldPaths().empty()) return shapes;
    Vec2 centre = collider.object->transform.ToWorld(collider.Offset());
    auto circle = std::make_unique<b2CircleShape>();
    circle->m_p = b2MulT(body, b2Vec2(centre.x, centre.y));
    // Taken from the world bounds, so the object's scale is already in it.
    circle->m_radius = std::max(box.width, box.height) / 2;
    shapes.push_back(std::move(circle));
    return shapes;
  }
  for (auto& path : collider.WorldPaths()) {
    // A falling body gets the hull, with its hollows filled; scenery keeps them by being cut into
    // triangles.
    if (falls || PolygonCut::IsConvex(path)) { AddPolygon(shapes, path, body); continue; }
    auto corners = PolygonCut::Triangulate(path);
    for (size_t i = 0; i + 2 < corners.size(); i += 3)
      AddPolygon(shapes, {path[corners[i]], path[corners[i + 1]], path[corners[i + 2]]}, body);
  }
  return shapes;
}

}  // namespace engine
