#pragma once
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Singleton.h"
#include "game/menus/BookPage.h"
#include "game/menus/BookPopup.h"

namespace game {

// A ribbon at the upper edge of the book, and the page behind it.
class BookTab : public engine::Component {
 public:
  engine::Ref<BookPage> page;
  engine::Ref<engine::Object> open, fresh;  // the longer ribbon of the open page, and the mark of something new

  template <class V> static void Describe(V& v) { FIELDS(page, open, fresh); }
};

// The book: journal, quests, attributes, bag, map and companions. It lives for the whole run and opens where it was
// closed; what it tells lies in `Store`. A talk or a fight closes it.
class MenuManager : public engine::Component, public MonoSingleton<MenuManager> {
 public:
  enum class TabType { none, CharacterInfo, Journal, Items, Map, Quest, Attributes, TeamInfo };
  // Broadcast when the book opens and when it closes.
  struct MenuManagerMsg { bool isMenuOn; };

  // Opens the journal, unless something else has the player's attention.
  void OpenMenu();
  // Puts away what lies on top: the large sheet, the saves, then the book itself.
  void ExitButton();
  void ToogleMenu();
  bool IsOpen() const { return currentTab >= 0; }

  void Journal() { SwitchTo(TabType::Journal); }
  void SideQuest() { SwitchTo(TabType::Quest); }
  void ShowAttributes() { SwitchTo(TabType::Attributes); }
  void Items() { SwitchTo(TabType::Items); }
  void MapInfo() { SwitchTo(TabType::Map); }
  void TeamInfo() { SwitchTo(TabType::TeamInfo); }

  // For keys and pads: the next tab, the next entry, a leaf by its number.
  void NavigateTabRight() { SwitchTo(currentTab + 1); }
  void NavigateTabLeft() { SwitchTo(currentTab - 1); }
  void NavigateUp() { Step(-1); }
  void NavigateDown() { Step(1); }
  void TurnTo(int leaf);
  bool OnKey(Key key);

  void OnCreated() override;

  template <class V> static void Describe(V& v) {
    FIELDS(sheet, turningLeaf, tabs, leaves, popup, ShiningButtonForPC);
    OPERATIONS(OpenMenu, ExitButton);
  }

 private:
  static bool MayOpen();
  void Close();
  void SwitchTo(TabType tab);
  void SwitchTo(int tab);
  void SetTab(int tab);
  void Step(int by);
  void ShowLeafTurn(bool isForwards);
  engine::Ref<BookPage> Page() const { return IsOpen() ? tabs[size_t(currentTab)]->page : nullptr; }
  void TurnToNews();
  void ShowMarks();

  void AutomaticallyExit();
  void ForceExit(bool isBattle);
  void Refill();
  void Reset();
  void UpdateMenu(const LanguageChange&) { Refill(); }
  void Shine() { ShiningButtonForPC->SetActive(true); }

  engine::Ref<engine::Object> sheet;         // all that is seen of the book
  engine::Ref<engine::Object> turningLeaf;   // half a sheet, seen only while it turns over
  std::vector<engine::Ref<BookTab>> tabs;    // from left to right
  std::vector<engine::Ref<BookTab>> leaves;  // the numbers at the foot
  engine::Ref<BookPopup> popup;
  engine::Ref<engine::Object> ShiningButtonForPC;  // on the button that opens the book: there is something new
  int currentTab = -1;
};

}  // namespace game
