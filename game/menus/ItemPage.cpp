/*
 * Fills the slots of the bag and the page at the right from the item list in Store, where an entry
 * is an index into that list. First picks the entry to open with, FillRow writes a slot and
 * ShowEntry the details. The two popup methods enlarge what ShowEntry wrote last.
 */
#include "game/menus/ItemPage.h"

#include <algorithm>

#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<ItemPage> known("ItemPage");
const Color kInk{0.16f, 0.1f, 0.17f, 1}, kUsedUp{0.5f, 0.5f, 0.5f, 1}, kPale{0.55f, 0.52f, 0.5f, 0.55f};
constexpr int kCoins = 0, kMostCoins = 999;  // their entry, and what three digits can tell

const MyItemData& Item(int entry) { return Store::Instance().Items()[size_t(entry)]; }
bool IsKnown(int entry) { return Store::Instance().IsItemAcquired(Item(entry).itemName); }
Picture PictureOf(int entry) { return Picture::Find("menus/items#" + Item(entry).itemName); }

}  // namespace

// A reference: what is changed through it changes the badges in the store.
std::vector<bool>& ItemPage::News() const { return Store::Instance().badges.newItemArrayBool; }

// An empty place tells nothing, so the page opens at the first thing that there is.
int ItemPage::First() const {
  const int count = int(Store::Instance().Items().size());
  for (int entry = 0; entry < count; ++entry)
    if (IsKnown(entry)) return entry;
  // With nothing acquired it is entry 0, for which ShowEntry hides the right page.
  return 0;
}

void ItemPage::FillRow(BookRow& row, int entry) {
  const MyItemData& item = Item(entry);
  bool isNamed = !item.itemName.empty(), isUsedUp = item.numItems == 0;
  row.text->text = isNamed ? Localize(item.itemName) : "";
  row.text->color = isUsedUp ? kUsedUp : kInk;
  row.picture->object->SetActive(isNamed);
  // Three of a thing show "3", one or none shows no number. Coins have theirs on the right page.
  row.number->text = item.numItems > 1 && entry != kCoins ? std::to_string(item.numItems) : "";
  if (!isNamed) return;
  row.picture->picture = PictureOf(entry);
  row.picture->color = isUsedUp ? kPale : Color();
}

void ItemPage::ShowEntry(int entry) {
  // Magnify asks whether this page is active, so an unknown entry can't be enlarged by key.
  rightPage->SetActive(IsKnown(entry));
  if (!IsKnown(entry)) return;
  picture->picture = PictureOf(entry);
  nameText->text = Localize(Item(entry).itemName);
  description->text = Store::Instance().GetItemDesc(entry);
  // 1250 coins are shown as 999; the stored number stays as it is.
  coins->text = entry == kCoins ? std::to_string(std::min(Item(entry).numItems, kMostCoins)) : "";
}

void ItemPage::ItemImagePopUp() { popup->ShowPicture(picture->picture); }
void ItemPage::ItemDescPopUp() { popup->ShowText(description->text); }

}  // namespace game
