#include "game/menus/ItemPage.h"

#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<ItemPage> known("ItemPage");
const Color kUsedUp{0.55f, 0.52f, 0.5f, 0.55f};

const MyItemData& Item(int entry) { return Store::Instance().Items()[size_t(entry)]; }
bool IsKnown(int entry) { return Store::Instance().IsItemAcquired(Item(entry).itemName); }
Picture PictureOf(int entry) { return Picture::Find("menus/items#" + Item(entry).itemName); }

}  // namespace

std::vector<bool>& ItemPage::News() const { return Store::Instance().badges.newItemArrayBool; }

// An empty place tells nothing, so the page opens at the first thing that there is.
int ItemPage::First() const {
  const int count = int(Store::Instance().Items().size());
  for (int entry = 0; entry < count; ++entry)
    if (IsKnown(entry)) return entry;
  return 0;
}

void ItemPage::FillRow(BookRow& row, int entry) {
  const MyItemData& item = Item(entry);
  row.picture->object->SetActive(!item.itemName.empty());
  row.number->object->Parent()->SetActive(item.numItems > 1);
  if (item.itemName.empty()) return;
  row.picture->picture = PictureOf(entry);
  row.picture->color = item.numItems > 0 ? Color() : kUsedUp;
  row.number->text = std::to_string(item.numItems);
}

void ItemPage::ShowEntry(int entry) {
  rightPage->SetActive(IsKnown(entry));
  if (!IsKnown(entry)) return;
  picture->picture = PictureOf(entry);
  nameText->text = Localize(Item(entry).itemName);
  description->text = Store::Instance().GetItemDesc(entry);
}

void ItemPage::ItemImagePopUp() { popup->ShowPicture(picture->picture); }
void ItemPage::ItemDescPopUp() { popup->ShowText(description->text); }

}  // namespace game
