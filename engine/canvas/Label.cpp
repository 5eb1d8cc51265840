#include "engine/canvas/Label.h"

#include "engine/text/Texts.h"

namespace engine {

static const Known<Label> known("Label");

const std::string& Label::Words() const { return key.empty() ? text : Localize(key); }

const TextBlock& Label::Block(const Box& box) const {
  block_.Set(Words(), style, {box.area.width, box.area.height}, box.Scale());
  return block_;
}

void Label::Draw(Painter& painter, const Box& box, float alpha) const {
  const TextBlock& block = Block(box);
  Mat4 corner = box.place * Mat4::Place({box.area.x, box.area.y + box.area.height}, {}, {1, 1, 1});
  if (shadow.a > 0)
    for (Vec2 shift : {Vec2{0, -2.5f}, Vec2{-1.5f, -1}, Vec2{1.5f, -1}, Vec2{0, 1}})
      block.Draw(painter, corner, shadow.WithAlpha(shadow.a * alpha * 0.6f), nullptr, visible, shift, false);
  block.Draw(painter, corner, color.WithAlpha(color.a * alpha), nullptr, visible);
}

}  // namespace engine
