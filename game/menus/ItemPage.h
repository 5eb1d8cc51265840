#pragma once
#include "game/menus/BookPopup.h"
#include "game/menus/ListPage.h"

namespace game {

// The bag. What was used up stays in its slot, in grey.
class ItemPage : public ListPage {
 public:
  ItemPage() : ListPage(0) {}
  void ItemImagePopUp();
  void ItemDescPopUp();
  void Magnify() override { if (rightPage->IsActive()) ItemImagePopUp(); }

  template <class V> static void Describe(V& v) {
    ListPage::Describe(v);
    FIELDS(rightPage, picture, nameText, description, coins, popup);
    OPERATIONS(ItemImagePopUp, ItemDescPopUp);
  }

 protected:
  int First() const override;
  void FillRow(BookRow& row, int entry) override;
  void ShowEntry(int entry) override;
  std::vector<bool>& News() const override;

 private:
  engine::Ref<engine::Object> rightPage;
  engine::Ref<engine::Image> picture;
  engine::Ref<engine::Label> nameText, description;
  engine::Ref<engine::Label> coins;  // how many there are, in digits
  engine::Ref<BookPopup> popup;
};

}  // namespace game
