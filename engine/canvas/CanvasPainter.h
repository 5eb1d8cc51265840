#pragma once
#include <vector>

#include "engine/core/Math.h"
#include "engine/graphics/Painter.h"

namespace engine {

// Stands between the canvases and the real painter, and lets what agrees in page and look be drawn together: a row of
// buttons is all pictures, then all letters. Only things that don't touch may change places.
class CanvasPainter : public Painter {
 public:
  // Until `End` everything goes on to this painter.
  void Begin(Painter& painter) { painter_ = &painter; }
  void Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                 std::span<const uint16_t> indices, Paper paper) override;
  void Clip(const Rect* pixels) override;
  void End();

  // Everything that follows goes through this first: for things of the world that hang on a canvas.
  void SetPlace(const Mat4* place) { place_ = place; }
  // Everything that follows belongs to what comes and goes, and is seen as far as that has come.
  void SetPassing(class ComesAndGoes* passing) { passing_ = passing; }

 private:
  // All of it is drawn in one call. It is kept from frame to frame, for its memory.
  struct Group {
    const Texture* page = nullptr;
    const Material* material = nullptr;
    std::vector<Vertex> vertices;
    std::vector<uint16_t> indices;
    std::vector<Rect> covered;
    bool Touches(const Rect& box) const;
  };
  Group& For(const Texture& page, const Material* material, const Rect& box, size_t vertices);

  Painter* painter_ = nullptr;
  const Mat4* place_ = nullptr;
  ComesAndGoes* passing_ = nullptr;
  const Rect* clip_ = nullptr;
  std::vector<Vertex> moved_;
  std::vector<Group> groups_;
  size_t used_ = 0;
};

}  // namespace engine
