#include "engine/canvas/Label.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/text/Texts.h"

namespace engine {

static const Known<Label> known("Label");

// Letters are drawn while things are loaded, not when they are first seen.
void Label::OnCreated() {
  if (!Graphics::IsOpen()) return;
  Block();
  DrawLetters();
}

TextBlock& Label::Block() const {
  Box box;
  if (Use<Canvases>().BoxOf(*object, box)) Lay(box);
  return block_;
}

// While a text grows or shrinks its letters are stretched; they are drawn anew when it has come to rest.
void Label::Lay(const Box& box) const {
  float scale = box.Scale(), first = std::max(scale, Canvases::Scale());
  bool rests = scale == lastScale_;
  lastScale_ = scale;
  if (scale <= 0) scale = first;
  float sharp = block_.Scale() <= 0 ? first : rests ? scale : block_.Scale();
  block_.Set(Words(), style, {box.area.width, box.area.height}, sharp);
}

void Label::Prepare(const Box& box) const {
  Lay(box);
  DrawLetters();
}

void Label::DrawLetters() const {
  block_.Prepare(outline.a > 0 ? TextEdge{outline, Ink::Outline, 0.05f} : TextEdge{shadow, Ink::Soft, 0.12f});
}

void Label::Draw(Painter& painter, const Box& box, float alpha) const {
  Mat4 corner = box.place * Mat4::Place({box.area.x, box.area.y + box.area.height}, {}, {1, 1, 1});
  bool isUpright = corner.m[1] == 0 && corner.m[4] == 0;
  if (isUpright) corner.m[12] = std::round(corner.m[12]), corner.m[13] = std::round(corner.m[13]);
  block_.Draw(painter, corner, color.WithAlpha(color.a * alpha), material.get(), visible);
}

}  // namespace engine
