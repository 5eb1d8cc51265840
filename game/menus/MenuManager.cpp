/*
 * Runs the book: opening and closing, tabs, leaves and the marks of news. The current tab is the
 * state on which the rest depends, and -1 means closed. Buttons and keys end in the same few
 * methods, which change the tab or leaf, let the page fill itself and then refresh the marks.
 * Signals of the store refill an open page or reset them all, and a fight or a talk closes the
 * book.
 */
#include "game/menus/MenuManager.h"

#include <algorithm>

#include "engine/core/Signals.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/Exploring.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/menus/SaveScreen.h"
#include "game/screen/Alerts.h"

using namespace engine;

namespace game {
namespace {

const Known<BookTab> tab("BookTab");
const Known<MenuManager> known("MenuManager");

using Tab = MenuManager::TabType;
// The place of a type here is its index in `tabs`, so both must have the same order: Map gives 4.
// A type that isn't listed gives 6, one past the last.
constexpr Tab kOrder[] = {Tab::Journal, Tab::Quest, Tab::Attributes, Tab::Items, Tab::Map, Tab::TeamInfo};

}  // namespace

void MenuManager::OnCreated() {
  PlayerData::Instance().OnBattle.Subscribe(this, &MenuManager::ForceExit);
  PlayerData::Instance().OnConversationStart.Subscribe(this, &MenuManager::AutomaticallyExit);
  Subscribe<LanguageChange>(this, &MenuManager::UpdateMenu);
  Store& store = Store::Instance();
  store.changed.Subscribe(this, &MenuManager::Refill);
  store.gained.Subscribe(this, &MenuManager::Shine);
  store.loaded.Subscribe(this, &MenuManager::Reset);
  store.cleared.Subscribe(this, &MenuManager::Reset);
  for (int i = 0; i < int(tabs.size()); ++i) {
    tabs[size_t(i)]->object->Get<Button>()->Add(this, [this, i] { SwitchTo(i); });
    // A page calls this when it shows something new and clears its mark, so the ribbons follow at
    // once.
    tabs[size_t(i)]->page->looked.Subscribe(this, &MenuManager::ShowMarks);
  }
  for (int i = 0; i < int(leaves.size()); ++i)
    leaves[size_t(i)]->object->Get<Button>()->Add(this, [this, i] { TurnTo(i); });
  KeyboardScreens::Add(this, &MenuManager::IsOpen, &MenuManager::OnKey);
  sheet->SetActive(false);
}

bool MenuManager::OnKey(Key key) {
  // An open popup swallows every key, even those it has no use for, so that the book behind it
  // doesn't move.
  if (popup->IsOpen()) {
    if (key == Key::Up || key == Key::Down) popup->Scroll(key == Key::Up ? -1 : 1);
    else if (key == Key::Enter || key == Key::Exit) popup->Close();
    return true;
  }
  int leaf = Page()->Leaf();
  switch (key) {
    case Key::Up: NavigateUp(); break;
    case Key::Down: NavigateDown(); break;
    case Key::Left:
    case Key::TabLeft: NavigateTabLeft(); break;
    case Key::Right:
    case Key::TabRight: NavigateTabRight(); break;
    // Both ends are held by the limits: on leaf 2 of 3 this asks for leaf 2 again, which `TurnTo`
    // ignores.
    case Key::IndexUp: TurnTo(std::min(leaf + 1, Page()->Leaves() - 1)); break;
    case Key::IndexDown: TurnTo(std::max(leaf - 1, 0)); break;
    case Key::Enter: Page()->Magnify(); break;
    case Key::Exit: ExitButton(); break;
    default: return false;
  }
  return true;
}

bool MenuManager::MayOpen() {
  bool isAway = FSM::Instance().curStateEnum == FSMState::MainMenu || UIProxy::Call(&UILogicSkillUI::IsBookAway);
  return IsExploring() && !isAway;
}

void MenuManager::OpenMenu() {
  if (!MayOpen()) return;
  // The sheet must be active before `Journal` is called, since `SwitchTo` refuses to work on a
  // hidden one. Until then `currentTab` is still -1.
  sheet->SetActive(true);
  ShiningButtonForPC->SetActive(false);
  PlayerData::Instance().isMenuOn.Set(Screen::book, true);
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::book, false);
  UIProxy::Call(&Alerts::DropAll);  // all that they have to say stands here
  Play("bagOpen");
  Journal();
  Broadcast(MenuManagerMsg{true});
}

void MenuManager::ExitButton() {
  if (UIProxy::Call(&SaveScreen::isSaveLoadMenuOpen)) UIProxy::Call(&SaveScreen::CloseSaveLoadMenu);
  else if (IsOpen() && popup->IsOpen()) popup->Close();
  else Close();
}

void MenuManager::Close() {
  // Whoever closes a closed book causes no sound and no message, so a talk or fight needn't ask
  // first.
  if (!IsOpen()) return;
  popup->Close();
  // Hides all pages and makes `IsOpen` false.
  SetTab(-1);
  sheet->SetActive(false);
  PlayerData::Instance().isMenuOn.Set(Screen::book, false);
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::book, true);
  Play("bagClose");
  Broadcast(MenuManagerMsg{false});
}

