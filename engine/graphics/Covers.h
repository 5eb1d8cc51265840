#pragma once
#include <vector>

#include "engine/graphics/Painter.h"

namespace engine {

// Paper lies on paper, and without a graphics card nothing takes longer than painting what nobody sees. This painter
// paints nothing: shown a pile of sheets, it finds the boxes through which nothing shines.
class Covers : public Painter {
 public:
  struct Box { Vec3 corners[4]; float place; };

  // Begins another pile, seen through this matrix.
  void Begin(const Mat4& view);
  // Where the next sheet lies in the pile: 0 is the bottom, 1 the top.
  void SetPlace(float place) { place_ = place; }
  // None when something is hidden, or cut off, by where it is in space: then the pile doesn't say who hides whom.
  std::span<const Box> Boxes() const { return isPile_ ? std::span<const Box>(boxes_) : std::span<const Box>(); }

  void Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                 std::span<const uint16_t> indices, bool solid) override;
  void Mask(Masking masking) override { isMasked_ = masking != Masking::None; }
  void Clip(const Rect*) override {}

 private:
  bool IsPassing(std::span<const Vertex> vertices) const;
  void Add(const Rect& part, std::span<const Vertex> sheet, Vec2 rim);

  std::vector<Box> boxes_;
  Mat4 view_;
  float place_ = 0;
  bool isPile_ = true, isMasked_ = false;
};

}  // namespace engine
