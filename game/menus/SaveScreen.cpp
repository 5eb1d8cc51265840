/*
 * Shows the save slots as rows and saves, loads or deletes them once a question has been answered.
 * currentPageType says which page is up and, as None, that the screen is closed; a press on a row
 * saves or loads by it. Save, Load and DeleteButton ask, and their counterparts ending in Now do
 * the work and tell a failure on the same question panel. The rows are filled from what the slots
 * hold at that moment, not from what was just done.
 */
#include "game/menus/SaveScreen.h"

#include <algorithm>
#include <cmath>

#include "engine/core/Signals.h"
#include "engine/saves/Saves.h"
#include "engine/text/Texts.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/saves/SaveLoadManager.h"

using namespace engine;

namespace game {
namespace {

const Known<SaveScreen> known("SaveScreen");

// A place has its name among the texts, with or without the word before it.
std::string NameOfPlace(const std::string& state) {
  // The key with the prefix goes first, so it wins where both exist.
  for (const std::string& key : {"Location/" + state, state})
    if (Texts::Has(key)) return Localize(key);
  return "";
}

// Reasons have a general part and one that the machine gave: "The game could not be saved: No space left on device".
std::string Translated(const std::string& reason) {
  // Splits at the first colon. A part that isn't among the texts stays as it came, so the
  // machine's words still show, on a line of their own.
  size_t colon = reason.find(": ");
  auto translate = [](const std::string& part) { return Texts::Has(part) ? Localize(part) : part; };
  if (colon == std::string::npos) return translate(reason);
  return translate(reason.substr(0, colon)) + "\n" + translate(reason.substr(colon + 2));
}

}  // namespace

void SaveScreen::AwakeInit() {
  PlayerData::Instance().OnBattle.Subscribe(this, &SaveScreen::ForceExit);
  FSM::Instance().StateOut.Subscribe(this, &SaveScreen::OnSceneLeft);
  Saves::SaveEnded().Subscribe(this, &SaveScreen::OnSaveEnded);
  Subscribe<LanguageChange>(this, &SaveScreen::UpdateLanguageAndShowDisplay);
  KeyboardScreens::Add(this, &SaveScreen::isSaveLoadMenuOpen, &SaveScreen::OnKey);
  // Finds the labels of each row once. The rest of the screen writes through displayData_, so this
  // must come before anything is shown, and there must be ten rows.
  for (int slot = 0; slot < TOTAL_SLOT; ++slot) ReadRow(slot);
  canvas->SetEnabled(false);
}

void SaveScreen::ReadRow(int slot) {
  Object& row = *rows[size_t(slot)]->object;
  DisplayDataText& data = displayData_[size_t(slot)];
  auto label = [&](const char* name) { return row.Child(name)->Get<Label>(); };
  data.date = label("Date");
  data.location = label("Location");
  data.playTime = label("PlayTime");
  data.progress = label("Progress");
  data.sceneBG = row.Child("SceneBG")->Get<Image>();
  // Children are found by name, counted from one: index 0 is "Companion1".
  for (size_t i = 0; i < data.companions.size(); ++i)
    data.companions[i] = row.Child("Companion" + std::to_string(i + 1))->Get<Image>();
  data.remove = row.Child("Remove")->Get<Button>();
  data.remove->Add(this, [this, slot] { DeleteButton(slot); });
  row.Get<Button>()->Add(this, [this, slot] { Press(slot); });
}

void SaveScreen::Open(PageType page, bool isButtonActive) {
  // Asked before the page is set, which would make it true. TurnPage comes through here with the
  // screen open, and then no second message goes out.
  bool wasOpen = isSaveLoadMenuOpen();
  currentPageType = page;
  cover->OwnMaterial().SetVector("_HSLAAdjust", {0, page == PageType::Load ? -0.15f : 0, 0, 0});
  PlayerData::Instance().isMenuOn.Set(Screen::saves, true);
  canvas->SetEnabled(true);
  turn->object->SetActive(isButtonActive);
  // A question left open would keep rows[0] from lighting up below.
  question->Close();
  UpdateLanguage();
  ShowdisplayData();
  list->ToTop();
  rows[0]->SetPanelColorPointerEnter();
  if (!wasOpen) Broadcast(SaveScreenMsg{true});
}

void SaveScreen::CloseSaveLoadMenu() {
  // Battles and scene changes call this whether or not the screen is up; when it is closed there
  // must be no sound and no message.
  if (!isSaveLoadMenuOpen()) return;
  Play("MenuExitButton");
  PlayerData::Instance().isMenuOn.Set(Screen::saves, false);
  question->Close();
  canvas->SetEnabled(false);
  // Set before the broadcast, so that a listener who asks finds the screen closed.
  currentPageType = PageType::None;
  Broadcast(SaveScreenMsg{false});
}

void SaveScreen::ForceExit(bool isBattle) {
  if (isBattle) CloseSaveLoadMenu();
}

bool SaveScreen::HasSaveFiles() const {
  for (int slot = 0; slot < TOTAL_SLOT; ++slot)
    if (Saves::Has(slot)) return true;
  return false;
}

// Another window of the game may write here while he thinks: then he is asked again, about what stands there now.
void SaveScreen::AskAbout(int slot, const std::string& text, Answer yes, Answer again) {
  // The time of writing is noted when the question opens and compared when "Yes" is given. Say
  // Save asked about an empty slot and another window filled it meanwhile: `again` is Save itself,
  // which now finds a file and warns of overwriting.
  question->Ask(text, [=, this, written = Saves::Written(slot)] {
    if (Saves::Written(slot) == written) return (this->*yes)(slot);
    ShowdisplayData();
    (this->*again)(slot);
  });
}

void SaveScreen::Save(int slot) {
  std::string text = Localize(Saves::Has(slot) ? "OverwriteWarning " : "SaveWarning");
  AskAbout(slot, text, &SaveScreen::SaveNow, &SaveScreen::Save);
}

void SaveScreen::SaveNow(int slot) {
  std::string why = SaveLoadManager::Instance().Save(slot);
  // An empty reason means success. Answer has already closed the question, so Tell can open the
  // panel again. The rows are not refreshed here but in OnSaveEnded.
  if (!why.empty()) return question->Tell(Translated(why));
  rows[size_t(slot)]->ShowFillImage();
}

void SaveScreen::OnSaveEnded(int slot) {
  // Slots from ten on have no row here. A closed screen needs nothing, since Open fills the rows
  // anyway.
  if (!isSaveLoadMenuOpen() || slot >= TOTAL_SLOT) return;
  ShowdisplayData();
  Play("Save");
  Play("writeIn");
}

void SaveScreen::Load(int slot) {
  DisplayData data;
  std::string why;
  // With a reason the page can't be read, and the one before it is offered if there is one.
  // Without a reason it goes on to the check below, where an empty slot ends quietly.
  if (!SaveLoadManager::Describe(slot, data, &why) && !why.empty()) {
    if (!Saves::CanGoBack(slot)) return question->Tell(Translated(why));
    return question->Ask(Localize("PageBeforeWarning"), [this, slot] { GoBackNow(slot); });
  }
  if (!Saves::Has(slot)) return;
  // On the title nobody loses anything.
  bool isOnTitle = FSM::Instance().curStateEnum == FSMState::MainMenu;
  question->Ask(Localize(isOnTitle ? "GoOnFromPage" : "LoadWarrning"), [this, slot] { LoadNow(slot); });
  // Has to follow Ask, which turns to "No". On the title "Yes" is chosen from the start.
  question->Choose(isOnTitle);
}

void SaveScreen::LoadNow(int slot) {
  std::string why = SaveLoadManager::Instance().Load(slot);
  // On failure the screen stays open behind the notice, so another slot can be tried.
  if (!why.empty()) return question->Tell(Translated(why));
  Play("Load");
  Play("writeIn");
  CloseSaveLoadMenu();
}

void SaveScreen::GoBackNow(int slot) {
  std::string why = Saves::GoBack(slot);
  if (!why.empty()) return question->Tell(Translated(why));
  ShowdisplayData();
  Play("writeIn");
}

void SaveScreen::DeleteButton(int slot) {
  Play("clickItem");
  if (!Saves::Has(slot)) return;
  std::string file = Localize("File") + " " + std::to_string(slot + 1);
  // The slot counts from zero but is named from one, so slot 0 is file 1. If the file has gone
  // meanwhile, asking again ends at the check above without a question.
  AskAbout(slot, Localize("DeleteWarrning") + " (" + file + ") ?", &SaveScreen::DeleteNow, &SaveScreen::DeleteButton);
}

void SaveScreen::DeleteNow(int slot) {
  std::string why = Saves::Delete(slot);
  if (!why.empty()) return question->Tell(Translated(why));
  ShowdisplayData();
}

void SaveScreen::ResetAllPanel() {
  for (auto& row : rows) row->ResetPanelColorPointerEnter();
}

void SaveScreen::Select(int slot) {
  if (ISWarningPanelOn()) return;
  // Stops at both ends: up from slot 0 stays at 0. The row stores the new index itself, through
  // its own buttonIndex, which must match its place in rows.
  slot = std::clamp(slot, 0, TOTAL_SLOT - 1);
  rows[size_t(slot)]->SetPanelColorPointerEnter();
  list->Reveal(*rows[size_t(slot)]->object);
}

void SaveScreen::TurnPage() {
  // The button's being shown is also the leave to turn, so keys can't reach a page that wasn't
  // offered. Open gets true to keep it shown.
  if (ISWarningPanelOn() || !turn->object->IsActive()) return;
  Open(currentPageType == PageType::Save ? PageType::Load : PageType::Save, true);
  Play("MenuClick");
}

bool SaveScreen::OnKey(Key key) {
  switch (key) {
    case Key::Up: SelectPanelUp(); break;
    case Key::Down: SelectPanelDown(); break;
    case Key::Left: case Key::TabLeft: PressLeftButton(); break;
    case Key::Right: case Key::TabRight: PressRightButton(); break;
    case Key::Enter: Enter(); break;
    case Key::Delete: Delete(); break;
    // With a question open this puts away just the question; leaving the screen takes a second
    // press.
    case Key::Exit: ISWarningPanelOn() ? question->Close() : CloseSaveLoadMenu(); break;
    default: break;
  }
  return true;
}

void SaveScreen::Enter() { ISWarningPanelOn() ? question->Enter() : Press(currentSelectionIndex); }

void SaveScreen::Delete() {
  if (!ISWarningPanelOn()) DeleteButton(currentSelectionIndex);
}

void SaveScreen::ShowdisplayData() {
  for (int slot = 0; slot < TOTAL_SLOT; ++slot) FillPanelData(slot);
}

// An empty slot has an empty row. One that can't be read says why and can still be deleted.
void SaveScreen::FillPanelData(int slot) {
  // Each part of the row is set on every pass, readable or not, because the labels and pictures
  // still hold what stood there before, for instance before a deletion.
  const DisplayDataText& row = displayData_[size_t(slot)];
  DisplayData data;
  std::string why;
  bool isReadable = SaveLoadManager::Describe(slot, data, &why);
  row.remove->object->SetActive(Saves::Has(slot));
  row.date->text = data.date;
  row.location->text = isReadable ? NameOfPlace(data.location) : Translated(why);
  row.playTime->text = isReadable ? PlayTime(data.playTime) : "";
  row.progress->text.clear();
  std::string percent = std::to_string(std::lround(data.progress)) + " %";
  if (isReadable) row.progress->text = Localize("Progress") + " : " + percent + "        " + GetDay(data.timeLine);
  row.sceneBG->picture = isReadable ? Picture::Find("menus/savePlaces#" + data.location) : Picture();
  // Hidden when the slot can't be read or has no drawing for its place.
  row.sceneBG->object->SetActive(bool(row.sceneBG->picture));
  ShowCompanions(row, data.companions);
}

void SaveScreen::ShowCompanions(const DisplayDataText& row, const std::vector<Companion>& companions) {
  for (size_t i = 0; i < row.companions.size(); ++i) {
    // Pictures without a companion are hidden; companions beyond the fourth are left out.
    bool isThere = i < companions.size();
    row.companions[i]->object->SetActive(isThere);
    if (isThere) row.companions[i]->picture = Picture::Find("menus/savePeople#" + NameOf(companions[i]));
  }
}

std::string SaveScreen::PlayTime(float seconds) {
  char text[16];
  constexpr float kMostSeconds = 1000 * 3600 - 1;  // the row has room for three figures
  // 3725.9 seconds become 3725 and show as 01:02:05. Negative time shows as zero, and the most is
  // 999:59:59.
  int whole = int(std::clamp(seconds, 0.f, kMostSeconds));
  std::snprintf(text, sizeof(text), "%02d:%02d:%02d", whole / 3600, whole / 60 % 60, whole % 60);
  return text;
}

// The story counts days and nights in turn.
std::string SaveScreen::GetDay(int timeLine) {
  // Odd numbers are days, even ones nights: 1 is "Day 1", 2 is "Night 1", 3 is "Day 2" and 12 is
  // "Night 6". Outside 1 to 12 there is no text.
  if (timeLine < 1 || timeLine > 12) return "";
  return Localize((timeLine % 2 ? "Day " : "Night ") + std::to_string((timeLine + 1) / 2));
}

void SaveScreen::UpdateLanguage() {
  for (auto& row : displayData_) {
    LanguageTextConfig::Dress(*row.date, &TextSettings::saveDateTextSize);
    LanguageTextConfig::Dress(*row.location, &TextSettings::saveLocationTextSize);
    LanguageTextConfig::Dress(*row.playTime, &TextSettings::savePlaytimeTextSize);
    LanguageTextConfig::Dress(*row.progress, &TextSettings::savePlaytimeTextSize);
  }
  bool isSaving = currentPageType == PageType::Save;
  Ref<Label> turnText = turn->object->Get<Label>(Where::Below);
  LanguageTextConfig::Dress(*title, &TextSettings::settingsTitleTextSize);
  LanguageTextConfig::Dress(*turnText, &TextSettings::settingsSubTitleTextSize);
  // The title names this page and the button the other one, so currentPageType must be set before
  // this runs.
  title->key = isSaving ? "Save" : "Load";
  turnText->key = isSaving ? "Load" : "Save";
}

void SaveScreen::UpdateLanguageAndShowDisplay(const LanguageChange&) {
  // A closed screen can wait: Open dresses and fills it in the language of that time.
  if (isSaveLoadMenuOpen()) {
    UpdateLanguage();
    ShowdisplayData();
  }
}

}  // namespace game
