#pragma once
#include "game/core/Store.h"
#include "game/menus/BookPage.h"
#include "game/menus/BookPopup.h"

namespace game {

// The four chapters of the journal, each with as many of its lines as the two pages hold; the looking glass has all.
class JournalPage : public BookPage {
 public:
  void OnFrame() override;
  void Fill() override { Turn(leaf_); }
  int Leaves() const override { return Store::CHAPTER_SIZE; }
  int Leaf() const override { return leaf_; }
  void Turn(int leaf) override;
  void Step(int by) override;
  bool IsNew(int leaf) const override;
  void Reset() override { leaf_ = 0; }
  void Magnify() override { JournalContentPopup(); }
  void JournalContentPopup();

  template <class V> static void Describe(V& v) {
    FIELDS(title, nothing, lines, glass, popup);
    OPERATIONS(JournalContentPopup);
  }

 private:
  static constexpr size_t kLeft = 5;  // lines on the left page
  float Room(size_t from, size_t to, float page) const;
  void Space(size_t from, size_t to, float page);

  engine::Ref<engine::Label> title;
  engine::Ref<engine::Object> nothing;  // said while the chapter is empty
  std::vector<engine::Ref<engine::Label>> lines;
  engine::Ref<engine::Object> glass;
  engine::Ref<BookPopup> popup;
  int leaf_ = 0;
};

}  // namespace game
