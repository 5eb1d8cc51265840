/*
 * Turns a touch into a share of the slider's length, lets ValueAt make a value of it, and hands
 * that to SetValue, which clamps, snaps, shows and reports it.
 */
#include "engine/canvas/Slider.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Services.h"

namespace engine {

static const Known<Slider> slider("Slider");
static const Known<Scrollbar> scrollbar("Scrollbar");

void Slider::SetValue(float value) {
  value = Clamp01(value);
  // With 5 steps, 0.3 becomes round(1.2) / 4 = 0.25.
  if (steps > 1) value = std::round(value * float(steps - 1)) / float(steps - 1);
  // Compared after snapping, so a drag within one step reports nothing.
  if (value == value_) return;
  value_ = value;
  Show();
  changed(value_);
}

void Slider::Pull(Vec2 screen) {
  Box box;
  if (!usable || !Use<Canvases>().BoxOf(*object, box)) return;
  Vec2 at = box.ToLocal(screen);
  SetValue(ValueAt(upright ? (at.y - box.area.y) / box.area.height : (at.x - box.area.x) / box.area.width));
}

void Slider::Show() {
  if (bar) bar->SetFill(value_);
  if (handle) handle->anchorMin = handle->anchorMax = upright ? Vec2{0.5f, value_} : Vec2{value_, 0.5f};
}

// The handle's middle follows the finger.
float Scrollbar::ValueAt(float place) const { return share < 1 ? (place - share / 2) / (1 - share) : 1; }

void Scrollbar::Show() {
  if (!handle) return;
  // The reverse of ValueAt: share 0.2 and value 0.5 put the handle from 0.4 to 0.6.
  float from = Value() * (1 - share), to = from + share;
  handle->anchorMin = upright ? Vec2{0, from} : Vec2{from, 0};
  handle->anchorMax = upright ? Vec2{1, to} : Vec2{to, 1};
}

}  // namespace engine
