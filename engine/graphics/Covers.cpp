#include "engine/graphics/Covers.h"

#include <algorithm>

#include "engine/graphics/Texture.h"

namespace engine {

void Covers::Begin(const Mat4& view) {
  view_ = view;
  boxes_.clear();
  isPile_ = true;
}

// Whether it is partly too close to the eye to be seen.
bool Covers::IsPassing(std::span<const Vertex> vertices) const {
  constexpr float kClose = 0.1f;
  auto away = [m = view_.m](Vec3 p) { return m[3] * p.x + m[7] * p.y + m[11] * p.z + m[15]; };
  bool isClose = std::any_of(vertices.begin(), vertices.end(), [&](auto& v) { return away(v.position) < kClose; });
  return isClose && std::any_of(vertices.begin(), vertices.end(), [&](auto& v) { return away(v.position) > 0; });
}

// Whether these are the corners of a whole picture or a straight part of it, and not what a blade left.
static bool IsBox(std::span<const Vertex> v) {
  return v.size() == 4 && v[0].uv.x == v[3].uv.x && v[1].uv.x == v[2].uv.x && v[0].uv.y == v[1].uv.y &&
         v[2].uv.y == v[3].uv.y;
}

void Covers::Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                       std::span<const uint16_t>, bool solid) {
  isPile_ = isPile_ && !solid && !IsPassing(vertices);
  if (!isPile_ || material || isMasked_ || !IsBox(vertices) || vertices[0].color.a < 1) return;
  // Two parts of a sheet may leave a hair between them, so a cover ends a pixel before them.
  Vec2 size = vertices[2].uv - vertices[0].uv;
  Vec2 rim{1 / std::fabs(size.x * float(page.width)), 1 / std::fabs(size.y * float(page.height))};
  for (const Rect& part : page.opaque) Add(part, vertices, rim);
}

// As much of an opaque part of the page as this sheet shows.
void Covers::Add(const Rect& part, std::span<const Vertex> sheet, Vec2 rim) {
  Vec2 from = sheet[0].uv, size = sheet[2].uv - from;
  auto [left, right] = std::minmax({(part.x - from.x) / size.x, (part.x + part.width - from.x) / size.x});
  auto [low, high] = std::minmax({(part.y - from.y) / size.y, (part.y + part.height - from.y) / size.y});
  left = std::max(left, rim.x), right = std::min(right, 1 - rim.x), low = std::max(low, rim.y),
  high = std::min(high, 1 - rim.y);
  if (left >= right || low >= high) return;
  Vec3 corner = sheet[0].position, across = sheet[1].position - corner, up = sheet[3].position - corner;
  auto at = [&](float x, float y) { return corner + across * x + up * y; };
  boxes_.push_back({{at(left, low), at(right, low), at(right, high), at(left, high)}, place_});
}

}  // namespace engine
