#include "engine/graphics/LineRenderer.h"

namespace engine {

static const Known<LineRenderer> known("LineRenderer");

Vec3 LineRenderer::Side(size_t point) const {
  size_t last = points.size() - 1;
  Vec2 way = Vec2(points[std::min(point + 1, last)]) - Vec2(points[point > 0 ? point - 1 : 0]);
  way = Normalise(way);
  return Vec3{-way.y, way.x} * (Lerp(startWidth, endWidth, float(point) / float(last)) / 2);
}

void LineRenderer::Draw(Painter& painter) const {
  if (points.size() < 2 || color.a <= 0) return;
  Rect uv = picture ? picture.Uv() : Rect{0, 0, 1, 1};
  const Material* look = material ? material.get() : picture.IsLight() ? &LightMaterial() : nullptr;
  Vec3 side = Side(0);
  for (size_t i = 0; i + 1 < points.size(); ++i) {
    Vec3 next = Side(i + 1);
    painter.Quad(picture.Page(), look,
                 {{points[i] + side, {uv.x, uv.y + uv.height}, color, uv},
                  {points[i] - side, {uv.x + uv.width, uv.y + uv.height}, color, uv},
                  {points[i + 1] - next, {uv.x + uv.width, uv.y}, color, uv},
                  {points[i + 1] + next, {uv.x, uv.y}, color, uv}});
    side = next;
  }
}

}  // namespace engine
