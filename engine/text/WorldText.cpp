#include "engine/text/WorldText.h"

#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Object.h"
#include "engine/text/Texts.h"

namespace engine {

static const Known<WorldText> known("WorldText");

void WorldText::OnCreated() {
  if (Graphics::IsOpen()) Block().Prepare(Edge());
}

constexpr float kPixel = 1.1547f * 3 / 1080;  // of a canvas, in the world at depth 0

// Letters are drawn for the size at which the resting camera sees them, or up to a half larger: whatever moves or grows
// makes do with few sizes.
TextBlock& WorldText::Block() const {
  float away = std::max(object->transform.Position().z + 3, 0.5f) / 3;
  float seen = Graphics::Size().y / 1080 * std::max(object->transform.Scale().y, 0.1f) / away;
  block_.Set(Words(), style, box / kPixel, std::exp2(std::ceil(std::log2(seen) * 2) / 2));
  return block_;
}

void WorldText::Draw(Painter& painter) const {
  if (color.a <= 0) return;
  do Block().Prepare(Edge());
  while (!Use<Fonts>().Upload());
  Mat4 corner = object->transform.World() * Mat4::Place({-box.x / 2, box.y / 2}, {}, {kPixel, kPixel, 1});
  block_.Draw(painter, corner, color, material.get(), visible);
}

}  // namespace engine
