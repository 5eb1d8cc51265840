#pragma once
#include "game/menus/BookPopup.h"
#include "game/menus/ListPage.h"

namespace game {

// What others want from the player, and how it ended.
class QuestPage : public ListPage {
 public:
  QuestPage() : ListPage(-1) {}
  void Fill() override;
  void QuestContentPopup();
  void Magnify() override { QuestContentPopup(); }

  template <class V> static void Describe(V& v) {
    ListPage::Describe(v);
    FIELDS(title, words, nothing, glass, popup, success, failure, abandoned);
    OPERATIONS(QuestContentPopup);
  }

 protected:
  void FillRow(BookRow& row, int entry) override;
  void ShowEntry(int entry) override;
  std::vector<bool>& News() const override;

 private:
  std::vector<std::string> quests_;  // each that the player has heard of, under its number
  engine::Ref<engine::Label> title, words;
  engine::Ref<engine::Object> nothing;  // said while there is no quest
  engine::Ref<engine::Object> glass;
  engine::Ref<BookPopup> popup;
  engine::Picture success, failure, abandoned;  // the stamps on what is over
};

}  // namespace game
