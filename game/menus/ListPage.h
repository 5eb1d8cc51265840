#pragma once
#include <vector>

#include "game/menus/BookPage.h"
#include "game/menus/BookRow.h"

namespace game {

// A list at the left, and all about the chosen entry at the right. Entries are counted through all leaves.
class ListPage : public BookPage {
 public:
  void OnCreated() override;
  void Fill() override;
  int Leaf() const override { return leaf_; }
  void Turn(int leaf) override;
  void Step(int by) override;
  bool IsNew(int leaf) const override;
  void Reset() override { leaf_ = 0, chosen_ = first_; }
  // The player picks a row of the open leaf.
  void Choose(int row);

  template <class V> static void Describe(V& v) { FIELDS(rows); }

 protected:
  explicit ListPage(int first) : first_(first), chosen_(first) {}
  virtual void FillRow(BookRow& row, int entry) = 0;
  virtual void ShowEntry(int entry) = 0;
  // A mark for each entry that is new.
  virtual std::vector<bool>& News() const = 0;
  int Chosen() const { return chosen_; }

 private:
  int Rows() const { return int(rows.size()); }
  void Show(int entry);

  std::vector<engine::Ref<BookRow>> rows;
  int first_;  // what is chosen before the player does; -1 is nothing
  int leaf_ = 0, chosen_;
};

}  // namespace game
