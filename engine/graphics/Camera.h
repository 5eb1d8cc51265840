#pragma once
#include "engine/graphics/Drawable.h"

namespace engine {

enum class Clear { Sky = 1, Colour = 2, Depth = 3, Nothing = 4 };

// An eye in the world. At rest it stands at (0, 0, -3), looks along +z and sees 60 degrees. Cameras draw by `depth`,
// each over what the ones before it drew.
class Camera : public Component {
 public:
  Camera();
  ~Camera() override;
  // All that exist, shown or not.
  static const std::vector<Camera*>& All();

  float fieldOfView = 60;
  float depth = 0;
  Clear clear = Clear::Colour;
  Color background{0, 0, 0, 1};
  unsigned sortingLayers = ~0u;    // a bit for each layer that it sees
  Rect viewport{0, 0, 1, 1};       // its share of the window
  bool composed = false;           // its picture goes through the screen effects
  bool interface = false;          // the canvases are drawn over its picture
  bool depthTexture = false;       // kept for those who ask; it has no effect

  // The camera tagged "MainCamera".
  static Ref<Camera> Main();
  Mat4 View() const;
  // The axis of the world along which it looks most: "far" is measured there, so that a tremble changes no order.
  Vec3 Ahead() const;
  // In pixels of the window, from its lower left corner.
  Vec2 WorldToScreen(Vec3 world) const;
  // The point at depth z that lies under a place of the window; the camera's own place when its ray never gets there.
  Vec3 ScreenToWorld(Vec2 screen, float z) const;
  Rect Pixels() const;

  bool Sees(const Drawable& drawable) const { return sortingLayers >> int(drawable.sortingLayer) & 1; }
  // They come from back to front.
  void Draw(class Batch& batch, std::span<Drawable* const> sorted) const;

  template <class V> static void Describe(V& v) {
    FIELDS(fieldOfView, depth, clear, background);
    v.Field("layers", &Camera::LayerNames, &Camera::SetLayerNames);
    FIELDS(viewport, composed, interface);
  }
  std::vector<SortingLayer> LayerNames() const;
  void SetLayerNames(std::vector<SortingLayer> layers);
};

}  // namespace engine
