/*
 * Lets canvases, groups and masks shape how the objects below them are seen. Each `Frames` changes
 * the view that it is given, and what it returns decides whether the walk goes on below the
 * object. A canvas enters itself in the list of `Canvases` when it is created and takes itself out
 * when it is destroyed, so that no pointer to it stays behind there.
 */
#include "engine/canvas/Canvas.h"

#include <algorithm>

#include "engine/canvas/Canvases.h"
#include "engine/core/Services.h"
#include "engine/input/Pointers.h"

namespace engine {
namespace {

const Known<Canvas> canvas("Canvas");
const Known<CanvasGroup> group("CanvasGroup");
const Known<CanvasMask> mask("CanvasMask");

Rect Common(const Rect& a, const Rect& b) {
  float x = std::max(a.x, b.x), y = std::max(a.y, b.y);
  return {x, y, std::max(0.f, std::min(a.x + a.width, b.x + b.width) - x),
          std::max(0.f, std::min(a.y + a.height, b.y + b.height) - y)};
}

}  // namespace

void Canvas::OnCreated() { Use<Canvases>().canvases_.push_back(this); }
// When the game ends, `Pointers` may have ended before this canvas.
void Canvas::OnDisabled() {
  if (Services::Current().Has<Pointers>()) Use<Pointers>().LetGo(*object);
}
void Canvas::OnDestroyed() {
  if (Services::Current().Has<Canvases>()) std::erase(Use<Canvases>().canvases_, this);
}

bool Canvas::Frames(CanvasView& view) const {
  if (order != kOuter) view.order = order;
  if (patient && pictures_ != Pictures::There) view.patient = this;
  return IsEnabled();
}

bool CanvasGroup::Frames(CanvasView& view) const {
  if (IsEnabled()) view.alpha *= alpha, view.touchable &= touchable;
  return view.alpha > 0;
}

void CanvasView::ClipToBox() {
  Rect window = box.Bounds();
  // A mask within a mask can narrow the window but not widen it: 0 to 100 within 50 to 300 leaves
  // 50 to 100.
  clip = clipped ? Common(clip, window) : window;
  clipped = true;
}

bool CanvasMask::Frames(CanvasView& view) const {
  if (IsEnabled()) view.ClipToBox();
  return true;
}

bool Element::Takes(const Box& box, Vec2 screen) const {
  Vec2 at = box.ToLocal(screen);
  const Rect& a = box.area;
  return Rect{a.x - reach, a.y - reach, a.width + 2 * reach, a.height + 2 * reach}.Contains(at);
}

}  // namespace engine
