/*
 * Keeps a scroll position in one place, the content's `position.y`. Drag, wheel, bar, Reveal and
 * the rolling in OnFrame all go through the virtual SetOffset, which moves the content, refreshes
 * the bar and then fires `moved`.
 */
#include "engine/canvas/Scroll.h"

#include "engine/canvas/Canvases.h"
#include "engine/canvas/Label.h"
#include "engine/core/Services.h"

namespace engine {

static const Known<ScrollArea> known("ScrollArea");

void ScrollArea::OnCreated() {
  // Hung by its top edge, the content shows its beginning at offset 0, and a larger offset moves
  // it up.
  if (content) content->anchorMin.y = content->anchorMax.y = content->pivot.y = 1;
  if (bar) bar->changed.Subscribe(this, &ScrollArea::FollowBar);
  ShowBar();
}

float ScrollArea::WindowHeight() const {
  Box box;
  return Use<Canvases>().BoxOf(*object, box) ? box.area.height : 0;
}

float ScrollArea::ContentHeight() const {
  if (!content) return 0;
  Ref<Label> label = content->object->Get<Label>();
  return label ? label->Block().Size().y : content->size.y;
}

void ScrollArea::SetOffset(float offset) {
  if (!content || offset == Offset()) return;
  content->position.y = offset;
  ShowBar();
  moved();
}

void ScrollArea::ShowBar() {
  height_ = ContentHeight();
  if (!bar) return;
  // Setting the bar's value may fire `changed`, which leads back to FollowBar. Without this flag
  // that would stop a throw and, as the bar clamps to 0..1, snap content pulled past an end
  // straight back.
  showsBar_ = true;
  bar->SetShare(height_ > 0 ? WindowHeight() / height_ : 1);
  bar->SetValue(Place());
  showsBar_ = false;
}

void ScrollArea::FollowBar(float value) {
  if (!showsBar_) SetPlace(value);
}

void ScrollArea::Reveal(const Object& row) {
  Box inner, outer;
  auto& canvases = Use<Canvases>();
  if (!canvases.BoxOf(row, inner) || !canvases.BoxOf(*object, outer)) return;
  Rect seen = outer.Bounds(), wanted = inner.Bounds();
  // Bounds are in window pixels but offsets in canvas units, hence the division by scale: a row 30
  // pixels too high at scale 2 lowers the offset by 15.
  float above = wanted.y + wanted.height - seen.y - seen.height, below = seen.y - wanted.y, scale = outer.Scale();
  speed_ = 0;
  if (above > 0) SetOffset(Clamp(Offset() - above / scale, 0, Room()));
  else if (below > 0) SetOffset(Clamp(Offset() + below / scale, 0, Room()));
}

void ScrollArea::OnPointerDown(const PointerEvent&) { held_ = true, speed_ = 0; }

void ScrollArea::OnPointerDrag(const PointerEvent& e) {
  Box box;
  if (!held_ || !Use<Canvases>().BoxOf(*object, box)) return;
  float way = e.moved.y / box.Scale();
  speed_ = way;
  // Past the ends it gives way only half.
  SetOffset(Offset() + (Offset() < 0 || Offset() > Room() ? way / 2 : way));
}

void ScrollArea::OnPointerUp(const PointerEvent&) {
  constexpr float kAsks = 60;  // so far past an end means more
  held_ = false;
  if (Offset() < -kAsks) PulledPast(true);
  else if (Offset() > Room() + kAsks) PulledPast(false);
}

void ScrollArea::OnPointerWheel(const PointerEvent&, float steps) {
  SetOffset(Clamp(Offset() - steps * 90, 0, Room()));
}

// Thrown content rolls out, and what was pulled past an end comes back.
void ScrollArea::OnFrame() {
  if (!held_) {
    // `past` is the way back to the nearest end, 0 within the range. From -50 the offset goes to
    // -40, then -32, and lands on the end once less than half a unit is left.
    float room = Room(), end = Clamp(Offset(), 0, room), past = end - Offset();
    if (past != 0) {
      SetOffset(std::fabs(past) < 0.5f ? end : Offset() + past * 0.2f);
      speed_ = 0;
    } else if (speed_ != 0) {
      SetOffset(Offset() + speed_);
      speed_ = std::fabs(speed_) < 0.3f ? 0 : speed_ * 0.94f;
    }
  }
  // The content can change its height without being scrolled, as a label does with new words.
  if (ContentHeight() != height_) ShowBar();
}

}  // namespace engine
