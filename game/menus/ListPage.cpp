#include "game/menus/ListPage.h"

#include <algorithm>

#include "game/core/Play.h"

namespace game {

static const engine::Known<BookRow> known("BookRow");

void ListPage::OnCreated() {
  for (int row = 0; row < Rows(); ++row) rows[size_t(row)]->GetButton()->Add(this, [this, row] { Choose(row); });
}

void ListPage::Fill() {
  if (!hasChosen_) chosen_ = First();
  Show(chosen_);
  for (int row = 0; row < Rows(); ++row) {
    int entry = leaf_ * Rows() + row;
    BookRow& shown = *rows[size_t(row)];
    shown.chosen->SetActive(entry == chosen_);
    shown.fresh->SetActive(News()[size_t(entry)]);
    FillRow(shown, entry);
  }
}

void ListPage::Show(int entry) {
  ShowEntry(entry);
  if (entry < 0 || !News()[size_t(entry)]) return;
  News()[size_t(entry)] = false;
  looked();
}

// What is told of stays in the same place, on the new leaf.
void ListPage::Turn(int leaf) {
  if (chosen_ >= 0) chosen_ = leaf * Rows() + chosen_ % Rows();
  hasChosen_ = chosen_ >= 0;
  leaf_ = leaf;
  Fill();
}

void ListPage::Choose(int row) {
  chosen_ = leaf_ * Rows() + row;
  hasChosen_ = true;
  Play("clickItem");
  Fill();
}

// From an entry that isn't on the open leaf the way leads onto that leaf, or back to the one before it.
void ListPage::Step(int by) {
  int row = ChosenRow() + by, last = Rows() - 1;
  if (row > last && leaf_ + 1 < Leaves()) {
    row = 0;
    ++leaf_;
  } else if (row < 0 && leaf_ > 0) {
    row = last;
    --leaf_;
  }
  if (row >= 0 && row <= last) Choose(row);
}

bool ListPage::IsNew(int leaf) const {
  auto first = News().begin() + leaf * Rows();
  return std::find(first, first + Rows(), true) != first + Rows();
}

}  // namespace game
