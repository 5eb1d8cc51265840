/*
 * Works out where an element lies: Inner takes a parent's box and a layout to the element's own
 * box, so boxes follow one another down the tree, and Bounds takes a box to window pixels. The
 * `rect` keyword gives an object its layout from data.
 */
#include "engine/canvas/Layout.h"

#include <algorithm>

#include "engine/objects/Blueprint.h"

namespace engine {
namespace {

const Known<Layout> known("Layout");

// rect = { anchor = { 1, 1 }, position = { -40, -40 }, size = { 88, 88 } }, or rect = "fill".
const Blueprint::Keyword rect("rect", [](Object& object, const Data& value, const Data&, Reading& reading) {
  auto made = object.Add<Layout>();
  if (value.Text() == "fill") made->SetFill();
  else TypeOf<Layout>().Read(value, made.Get(), reading);
});

Vec2 Share(Vec2 of, Vec2 share) { return {of.x * share.x, of.y * share.y}; }

}  // namespace

Box Box::Inner(const Object& object, const Layout* layout) const {
  const Transform& t = object.transform;
  if (!layout) return {place * Mat4::Place(t.LocalPosition(), t.LocalRotation(), t.LocalScale()), area};
  Vec2 low{area.x, area.y}, whole{area.width, area.height};
  Vec2 from = Share(whole, layout->anchorMin), to = Share(whole, layout->anchorMax);
  Vec2 size = to - from + layout->size, pivot = layout->pivot;
  // For a parent 200 wide from 0, anchors and pivot 1, size 88 and position -40, the pivot lands
  // at 160 and the element covers 72 to 160.
  Vec2 at = low + from + Share(to - from, pivot) + layout->position + Vec2(t.LocalPosition());
  return {place * Mat4::Place({at, 0}, t.LocalRotation(), t.LocalScale()),
          {-size.x * pivot.x, -size.y * pivot.y, size.x, size.y}};
}

Rect Box::Bounds() const {
  Vec2 low{1e9f, 1e9f}, high{-1e9f, -1e9f};
  // All four corners count, since in a turned box any of them may be the outermost.
  for (float x : {area.x, area.x + area.width})
    for (float y : {area.y, area.y + area.height}) {
      Vec2 p = ToScreen({x, y});
      low = {std::min(low.x, p.x), std::min(low.y, p.y)};
      high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace engine
