#include "engine/graphics/Cutout.h"

#include <algorithm>

namespace engine {
namespace {

constexpr Color kPaper{1, 0.98f, 0.94f, 1};

bool LiesOn(const Cutout::Cut& cut, Vec2 p) {
  Vec2 way = Normalise(cut.to - cut.from);
  return std::fabs(Cross(way, p - cut.from)) < 1e-4f;
}

}  // namespace

Cutout::Cutout(std::vector<Polygon> shapes, std::vector<Cut> cuts, float edge) : cuts_(std::move(cuts)) {
  for (auto& shape : shapes)
    if (edge > 0) AddEdges(shape, PolygonCut::Area(shape) > 0 ? edge : -edge);
  for (auto& shape : shapes) AddPaper(shape);
}

void Cutout::AddEdges(const Polygon& shape, float width) {
  for (size_t i = 0, n = shape.size(); i < n; ++i) {
    Vec2 a = shape[i], b = shape[(i + 1) % n];
    if (std::any_of(cuts_.begin(), cuts_.end(), [&](auto& cut) { return LiesOn(cut, a) && LiesOn(cut, b); }))
      AddEdge(a, b, width);
  }
}

void Cutout::AddPaper(const Polygon& shape) {
  uint16_t first = uint16_t(corners_.size());
  for (Vec2 p : shape) corners_.push_back({p, p});
  for (uint16_t corner : PolygonCut::Triangulate(shape)) triangles_.push_back(uint16_t(first + corner));
}

// A strip that is now wider, now narrower, as torn fibres are. It shows only where the picture has paper at the cut.
void Cutout::AddEdge(Vec2 a, Vec2 b, float width) {
  Vec2 way = b - a, out = Normalise(Vec2{way.y, -way.x}) * width;
  int steps = std::clamp(int(Length(way) / (std::fabs(width) * 2.5f)), 1, 40);
  for (int i = 0; i <= steps; ++i) {
    Vec2 p = a + way * (float(i) / float(steps));
    float share = 0.6f + 0.8f * SmoothNoise(p.x * 3 / width, p.y * 3 / width);
    uint16_t at = uint16_t(corners_.size());
    corners_.push_back({p, p, true});
    corners_.push_back({p + out * share, p, true});
    if (i < steps)
      for (int corner : {0, 1, 2, 1, 3, 2}) triangles_.push_back(uint16_t(at + corner));
  }
}

void Cutout::Draw(Painter& painter, const Texture& page, const Material* material, const Mat4& world, const Rect& box,
                  const Rect& uv, const Rect& picture, Color color, Paper paper) const {
  static thread_local std::vector<Vertex> vertices;  // kept, so that drawing allocates nothing
  vertices.clear();
  for (auto& corner : corners_) {
    Vec2 share{(corner.shown.x - box.x) / box.width, 1 - (corner.shown.y - box.y) / box.height};
    vertices.push_back({world.Point(corner.at), {uv.x + uv.width * share.x, uv.y + uv.height * share.y},
                        corner.white ? kPaper.WithAlpha(color.a) : color, corner.white ? Rect{0, 0, 0, 0} : picture});
  }
  painter.Triangles(page, material, vertices, triangles_, paper);
}

}  // namespace engine
