#pragma once
#include "engine/canvas/Layout.h"

namespace engine {

// Puts its children one below the other, or in rows of several. It looks again only when a child comes, goes or changes
// its size, and makes its own rectangle as high as they need.
class Stack : public Component {
 public:
  int columns = 1;
  Vec2 spacing{10, 10};
  Vec2 cell;        // the size of every child; a side of 0 is the child's own
  float margin = 0;

  // Brings all children to their places now; each frame does the same when something changed.
  void Arrange();
  void OnFrame() override;

  template <class V> static void Describe(V& v) { FIELDS(columns, spacing, cell, margin); }

 private:
  Vec2 SizeOf(const Layout& child) const;
  float Measure() const;
  float measure_ = -1;
};

}  // namespace engine
