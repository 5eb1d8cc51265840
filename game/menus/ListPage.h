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
  int Leaves() const override { return int(News().size()) / Rows(); }
  int Leaf() const override { return leaf_; }
  void Turn(int leaf) override;
  void Step(int by) override;
  bool IsNew(int leaf) const override;
  void Reset() override { leaf_ = 0, chosen_ = first_, hasChosen_ = false; }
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
  // What is told of before the player chooses; -1 is nothing.
  virtual int First() const { return first_; }
  void ShowRows(bool isShown) { for (auto& row : rows) row->object->SetActive(isShown); }

 private:
  int Rows() const { return int(rows.size()); }
  // The place of the chosen entry on the open leaf; -1 when it lies on another one.
  int ChosenRow() const { return chosen_ >= 0 && chosen_ / Rows() == leaf_ ? chosen_ % Rows() : -1; }
  void Show(int entry);

  std::vector<engine::Ref<BookRow>> rows;
  int first_, leaf_ = 0, chosen_;
  bool hasChosen_ = false;
};

}  // namespace game
