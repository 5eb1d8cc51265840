#include "game/combat/Display.h"
#include "game/combat/UILogicAura.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/flow/Run.h"
#include "game/saves/SaveLoadManager.h"
#include "game/screen/UILogicBlackScreen.h"

namespace game {
namespace {

// The passage from the running game to a saved one: here the saved one takes its place.
class LoadingSavingFile : public State {
 public:
  void LoadOthers() override { SaveLoadManager::Instance().RequestCompanions(); }

  void Start() override {
    UIProxy::Call(&UILogicBlackScreen::SetLoadingFeather, true);
    AudioManager::Instance().Reset();
    Run::Instance().Begin();
    SaveLoadManager::Instance().LoadingDataFromSaveSlot();
  }

  void Update() override { SaveLoadManager::Instance().LoadState(); }

  void OnDestroy() override {
    SetDisplay(Hides::title, true);
    UIProxy::Call(&UILogicAura::SetSettingButton, true);
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isSheath = false;  // who had put it away did so in another game
    SaveLoadManager::Instance().Reset();
  }
};

const KnownState<LoadingSavingFile> known(FSMState::LoadingSavingFile);

}  // namespace
}  // namespace game
