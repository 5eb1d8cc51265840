#include "game/menus/ItemPage.h"

#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<ItemPage> known("ItemPage");
const Color kUsedUp{0.55f, 0.52f, 0.5f, 0.55f};

const MyItemData& Item(int entry) { return Store::Instance().Items()[size_t(entry)]; }
Picture PictureOf(int entry) { return Picture::Find("menus/items#" + Item(entry).itemName); }

}  // namespace

std::vector<bool>& ItemPage::News() const { return Store::Instance().badges.newItemArrayBool; }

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
  bool isKnown = Store::Instance().IsItemAcquired(Item(entry).itemName);
  rightPage->SetActive(isKnown);
  if (!isKnown) return;
  picture->picture = PictureOf(entry);
  nameText->text = Localize(Item(entry).itemName);
  description->text = Store::Instance().GetItemDesc(entry);
}

void ItemPage::ItemImagePopUp() { popup->ShowPicture(picture->picture); }
void ItemPage::ItemDescPopUp() { popup->ShowText(description->text); }

}  // namespace game
