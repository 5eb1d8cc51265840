#pragma once
#include <vector>

#include "engine/canvas/Button.h"
#include "game/core/Singleton.h"
#include "game/menus/SettingsItem.h"

namespace game {

// Finds its way through the settings: the tabs, and on each page its lines. Keys first move along the tabs; Enter goes
// onto the page, the exit key back.
class SettingsPages : public engine::Component, public MonoSingleton<SettingsPages> {
 public:
  struct SelectionSturct {
    TitleType selectionType = TitleType::None;
    engine::Ref<engine::Button> tab;
    engine::Ref<engine::Object> panel;
    template <class V> static void Describe(V& v) { FIELDS(selectionType, tab, panel); }
  };

  void NavigateUp() { Navigate(-1); }
  void NavigateDown() { Navigate(1); }
  void NavigateLeft() { Change(-1); }
  void NavigateRight() { Change(1); }
  void EnterPress();
  // From the page back to the tabs; false when it stands there already.
  bool Leave();

  void ShowPanel(TitleType title);
  // Shows or hides the tab of a page.
  void Offer(TitleType title, bool isOffered);
  // Puts the mark on a line, as a pointer that uses it does.
  void Choose(SubtitleSelection item);
  engine::Ref<SettingsItem> Item(SubtitleSelection item) const;
  void Dress();

  void OnCreated() override;
  void OnStart() override;

  template <class V> static void Describe(V& v) { FIELDS(tabs, closed, open); }

 private:
  void Navigate(int by);
  void Change(int by);
  std::vector<SubtitleSelection> Lines() const;  // of the page that is shown

  std::vector<SelectionSturct> tabs;
  engine::Picture closed, open;  // the two looks of a tab
  std::vector<engine::Ref<SettingsItem>> items_;
  TitleType currentTitle = TitleType::None;
  SubtitleSelection currentSubtitle = SubtitleSelection::None;  // None while the tabs are walked
};

}  // namespace game
