#pragma once
#include <vector>

#include "game/core/PlayerData.h"
#include "game/menus/BookPage.h"
#include "game/menus/BookRow.h"

namespace game {

// What a lightning strike does with no energy left, and with all of it.
std::string LightningDamage(const PlayerData& player);

// The five attributes at the left, at the right the numbers of a fight. Touching an attribute shows which it raises.
class AttributesPage : public BookPage {
 public:
  void OnCreated() override;
  void Fill() override;
  void Step(int by) override;

  void HighlightForCourage() { Highlight(0); }
  void HighlightForAggressive() { Highlight(1); }
  void HighlightForEnergetic() { Highlight(2); }
  void HighlightForCalm() { Highlight(3); }
  void HighlightForInsight() { Highlight(4); }
  void ResetAttributeColor() { Highlight(-1); }

  template <class V> static void Describe(V& v) { FIELDS(attributes, details); }

 private:
  void Highlight(int attribute);
  int highlighted_ = -1;

  std::vector<engine::Ref<BookRow>> attributes;  // courage, aggressive, energetic, calm, insight
  std::vector<engine::Ref<BookRow>> details;     // in the order of the table in the .cpp
};

}  // namespace game
