/*
 * Searches the leaves in order for news; with 0 leaves there is none.
 */
#include "game/menus/BookPage.h"

namespace game {

static const engine::Known<BookPage> known("BookPage");

bool BookPage::HasNews() const {
  for (int leaf = 0; leaf < Leaves(); ++leaf)
    if (IsNew(leaf)) return true;
  return false;
}

}  // namespace game
