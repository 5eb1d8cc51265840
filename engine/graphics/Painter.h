#pragma once
#include <cstdint>
#include <span>

#include "engine/core/Math.h"

namespace engine {

class Texture;
class Material;

struct Vertex {
  Vec3 position;  // in the world, or in canvas pixels for the interface
  Vec2 uv;
  Color color;
};

// Takes triangles from everything that is seen and draws those that agree in page and material in one call.
// Drawing only reads: it changes nothing in the game and draws no random number.
class Painter {
 public:
  virtual ~Painter() = default;
  // `material` may be null: the plain look.
  virtual void Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                         std::span<const uint16_t> indices) = 0;
  // Four corners: lower left, lower right, upper right, upper left.
  void Quad(const Texture& page, const Material* material, const Vertex (&corners)[4]) {
    static constexpr uint16_t kTwoTriangles[] = {0, 1, 2, 0, 2, 3};
    Triangles(page, material, corners, kTwoTriangles);
  }
  // What falls outside a box of the screen is not drawn until the next call; an empty box ends it.
  virtual void Clip(Rect screen) = 0;
};

}  // namespace engine
