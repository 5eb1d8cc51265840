#pragma once
#include "game/menus/BookPopup.h"
#include "game/menus/ListPage.h"

namespace game {

// What the player has promised, and how it ended.
class QuestPage : public ListPage {
 public:
  QuestPage() : ListPage(-1) {}
  void QuestContentPopup();
  void Magnify() override { QuestContentPopup(); }

  template <class V> static void Describe(V& v) {
    ListPage::Describe(v);
    v.Field("title", &QuestPage::title);
    v.Field("words", &QuestPage::words);
    v.Field("glass", &QuestPage::glass);
    v.Field("popup", &QuestPage::popup);
    v.Field("success", &QuestPage::success);
    v.Field("failure", &QuestPage::failure);
    v.Field("abandoned", &QuestPage::abandoned);
    v.Operation("QuestContentPopup", &QuestPage::QuestContentPopup);
  }

 protected:
  void FillRow(BookRow& row, int entry) override;
  void ShowEntry(int entry) override;
  std::vector<bool>& News() const override;

 private:
  engine::Ref<engine::Label> title, words;
  engine::Ref<engine::Object> glass;
  engine::Ref<BookPopup> popup;
  engine::Picture success, failure, abandoned;  // the stamps on what is over
};

}  // namespace game
