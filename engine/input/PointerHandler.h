#pragma once
#include "engine/core/Math.h"

namespace engine {

struct PointerEvent {
  Vec2 screen;         // in pixels of the window, from the lower left corner
  Vec2 moved;          // since the last event of this pointer
  int finger = 0;      // the first finger and the primary mouse button are 0
};

// Derive a component from this too, and it hears the pointer: on a canvas its own area, in the world its collider.
// All of them on one object hear the same. Whoever got the down gets drag and up, wherever they happen; if it is
// hidden meanwhile, it gets its up at once.
class PointerHandler {
 public:
  virtual ~PointerHandler() = default;
  virtual void OnPointerEnter(const PointerEvent&) {}
  virtual void OnPointerExit(const PointerEvent&) {}
  virtual void OnPointerDown(const PointerEvent&) {}
  virtual void OnPointerDrag(const PointerEvent&) {}
  virtual void OnPointerUp(const PointerEvent&) {}
  virtual void OnPointerClick(const PointerEvent&) {}  // down and up on the same element
  virtual void OnPointerWheel(const PointerEvent&, float steps) {}  // up is positive

  // Asked when a press begins to move, from the element that holds it outwards: true keeps the press or takes it over.
  // So a list can be pulled by the buttons in its rows.
  virtual bool WantsPull(Vec2 way) const { return false; }
};

}  // namespace engine
