#pragma once
#include <optional>
#include <vector>

#include "engine/canvas/Canvas.h"
#include "engine/graphics/Material.h"
#include "engine/graphics/Painter.h"
#include "engine/graphics/Texture.h"

namespace engine {

enum class Passing { AtOnce, Fades, Grows, Slides };  // it slides over the nearer of the lower and the upper edge
inline std::span<const EnumName> Names(Passing) {
  static const EnumName names[] = {{"atOnce", 0}, {"fades", 1}, {"grows", 2}, {"slides", 3}};
  return names;
}

// Lets what somebody opens and puts away come into the picture and leave it. Only the picture takes its time: the thing
// itself can be touched and read at once, and is gone at once. What has been put away is drawn for a moment longer, as
// it was seen last.
class ComesAndGoes : public CanvasPart {
 public:
  Passing comes = Passing::Grows, goes = Passing::Grows;

  void OnCreated() override;
  void OnDestroyed() override;
  bool Frames(CanvasView& view) const override;

  template <class V> static void Describe(V& v) { FIELDS(comes, goes); }

 private:
  friend class Canvases;
  friend class CanvasPainter;
  // Triangles with the same page, material and clip. Layers are used again in the next picture, with their memory.
  struct Layer {
    Ref<const Texture> page;
    Ref<const Material> material;
    bool isPlain = true;  // it had no material
    std::optional<Rect> clip;
    std::vector<Vertex> vertices;
    std::vector<uint16_t> indices;
  };
  // How it differs from what lies at rest.
  struct Pose { float scale = 1, alpha = 1, up = 0; };

  // Called for each picture in which it is open. After a picture without this call it comes in anew.
  void Begin(long picture, std::pair<int, size_t> layer);
  // Drops what `Show` has kept: before it is drawn anew, and once it has gone.
  void Forget();
  // Whether it has been closed, but is still drawn on its way out.
  bool IsLeaving(long picture) const;
  // Keeps what is about to be drawn, for `DrawLast`, and returns it as it looks now, perhaps still on its way in.
  std::span<const Vertex> Show(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                               std::span<const uint16_t> indices, const Rect* clip);
  void DrawLast(Painter& painter);

  Layer& LayerFor(const Texture& page, const Material* material, const Rect* clip, size_t vertices);
  Pose PoseOf(Passing how, float there) const;
  std::span<const Vertex> Put(std::span<const Vertex> vertices, const Pose& pose);

  mutable Rect place_;  // in pixels of the window
  std::vector<Layer> layers_;
  std::vector<Vertex> moved_;
  size_t used_ = 0;
  Pose pose_;
  std::pair<int, size_t> layer_;    // the order of its canvas, and how much was drawn before it
  long picture_ = -1;               // the last of which it was a part
  double cameAt_ = 0, wentAt_ = 0;  // in real time
};

}  // namespace engine
