#include "game/menus/ListPage.h"

#include <algorithm>

#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"

namespace game {

static const engine::Known<BookRow> known("BookRow");

void ListPage::OnCreated() {
  for (int row = 0; row < Rows(); ++row) rows[size_t(row)]->GetButton()->Add(this, [this, row] { Choose(row); });
}

void ListPage::Fill() {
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

void ListPage::Turn(int leaf) {
  leaf_ = leaf;
  Fill();
}

void ListPage::Choose(int row) {
  chosen_ = leaf_ * Rows() + row;
  Play(&AudioConfig::clickItem);
  Fill();
}

// From an entry that isn't on the open leaf the way leads onto that leaf, or back to the one before it.
void ListPage::Step(int by) {
  int row = chosen_ / Rows() == leaf_ && chosen_ >= 0 ? chosen_ % Rows() : -1;
  int to = row + by, leaf = to >= Rows() ? leaf_ + 1 : to < 0 ? leaf_ - 1 : leaf_;
  if (leaf < 0 || leaf >= kLeaves) return;
  if (leaf != leaf_) to = by > 0 ? 0 : Rows() - 1;
  leaf_ = leaf;
  Choose(to);
}

bool ListPage::IsNew(int leaf) const {
  auto first = News().begin() + leaf * Rows();
  return std::find(first, first + Rows(), true) != first + Rows();
}

}  // namespace game
