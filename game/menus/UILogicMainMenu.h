#pragma once
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/UILogicBase.h"
#include "game/menus/SaveScreen.h"

namespace game {

// The title screen. Two banks of fog part, the name appears, and the feather waits on an entry.
class UILogicMainMenu : public UILogicBase {
 public:
  enum class Selection { None, Continue, NewGame, Settings, Quit };
  enum class Phase { firstPhase, startGamePhase };  // while the fog parts, and from then on

  // What the entries do.
  void ContinueButton();
  void NewGameButton();
  void SettingsButton();
  void QuitGame();

  // Put the feather on an entry, as a pointer does that comes over it.
  void MoveToContinue() { MoveTo(Selection::Continue); }
  void MoveToNew() { MoveTo(Selection::NewGame); }
  void MoveToSettings() { MoveTo(Selection::Settings); }
  void MoveToQuit() { MoveTo(Selection::Quit); }

  // For keys and pads.
  void MoveUpSelection() { Step(-1); }
  void MoveDownSelection() { Step(1); }
  // Does what the chosen entry does; during the intro it ends that.
  void PressEnter();
  bool OnKey(Key key);
  // Whether the player has begun a new game. The title still shows for a moment, but settings don't open over it any
  // more.
  bool IsLeft() const { return !isAbleToSelect; }

  // A touch anywhere beside the entries: no more waiting.
  void ButtonPress() { SkipFirstPhase(); }
  void SkipFirstPhase();
  // In the current language.
  void UpdateText();

  void OnStart() override;
  bool IsUp() const { return true; }

  template <class V> static void Describe(V& v) {
    FIELDS(appearing, skipButton, fogLeft, fogRight, cut, newGameParticle, feather, bottomText, entries);
    OPERATIONS(ContinueButton, NewGameButton, SettingsButton, QuitGame, MoveToContinue, MoveToNew, MoveToSettings,
               MoveToQuit, ButtonPress);
  }

 private:
  engine::Ref<engine::Button> Entry(Selection selection) const { return entries[size_t(selection) - 1]; }
  void MoveTo(Selection selection);
  void Step(int by);
  void ShowContinueButtonIfAvailable();
  void OnSaves(const SaveScreen::SaveScreenMsg& saves);
  void Flash();
  void StartGame();

  engine::Ref<engine::CanvasGroup> appearing;  // the name and all entries
  engine::Ref<engine::Object> skipButton, fogLeft, fogRight, cut;
  engine::Ref<engine::ParticleSystem> newGameParticle;
  engine::Ref<engine::Layout> feather;  // with the ribbon on which the chosen entry lies
  engine::Ref<engine::Label> bottomText;
  std::vector<engine::Ref<engine::Button>> entries;  // in the order of `Selection`

  Phase currentPhase = Phase::firstPhase;
  Selection currentSelection = Selection::NewGame;
  bool isAbleToSelect = true;  // until a new game begins
  bool isContinueOn = false;
  engine::Sequence fadeIn_;
};

}  // namespace game
