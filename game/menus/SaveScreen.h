#pragma once
#include <array>
#include <string>
#include <vector>

#include "engine/canvas/Scroll.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"
#include "game/menus/Question.h"
#include "game/menus/SetPointingColor.h"
#include "game/saves/GameSettings.h"

namespace game {

// The page with ten slots on which the game is saved, loaded and deleted. It asks before it does any of it.
class SaveScreen : public UILogicBase {
 public:
  static constexpr int TOTAL_SLOT = 10, TOTAL_COMPANIONS = 4;
  enum class PageType { None, Save, Load };
  // Broadcast when the screen opens and when it closes.
  struct SaveScreenMsg { bool isSaveScreenOn; };

  // Opens a page; with the button, the player may go over to the other one.
  void OpenSaveSlot(bool isButtonActive) { Open(PageType::Save, isButtonActive); }
  void OpenLoadSlot(bool isButtonActive) { Open(PageType::Load, isButtonActive); }
  // Does nothing when it is closed already.
  void CloseSaveLoadMenu();
  bool isSaveLoadMenuOpen() const { return currentPageType != PageType::None; }
  bool HasSaveFiles() const;

  // Over to the other page, where that is offered: nobody saves the title.
  void TurnPage();

  // Each asks first; what can't be done says why. For a damaged page `Load` offers the one that stood there before.
  void Save(int slot);
  void Load(int slot);
  void DeleteButton(int slot);

  // Left and right both turn the page. With a question open they lead to its answers, and `Enter` gives one.
  bool OnKey(Key key);
  void SelectPanelUp() { Select(currentSelectionIndex - 1); }
  void SelectPanelDown() { Select(currentSelectionIndex + 1); }
  void PressLeftButton() { ISWarningPanelOn() ? question->Choose(true) : TurnPage(); }
  void PressRightButton() { ISWarningPanelOn() ? question->Choose(false) : TurnPage(); }
  void Enter();
  void Delete();

  // What the rows need.
  bool ISWarningPanelOn() const { return question->IsOpen(); }
  void ResetAllPanel();
  void SetCurrentSelectionIndex(int slot) { currentSelectionIndex = slot; }

  static std::string GetDay(int timeLine);
  static std::string PlayTime(float seconds);

  template <class V> static void Describe(V& v) {
    FIELDS(canvas, cover, title, turn, list, question, rows, kept);
    OPERATIONS(CloseSaveLoadMenu, OpenSaveSlot, OpenLoadSlot, TurnPage);
  }

 protected:
  void AwakeInit() override;

 private:
  // What stands on one row.
  struct DisplayDataText {
    engine::Ref<engine::Label> date, location, playTime, progress;
    engine::Ref<engine::Image> sceneBG;
    std::array<engine::Ref<engine::Image>, TOTAL_COMPANIONS> companions;
    engine::Ref<engine::Button> remove;
  };

  void Open(PageType page, bool isButtonActive);
  void Press(int slot) { currentPageType == PageType::Save ? Save(slot) : Load(slot); }
  void Select(int slot);
  void ReadRow(int slot);
  void ShowdisplayData();
  void FillPanelData(int slot);
  void ShowCompanions(const DisplayDataText& row, const std::vector<Companion>& companions);
  void UpdateLanguage();
  void UpdateLanguageAndShowDisplay(const LanguageChange&);
  void OnSaveEnded(int slot);
  void ForceExit(bool isBattle);
  void OnSceneLeft(FSMState) { CloseSaveLoadMenu(); }
  using Answer = void (SaveScreen::*)(int slot);
  void AskAbout(int slot, const std::string& text, Answer yes, Answer again);
  void SaveNow(int slot);
  void LoadNow(int slot);
  void GoBackNow(int slot);
  void DeleteNow(int slot);

  engine::Ref<engine::Canvas> canvas;
  engine::Ref<engine::Image> cover;
  engine::Ref<engine::Label> title;
  engine::Ref<engine::Button> turn;  // the way to the other page
  engine::Ref<engine::ScrollArea> list;
  engine::Ref<Question> question;
  std::vector<engine::Ref<SetPointingColor>> rows;
  std::vector<engine::Picture> kept;  // one of each drawing, so that opening the page never waits for the disk
  std::array<DisplayDataText, TOTAL_SLOT> displayData_;
  int currentSelectionIndex = 0;
  PageType currentPageType = PageType::None;
};

}  // namespace game
