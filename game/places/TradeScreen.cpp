/*
 * Lets the player fill a basket with wares, see what they would change, and pay for all at once.
 * basket_ holds indices into wares_ in the order of taking, and counts, prices and coins left are
 * worked out from it anew each time. Buttons and keys lead to the same methods, which change the
 * basket, the selection or the words and then call Fill to draw the whole sheet. No coins or goods
 * change hands before Accept.
 */
#include "game/places/TradeScreen.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/scenes/Scenes.h"
#include "engine/text/Texts.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/screen/Alerts.h"

using namespace engine;

namespace game {
namespace {

const Known<TradeRow> row("TradeRow");
const Known<TradeBarRow> bar("TradeBarRow");

const Color kInk{0.16f, 0.10f, 0.17f, 1}, kTooDear{0.66f, 0.12f, 0.22f, 1}, kMore{0.15f, 0.45f, 0.2f, 1};

}  // namespace

void TradeScreen::OnCreated() {
  for (int i = 0; i < int(rows.size()); ++i) {
    TradeRow& row = *rows[size_t(i)];
    // The index serves for row and ware alike, since Fill shows ware i in row i.
    row.object->Get<Button>()->Add(this, [this, i] { Choose(i); });
    row.more->Add(this, [this, i] { Take(i); });
    row.less->Add(this, [this, i] { PutBack(i); });
  }
  for (int i = 0; i < int(bars.size()); ++i) bars[size_t(i)]->button->Add(this, [this, i] { Explain(i); });
  accept->Add(this, &TradeScreen::Accept);
  reset->Add(this, &TradeScreen::Reset);
  close->Add(this, &TradeScreen::Exit);
  PlayerData::Instance().OnConversationStart.Subscribe(this, &TradeScreen::OnTalk);
  PlayerData::Instance().OnBattle.Subscribe(this, &TradeScreen::OnBattle);
  Subscribe<LanguageChange>(this, &TradeScreen::OnLanguage);
  KeyboardScreens::Add(this, &TradeScreen::IsOpen, &TradeScreen::OnKey);
  sheet->SetActive(false);
}

void TradeScreen::Open() {
  if (IsOpen()) return;
  PlayerData::Instance().isMenuOn.Set(Screen::place, true);
  sheet->SetActive(true);
  // Before Load, which ends in Fill and so reads the selection and the words.
  looksAt_ = 0;
  said_.clear();
  Load();
  UIProxy::Call(&Alerts::DropAll);  // they would hang over the list
  Play("clickItem");
}

void TradeScreen::Exit() {
  if (!IsOpen()) return;
  PlayerData::Instance().isMenuOn.Set(Screen::place, false);
  sheet->SetActive(false);
  Play("MenuExitButton");
}

void TradeScreen::OnBattle(bool isBattle) {
  if (isBattle) Exit();
}

void TradeScreen::OnLanguage(const LanguageChange&) {
  if (!IsOpen()) return;
  // The wares are asked for again to have their texts in the new language, and words already said
  // are dropped. The basket stays, so this relies on the wares keeping their order.
  wares_ = Wares();
  said_.clear();
  Fill();
}

bool TradeScreen::OnKey(Key key) {
  int last = int(wares_.size()) - 1;
  switch (key) {
    case Key::Up: Choose(std::max(looksAt_ - 1, 0)); break;
    case Key::Down: Choose(std::min(looksAt_ + 1, last)); break;
    case Key::Right: Take(looksAt_); break;
    case Key::Left: PutBack(looksAt_); break;
    case Key::Enter: TakeOrPay(); break;
    case Key::Delete: Reset(); break;
    case Key::Exit: Exit(); break;
    default: break;
  }
  return true;
}

// The first press takes what one looks at, the next one pays.
void TradeScreen::TakeOrPay() {
  // On a ware not yet chosen, the first Enter takes one and the second pays. If it can't be taken,
  // Enter goes straight to Accept, which pays for whatever else is in the basket.
  bool isTaken = Counts()[size_t(looksAt_)] > 0;
  if (!isTaken && MayTake(looksAt_)) Take(looksAt_);
  else Accept();
}

void TradeScreen::Load() {
  // The old indices must go before the wares are replaced. Coins and wares are read again, because
  // a purchase changes both.
  basket_.clear();
  coins_ = int(Use<StoryStore>().ItemField("Coin", "Number").Number());
  wares_ = Wares();
  if (wares_.size() > rows.size()) {
    Log::Error(object->Path(), " has more wares than rows");
    // FillRow uses the index of a ware for its row, so there may not be more wares than rows.
    wares_.resize(rows.size());
  }
  Fill();
}

TradeScreen::Chosen TradeScreen::Counts() const {
  Chosen counts(wares_.size());
  for (int ware : basket_) ++counts[size_t(ware)];
  return counts;
}

int TradeScreen::CoinsLeft() const {
  int left = coins_;
  // A price may depend on how many things were taken before, so each is asked for with its place
  // in the basket. If the prices were 10, 15 and 20, then 50 coins would leave 5.
  for (size_t i = 0; i < basket_.size(); ++i) left -= Price(basket_[i], int(i));
  return left;
}

bool TradeScreen::MayTake(int ware) const {
  const Ware& wanted = wares_[size_t(ware)];
  int price = Price(ware, int(basket_.size()));
  // What is owned and what is in the basket count together: with 1 owned, 1 taken and a limit of
  // 3, one more may be taken and then none. A price below 0 means that it isn't for sale.
  return wanted.has + Counts()[size_t(ware)] < wanted.most && price >= 0 && price <= CoinsLeft();
}

void TradeScreen::Choose(int ware) {
  if (ware < 0 || ware >= int(wares_.size())) return;
  if (ware != looksAt_) Play("MenuClick2");
  looksAt_ = ware;
  // Without this an earlier message would go on hiding the description of the ware.
  said_.clear();
  Fill();
}

// While something is chosen, what it would change is to be read there.
void TradeScreen::Explain(int bar) {
  if (!basket_.empty()) return;
  Play("MenuClick2");
  TradeBar touched = Bars(Counts())[size_t(bar)];
  Say(touched.name, touched.about);
}

void TradeScreen::Say(const std::string& heading, const std::string& text) {
  heading_ = heading;
  said_ = text;
  Fill();
}

void TradeScreen::Take(int ware) {
  // The selection moves even if the ware can't be taken, so the player sees what was refused.
  Choose(ware);
  if (!MayTake(ware)) return Play("Unavailable");
  basket_.push_back(ware);
  Play("MenuClick");
  Fill();
}

// The last one of its kind goes back; where prices rise with each thing, the dearest is saved.
void TradeScreen::PutBack(int ware) {
  Choose(ware);
  auto last = std::find(basket_.rbegin(), basket_.rend(), ware);
  if (last == basket_.rend()) return;
  // A reverse iterator's base lies one element further on, so it is advanced first. With a basket
  // of 0, 2, 0, 1 and ware 0, the third entry goes and 0, 2, 1 remains.
  basket_.erase(std::next(last).base());
  Play("MenuClick");
  Fill();
}

void TradeScreen::Reset() {
  if (basket_.empty()) return;
  basket_.clear();
  Play("MenuClick2");
  // Say calls Fill, which also hides the buttons for the basket that is now empty.
  Say("", Summary());
}

void TradeScreen::Accept() {
  if (basket_.empty()) return Play("Unavailable");
  // The order matters: the sum needs the old coins and the full basket, Give needs the counts, and
  // Load then clears the basket and reads the coins anew. The message comes last, to be drawn over
  // the new state.
  Store::Instance().ReduceItem("Coin", coins_ - CoinsLeft());
  std::string changes = Give(Counts());
  Load();
  Say("", changes);
}

void TradeScreen::Fill() {
  for (int i = 0; i < int(rows.size()); ++i) {
    bool isThere = i < int(wares_.size());
    rows[size_t(i)]->object->SetActive(isThere);
    if (isThere) FillRow(i);
  }
  FillBars();
  accept->object->SetActive(!basket_.empty());
  reset->object->SetActive(!basket_.empty());
  purse->text = std::to_string(coins_);
  if (!basket_.empty()) purse->text += "  →  " + std::to_string(CoinsLeft());
  // With no wares there is nothing that looksAt_ could point to.
  if (wares_.empty()) return;
  const Ware& ware = wares_[size_t(looksAt_)];
  std::string preview = basket_.empty() ? "" : Preview(Counts());
  // heading_ isn't cleared along with said_, so it counts only while there are words. A heading
  // takes the place of the ware's name and hides its picture.
  bool hasHeading = !said_.empty() && !heading_.empty();
  picture->object->SetActive(!hasHeading);
  picture->picture = ware.picture;
  nameText->text = hasHeading ? heading_ : ware.name;
  // A message goes before the preview of the basket, and that before the description.
  words->text = !said_.empty() ? said_ : !preview.empty() ? preview : ware.about;
}

void TradeScreen::FillRow(int ware) {
  const Ware& shown = wares_[size_t(ware)];
  TradeRow& row = *rows[size_t(ware)];
  // The price is that of the next thing to be taken, so it can change in all rows when one ware
  // goes into the basket.
  int taken = Counts()[size_t(ware)], price = Price(ware, int(basket_.size()));
  // Unlike MayTake this leaves out the coins: a ware that is too dear keeps its price, in another
  // colour, but loses its button.
  bool isOffered = price >= 0 && shown.has + taken < shown.most;
  row.chosen->SetActive(ware == looksAt_);
  row.picture->picture = shown.picture;
  row.nameText->text = shown.name;
  // What is in the basket is counted as if it were owned already, and the colour tells the
  // difference.
  row.number->text = std::to_string(shown.has + taken);
  row.number->color = taken ? kMore : kInk;
  row.coin->SetActive(isOffered);
  row.price->text = isOffered ? std::to_string(price) : "";
  row.price->color = price <= CoinsLeft() ? kInk : kTooDear;
  row.more->object->SetActive(MayTake(ware));
  row.less->object->SetActive(taken > 0);
}

void TradeScreen::FillBars() {
  std::vector<TradeBar> shown = Bars(Counts());
  for (size_t i = 0; i < bars.size(); ++i) {
    bars[i]->object->SetActive(i < shown.size());
    // Bars beyond those that Bars returns are hidden and must not be read from the list.
    if (i >= shown.size()) continue;
    bars[i]->nameText->text = shown[i].name;
    bars[i]->now->SetFill(shown[i].now);
    bars[i]->then->SetFill(shown[i].then);
  }
}

}  // namespace game
