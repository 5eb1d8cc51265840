#pragma once
#include "engine/core/Math.h"

namespace engine {

struct PointerEvent {
  Vec2 screen;         // in pixels of the window, from the lower left corner
  Vec2 moved;          // since the last event of this pointer
  int finger = 0;      // the first finger and the primary mouse button are 0
};

// Derive a component from this too, and it hears the pointer: on a canvas its own area, in the world its collider.
// Whoever got the down gets drag and up, wherever they happen; if it is hidden meanwhile, it gets its up at once.
class PointerHandler {
 public:
  virtual ~PointerHandler() = default;
  virtual void OnPointerEnter(const PointerEvent&) {}
  virtual void OnPointerExit(const PointerEvent&) {}
  virtual void OnPointerDown(const PointerEvent&) {}
  virtual void OnPointerDrag(const PointerEvent&) {}
  virtual void OnPointerUp(const PointerEvent&) {}
  virtual void OnPointerClick(const PointerEvent&) {}  // down and up on the same element
};

}  // namespace engine
