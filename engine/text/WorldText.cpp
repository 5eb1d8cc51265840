#include "engine/text/WorldText.h"

#include "engine/text/Texts.h"

namespace engine {

static const Known<WorldText> known("WorldText");

// One unit of the world is about this many pixels where the stage is; letters are drawn for that size.
constexpr float kPixels = 300;

void WorldText::Prepare() {
  style.align = Align::Centre, style.vertical = VerticalAlign::Middle;
  block_.Set(key.empty() ? text : Localize(key), style, box * kPixels, 1);
}

void WorldText::Draw(Painter& painter) const {
  Mat4 corner = object->transform.World() * Mat4::Place({-box.x / 2, box.y / 2}, {}, {1 / kPixels, 1 / kPixels, 1});
  block_.Draw(painter, corner, {0.05f, 0.03f, 0.08f, color.a * 0.6f}, material.get(), ~size_t(0), {0, -4}, false);
  block_.Draw(painter, corner, color, material.get());
}

}  // namespace engine
