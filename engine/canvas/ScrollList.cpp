/*
 * Shows many entries with few row objects. Measure turns heights into the running sums in `tops_`,
 * and Arrange looks up there which entries the window touches. Since SetOffset is overridden,
 * every movement of the base class ends in Arrange too.
 */
#include "engine/canvas/ScrollList.h"

#include <algorithm>

#include "engine/objects/World.h"

namespace engine {

static const Known<ScrollList> known("ScrollList");

void ScrollList::Measure(int count) {
  Ref<Layout> layout = row ? row->Get<Layout>() : nullptr;
  tops_.assign(1, 0);
  float usual = layout ? layout->size.y : 50;
  // Each top includes the gap after the entry before it: heights of 50 with spacing 10 give 0, 60,
  // 120.
  for (int i = 0; i < count; ++i) tops_.push_back(tops_.back() + spacing + (height ? height(i) : usual));
}

void ScrollList::Init(int count) {
  Measure(count);
  Refill();
  ToTop();
}

void ScrollList::Grow(int count, int added, Direction where) {
  Measure(count);
  Refill();
  // New entries at the top push the old ones down by their total height, so the offset grows by as
  // much.
  if (where == Top && added > 0 && added <= count) SetOffset(Offset() + tops_[size_t(added)]);
}

void ScrollList::Refill() {
  // An index of -1 is outside any visible range, so Arrange takes each row as free and fills it
  // again.
  for (auto& shown : rows_) shown.index = -1;
  Arrange();
}

void ScrollList::SetOffset(float offset) {
  ScrollArea::SetOffset(offset);
  Arrange();
}

// Rows that were scrolled out of the window show the entries that were scrolled into it.
void ScrollList::Arrange() {
  if (!content || !row) return;
  // Finds the last entry that begins at or before y: with tops 0, 60, 120, y = 70 gives 1. Above
  // the first entry it gives -1, which is raised to 0 below.
  auto at = [&](float y) { return int(std::upper_bound(tops_.begin(), tops_.end(), y) - tops_.begin()) - 1; };
  int first = std::max(at(Offset()), 0), last = std::min(at(Offset() + WindowHeight()), Count() - 1);
  for (int i = first; i <= last; ++i)
    if (std::none_of(rows_.begin(), rows_.end(), [&](Row& r) { return r.index == i; })) Show(FreeRow(first, last), i);
  for (auto& shown : rows_)
    if (shown.object) shown.object->SetActive(shown.index >= first && shown.index <= last);
}

ScrollList::Row& ScrollList::FreeRow(int first, int last) {
  for (auto& free : rows_)
    if (free.object && (free.index < first || free.index > last)) return free;
  // The reference holds only until `rows_` grows again, so the row is filled at once.
  return rows_.emplace_back(Row{Clone(row, content->object)});
}

void ScrollList::Show(Row& shown, int index) {
  shown.index = index;
  auto layout = shown.object->Get<Layout>();
  if (!layout) layout = shown.object->Add<Layout>();
  float top = tops_[size_t(index)];
  layout->anchorMin.y = layout->anchorMax.y = layout->pivot.y = 1;
  layout->position.y = -top, layout->size.y = tops_[size_t(index) + 1] - top - spacing;
  if (fill) fill(index, *shown.object);
}

void ScrollList::PulledPast(bool top) {
  if (pull && (top ? pullsTop : pullsBottom)) pull(top ? Top : Bottom);
}

}  // namespace engine
