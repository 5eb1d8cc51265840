/*
 * Lays out active children that have a layout, in rows from the upper left corner. OnFrame
 * compares a cheap measure of their sizes with the last one and arranges only when it differs.
 */
#include "engine/canvas/Stack.h"

#include <algorithm>

#include "engine/objects/Object.h"

namespace engine {

static const Known<Stack> known("Stack");

Vec2 Stack::SizeOf(const Layout& child) const {
  return {cell.x > 0 ? cell.x : child.size.x, cell.y > 0 ? cell.y : child.size.y};
}

// One number that changes with whatever matters.
float Stack::Measure() const {
  // The factor makes order count, and the added 1 lets even a child without size change the sum.
  float sum = 0;
  for (Object* child : object->Children())
    if (Ref<Layout> layout = child->IsActive() ? child->Get<Layout>() : nullptr)
      sum = sum * 1.01f + layout->size.x + layout->size.y * 3 + 1;
  return sum;
}

void Stack::OnFrame() {
  if (Measure() != measure_) Arrange();
}

void Stack::Arrange() {
  Vec2 at{margin, -margin};
  float row = 0;
  int column = 0;
  for (Object* child : object->Children()) {
    Ref<Layout> layout = child->IsActive() ? child->Get<Layout>() : nullptr;
    if (!layout) continue;
    if (column == std::max(columns, 1)) at = {margin, at.y - row - spacing.y}, row = 0, column = 0;
    layout->size = SizeOf(*layout);
    layout->SetAnchor({0, 1});
    layout->position = at;
    at.x += layout->size.x + spacing.x;
    row = std::max(row, layout->size.y);
    ++column;
  }
  // With vertical anchors apart, `size.y` would be an addition to the parent's height. Two rows of
  // 50 with margin and spacing 10 give 130.
  if (Ref<Layout> own = object->Get<Layout>(); own && own->anchorMin.y == own->anchorMax.y)
    own->size.y = margin - at.y + row;
  // Measured last, because the loop itself may have changed sizes.
  measure_ = Measure();
}

}  // namespace engine
