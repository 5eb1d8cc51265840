#include "engine/text/WorldText.h"

#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Object.h"
#include "engine/text/Texts.h"

namespace engine {

static const Known<WorldText> known("WorldText");

const std::string& WorldText::Words() const { return key.empty() ? text : Localize(key); }

void WorldText::SetFont(const std::string& font) {
  if (Fonts::Exists(font)) style.font = font;
}

void WorldText::OnCreated() {
  if (Graphics::IsOpen()) Block().Prepare({shadow, Ink::Soft, 0.12f});
}

constexpr float kPixel = 1.1547f * 3 / 1080;  // of a canvas, in the world at depth 0

// Drawn somewhat larger than it is seen at rest, for cameras that come closer.
TextBlock& WorldText::Block() const {
  block_.Set(Words(), style, box / kPixel, 1.4f * Graphics::Size().y / 1080);
  return block_;
}

void WorldText::Draw(Painter& painter) const {
  if (color.a <= 0) return;
  Block().Prepare({shadow, Ink::Soft, 0.12f});
  Use<Fonts>().Upload();
  Mat4 corner = object->transform.World() * Mat4::Place({-box.x / 2, box.y / 2}, {}, {kPixel, kPixel, 1});
  block_.Draw(painter, corner, color, material.get(), visible);
}

}  // namespace engine
