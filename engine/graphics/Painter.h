#pragma once
#include <cstdint>
#include <span>

#include "engine/core/Math.h"

namespace engine {

class Texture;
class Material;

struct Vertex {
  Vec3 position;             // in the world, or in canvas pixels for the interface
  Vec2 uv;                   // on the page
  Color color;
  // The whole picture's part of the page, for looks that span it; empty to fill its shape with the colour.
  Rect picture{0, 0, 1, 1};
};

// Thin paper has holes and soft edges, nothing shines through opaque paper, and solid paper also hides what lies behind
// it in space.
enum class Paper { Thin, Opaque, Solid };

// Takes triangles from everything that is seen and draws those that agree in page and look in one call.
// Drawing only reads: it changes nothing in the game and draws no random number.
class Painter {
 public:
  virtual ~Painter() = default;
  // `material` may be null: the plain look.
  virtual void Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                         std::span<const uint16_t> indices, Paper paper = Paper::Thin) = 0;
  // Four corners: lower left, lower right, upper right, upper left.
  void Quad(const Texture& page, const Material* material, const Vertex (&corners)[4],
            Paper paper = Paper::Thin) {
    static constexpr uint16_t kTwoTriangles[] = {0, 1, 2, 0, 2, 3};
    Triangles(page, material, corners, kTwoTriangles, paper);
  }
  // Nothing is drawn outside this box of the window any more, until the next call; null ends it.
  virtual void Clip(const Rect* pixels) = 0;
};

}  // namespace engine
