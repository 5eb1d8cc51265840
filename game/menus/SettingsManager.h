#pragma once
#include <string>

#include "engine/canvas/Canvas.h"
#include "engine/core/Event.h"
#include "engine/tweens/Sequence.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/Singleton.h"
#include "game/menus/Question.h"
#include "game/menus/SettingsData.h"

namespace game {

// The settings screen and the keeper of what is set. Volumes are heard at once; the language and the size of subtitles
// reach the game when the screen closes. Everything is written down shortly after it changes.
class SettingsManager : public engine::Component, public MonoSingleton<SettingsManager> {
 public:
  engine::Event<bool> openMenuAction;  // the screen opens, or closes

  void ToggleSettings() { IsOpen() ? Close() : Open(); }
  bool IsOpen() const { return canvas->IsEnabled(); }
  const SettingsData& GetMenuSettings() const { return settings_; }
  // What was kept when the game last ran.
  static SettingsData ReadKept();
  // Opens the game's window as the settings say. Call it before anything is loaded; false without a display.
  static bool OpenWindow(const SettingsData& settings);
  // What somebody reads who has never chosen a language: the one of his desktop, if the game speaks it.
  static std::string AutoDetectLanguage();
  // Takes over settings and makes the game follow them.
  void LoadMenuSettings(const SettingsData& settings);

  // What the lines of the screen do: one step down or up, a press, a pulled slider.
  void Change(SubtitleSelection item, int by);
  void Act(SubtitleSelection item);
  void OnSlider(SubtitleSelection item, float value);
  // Tells something for a moment, by the key of its words.
  void ShowWaringText(const std::string& key);
  // Forgets a window that was chosen and not applied.
  void ResetResolutionPanel();

  bool OnKey(Key key);
  // Climbs out step by step: out of the question, off the page, out of the screen. Opens the screen if it is closed.
  void SettingExitButtonForPC();

  // Back to the title, after a question.
  void ReturnToTheMainMenu();
  // Shows a torn thread while the statistics of all players can't be reached.
  void ShowConnection(bool isConnected) { disconnected->SetActive(!isConnected); }

  void OnCreated() override;
  void OnStart() override;
  void OnFrame() override;
  void OnQuit() override { SaveCurrentData(); }

  template <class V> static void Describe(V& v) {
    FIELDS(canvas, title, question, warning, disconnected, sample);
    OPERATIONS(ToggleSettings);
  }

 private:
  void Open();
  void Close();
  void Hide();
  void SaveCurrentData();
  void KeepSoon();
  void ChangeLanguage(int by);
  void UpdateSettingsContext();
  void ShowValues();
  void ApplyResolution();
  void SwitchScreen();
  void AskBeforeClosing(bool& stays);
  void ToMainMenuYES();

  engine::Ref<engine::Canvas> canvas;
  engine::Ref<engine::Label> title;
  engine::Ref<Question> question;
  engine::Ref<engine::CanvasGroup> warning;  // a short word that fades
  engine::Ref<engine::Object> disconnected;
  engine::Ref<engine::Label> sample;  // words as large as subtitles will be

  SettingsData settings_;
  ResolutionType tempResolutionType = settings_.resolutionType;  // chosen, but not applied yet
  ScreenMode tempScreenMode = settings_.screenMode;
  std::string currentLanguagestr;  // what the rest of the game was last told
  engine::Sequence bindingWarningSeq;
  bool isChanged_ = false;
  bool isAskedToLeave_ = false;  // by a window that somebody tried to close
};

}  // namespace game
