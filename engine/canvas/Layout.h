#pragma once
#include "engine/objects/Component.h"

namespace engine {

// An element's rectangle on a canvas: it hangs on its parent by two anchors (0..1 of the parent, from the lower left
// corner). Where they are one point the element has its own size; where they lie apart it stretches with the parent
// and `size` is what is added. Rotation and scale are those of the object, about the pivot; the object's own local
// position is added. An object without a layout fills its parent.
class Layout : public Component {
 public:
  Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f};
  Vec2 position;  // of the pivot, from the anchor
  Vec2 size;      // an image that is given none takes that of its picture

  template <class V> static void Describe(V& v) {
    v.Field("anchor", &Layout::Anchor, &Layout::SetAnchor);  // first, so that a copy gets the others too
    FIELDS(anchorMin, anchorMax, pivot, position, size);
  }
  // Both anchors in one; the pivot goes along, so that { 1, 1 } means "in the upper right corner".
  Vec2 Anchor() const { return anchorMin; }
  void SetAnchor(Vec2 anchor) { anchorMin = anchorMax = pivot = anchor; }
  bool Stretches() const { return !Same(anchorMin, anchorMax); }
  // Fills the parent up to a margin at all sides.
  void SetFill(float margin = 0) {
    anchorMin = {0, 0};
    anchorMax = {1, 1};
    pivot = {0.5f, 0.5f};
    position = {};
    size = {-2 * margin, -2 * margin};
  }
};

// A rectangle on the screen while it is drawn or touched: local points, with the pivot at 0, 0, become window pixels.
struct Box {
  Mat4 place;
  Rect area;  // local
  Vec2 ToScreen(Vec2 local) const { return place.Point(local); }
  Vec2 ToLocal(Vec2 screen) const { return place.Inverse().Point(screen); }
  Vec2 Centre() const { return ToScreen(area.Centre()); }
  bool Contains(Vec2 screen) const { return area.Contains(ToLocal(screen)); }
  float Scale() const { return Length(place.Direction({0, 1, 0})); }  // real pixels in one of its own
  // What it covers in the window, as a rectangle that isn't turned.
  Rect Bounds() const;
  // The place of an object on its parent's box; without a layout it fills that.
  Box Inner(const class Object& object, const Layout* layout) const;
};

}  // namespace engine
