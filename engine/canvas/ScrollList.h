#pragma once
#include "engine/canvas/Scroll.h"

namespace engine {

// A long list that keeps only as many row objects as are seen and fills them anew while it moves. `row` is the
// template, an object that is switched off.
class ScrollList : public ScrollArea {
 public:
  enum Direction { Top = 0, Bottom = 1, Left = 2, Right = 3 };
  Ref<Object> row;
  float spacing = 0;
  bool pullsTop = false, pullsBottom = false;  // whether the ends may ask for more

  // A row comes into view: write entry `index` onto it.
  std::function<void(int index, Object& row)> fill;
  // Without it, rows are as high as the template.
  std::function<float(int index)> height;
  // The player pulled past an end: add rows and say so with `Grow`.
  std::function<void(Direction)> pull;

  // Shows a list of so many entries from its beginning.
  void Init(int count);
  // The list has `count` entries now, `added` of them new at that end; what the player looks at stays where it is.
  void Grow(int count, int added, Direction where);
  // Fills all visible rows again.
  void Refill();
  int Count() const { return int(tops_.size()) - 1; }

  template <class V> static void Describe(V& v) {
    ScrollArea::Describe(v);
    FIELDS(row, spacing, pullsTop, pullsBottom);
  }

 protected:
  float ContentHeight() const override { return tops_.back(); }
  void SetOffset(float offset) override;
  void PulledPast(bool top) override;

 private:
  struct Row { Ref<Object> object; int index = -1; };
  void Measure(int count);
  void Arrange();
  Row& FreeRow(int first, int last);
  void Show(Row& shown, int index);

  std::vector<float> tops_{0};  // where each entry begins, and where the last one ends
  std::vector<Row> rows_;
};

}  // namespace engine
