#include "engine/canvas/Slider.h"

namespace engine {

static const Known<Slider> known("Slider");

void Slider::SetValue(float value) {
  value = Clamp01(value);
  if (value == value_) return;
  value_ = value;
  Show();
  changed(value_);
}

void Slider::Pull(Vec2 screen) {
  Box box;
  if (!Use<Canvases>().BoxOf(*object, box)) return;
  Vec2 local = box.place.Inverse().Point(screen);
  SetValue(upright ? 1 - (local.y - box.area.y) / box.area.height : (local.x - box.area.x) / box.area.width);
}

void Slider::Show() {
  if (bar) bar->SetFill(value_);
  if (!handle) return;
  Vec2 at = upright ? Vec2{0.5f, 1 - value_} : Vec2{value_, 0.5f};
  handle->anchorMin = handle->anchorMax = at;
}

}  // namespace engine
