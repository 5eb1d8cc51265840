/*
 * Gathers triangles into groups with the same page and material and sends each group on in one
 * call. `Triangles` moves the vertices to their place, lets what is passing change and keep them,
 * then adds them to a group that `For` picks. `Clip` and `End` empty the groups into the real
 * painter, so `Begin` must come first and one of these last.
 */
#include "engine/canvas/CanvasPainter.h"

#include <algorithm>

#include "engine/canvas/ComesAndGoes.h"

namespace engine {
namespace {

constexpr size_t kFarthest = 24;  // groups that one thing may be moved past

Rect Bounds(std::span<const Vertex> vertices) {
  Vec2 low = vertices[0].position, high = low;
  for (auto& v : vertices) {
    low = {std::min(low.x, v.position.x), std::min(low.y, v.position.y)};
    high = {std::max(high.x, v.position.x), std::max(high.y, v.position.y)};
  }
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

bool Meet(const Rect& a, const Rect& b) {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

}  // namespace

bool CanvasPainter::Group::Touches(const Rect& box) const {
  return std::any_of(covered.begin(), covered.end(), [&](const Rect& r) { return Meet(r, box); });
}

CanvasPainter::Group& CanvasPainter::For(const Texture& page, const Material* material, const Rect& box,
                                         size_t vertices) {
  // Looks from the newest group backwards; with 30 groups in use it tries 29 down to 6.
  for (size_t i = used_; i-- > 0 && used_ - i <= kFarthest;) {
    Group& group = groups_[i];
    // Indices have 16 bits, so a group has to stay below 65536 vertices.
    if (group.page == &page && group.material == material && group.vertices.size() + vertices < 60000) return group;
    // Going further back would put the new thing beneath something that it overlaps.
    if (group.Touches(box)) break;
  }
  if (used_ == groups_.size()) groups_.emplace_back();
  Group& fresh = groups_[used_++];
  fresh.page = &page, fresh.material = material;
  return fresh;
}

void CanvasPainter::Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                              std::span<const uint16_t> indices, Paper) {
  if (vertices.empty()) return;
  if (place_) {
    moved_.assign(vertices.begin(), vertices.end());
    for (auto& vertex : moved_) vertex.position = Vec2(place_->Point(vertex.position));
    vertices = moved_;
  }
  if (passing_) vertices = passing_->Show(page, material, vertices, indices, clip_);
  Rect box = Bounds(vertices);
  Group& group = For(page, material, box, vertices.size());
  size_t first = group.vertices.size();
  group.vertices.insert(group.vertices.end(), vertices.begin(), vertices.end());
  // Indices count from the caller's first vertex, but in a group from the group's: 2 becomes 102
  // behind 100 vertices.
  for (uint16_t index : indices) group.indices.push_back(uint16_t(first + index));
  group.covered.push_back(box);
}

void CanvasPainter::Clip(const Rect* pixels) {
  // What is gathered still belongs to the old clip, so it has to be drawn before that changes.
  End();
  clip_ = pixels;
  painter_->Clip(pixels);
}

void CanvasPainter::End() {
  for (size_t i = 0; i < used_; ++i) {
    Group& group = groups_[i];
    painter_->Triangles(*group.page, group.material, group.vertices, group.indices);
    group.vertices.clear(), group.indices.clear(), group.covered.clear();
  }
  used_ = 0;
}

}  // namespace engine