void MenuManager::ToogleMenu() { IsOpen() ? ExitButton() : OpenMenu(); }

// Whatever begins now needs the whole screen.
void MenuManager::AutomaticallyExit() {
  UIProxy::Call(&SaveScreen::CloseSaveLoadMenu);
  Close();
}

void MenuManager::ForceExit(bool isBattle) {
  if (isBattle) AutomaticallyExit();
}

void MenuManager::SwitchTo(TabType tab) {
  auto found = std::find(std::begin(kOrder), std::end(kOrder), tab);
  SwitchTo(int(found - std::begin(kOrder)));
}

void MenuManager::SwitchTo(int tab) {
  if (!sheet->IsActive() || tab == currentTab || tab < 0 || tab >= int(tabs.size())) return;
  popup->Close();
  // While the book is just opening there is no tab to turn from, so no leaf passes. From tab 1 to
  // tab 3 it turns forwards.
  if (IsOpen()) ShowLeafTurn(tab > currentTab);
  SetTab(tab);
  Play("menuTab");
}

void MenuManager::SetTab(int tab) {
  currentTab = tab;
  for (int i = 0; i < int(tabs.size()); ++i) {
    tabs[size_t(i)]->open->SetActive(i == tab);
    tabs[size_t(i)]->page->object->SetActive(i == tab);
  }
  if (!IsOpen()) return;
  // The order matters. Filling a list page clears the mark of the entry that it shows, so the
  // search for news comes before it, and the marks are drawn last from what is still unread.
  TurnToNews();
  Page()->Fill();
  ShowMarks();
}

// A page opens at the leaf that it had last, unless something new is only on another one.
void MenuManager::TurnToNews() {
  int open = Page()->Leaf();
  if (open < 0 || Page()->IsNew(open)) return;
  // The lowest leaf with news wins: if leaf 0 is open without any, and 2 and 3 have some, the page
  // turns to 2.
  for (int leaf = 0; leaf < Page()->Leaves(); ++leaf)
    if (Page()->IsNew(leaf)) return Page()->Turn(leaf);
}

void MenuManager::TurnTo(int leaf) {
  // A negative leaf means that the page has none to turn.
  if (!IsOpen() || Page()->Leaf() < 0 || Page()->Leaf() == leaf) return;
  ShowLeafTurn(leaf > Page()->Leaf());
  Page()->Turn(leaf);
  Play("menuIndex");
  ShowMarks();
}

void MenuManager::Step(int by) {
  if (!IsOpen()) return;
  // Noted beforehand, because a step past the last or first row lets the page change its leaf by
  // itself. Comparing the two tells whether to show the turn, and in which direction.
  int leaf = Page()->Leaf();
  Page()->Step(by);
  if (Page()->Leaf() != leaf) {
    ShowLeafTurn(Page()->Leaf() > leaf);
    Play("menuIndex");
  }
  ShowMarks();
}

// What is written there can be read at once; the leaf only passes over it.
void MenuManager::ShowLeafTurn(bool isForwards) {
  constexpr double kTurns = 0.16;
  Transform* place = &turningLeaf->transform;
  // Ends a turn that is still running, so that two of them don't scale the same leaf when the
  // player turns quickly.
  KillTweensOf(place);
  turningLeaf->SetActive(true);
  // The width shrinks from 1 to 0, or from -1 to 0 for the mirrored leaf that turns backwards.
  place->SetLocalScale({isForwards ? 1.f : -1.f, 1, 1});
  Scale(place, {0, 1, 1}, kTurns).Ease(InQuad).Real().OnEnd([leaf = turningLeaf] { leaf->SetActive(false); });
}

void MenuManager::ShowMarks() {
  if (!IsOpen()) return;
  for (auto& tab : tabs) tab->fresh->SetActive(tab->page->HasNews());
  for (int i = 0; i < int(leaves.size()); ++i) {
    // There can be more numbers at the foot than the page has leaves. Those left over are hidden
    // and not asked for news, as a list page would look past the end of its marks.
    bool isThere = i < Page()->Leaves();
    leaves[size_t(i)]->object->SetActive(isThere);
    leaves[size_t(i)]->open->SetActive(Page()->Leaf() == i);
    leaves[size_t(i)]->fresh->SetActive(isThere && Page()->IsNew(i));
  }
}

void MenuManager::Refill() {
  // A closed book can skip this, since `SetTab` fills the page when it opens.
  if (IsOpen()) {
    Page()->Fill();
    ShowMarks();
  }
}

// A page has been loaded, or a new game begins. Whoever left something unread is led back to it.
void MenuManager::Reset() {
  for (auto& tab : tabs) tab->page->Reset();
  // One glow stands for all tabs. It is also put out here when no page has news.
  ShiningButtonForPC->SetActive(std::ranges::any_of(tabs, [](auto& tab) { return tab->page->HasNews(); }));
}

}  // namespace game
