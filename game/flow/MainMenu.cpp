#include "engine/core/Signals.h"
#include "engine/dialogue/StoryStore.h"
#include "game/characters/CachedNPC.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/Display.h"
#include "game/combat/UILogicAttackingMode.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Config.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/flow/Run.h"
#include "game/menus/UILogicMainMenu.h"
#include "game/saves/AchievementManager.h"

namespace game {
namespace {

// The title. Whatever was played before, from here on the game is new.
class MainMenu : public State {
 public:
  void Awake() override {
    engine::Subscribe<LanguageChange>(this, &MainMenu::UpdateText);
    engine::Use<engine::StoryStore>().Reset();
    UIProxy::Call(&UILogicCompanion::RemoveAllCompanion);
    LoadPrefabManager::Instance().ResetAll();  // hands them to `CachedNPC`, or they would come along in their masks
    CachedNPC::Instance().RemoveAllCache();
    Store::Instance().ClearData();
  }

  void Start() override {
    AchievementManager::Instance().Init();
    UIProxy::Call(&UILogicMainMenu::UpdateText);
    PlayerData& player = PlayerData::Instance();
    player.isSheath = true;
    player.TakeStatistics(Config<PlayerBaseSettings>());
    player.ResetHPAndEnergy();
    SetDisplay(Hides::title, false);
    UIProxy::Call(&UILogicAura::SetSettingButton, false);
    UIProxy::Call(&UILogicAura::UpdateAuraLearn);
    UIProxy::Call(&UILogicAttackingMode::Init, player.isAttackModeManual);
  }

  void OnDestroy() override {
    engine::Unsubscribe<LanguageChange>(this, &MainMenu::UpdateText);
    PlayerData::Instance().isSheath = false;
    UIProxy::Call(&UILogicAura::SetSettingButton, true);
    Run::Instance().Begin();
  }

 private:
  void UpdateText(const LanguageChange&) { UIProxy::Call(&UILogicMainMenu::UpdateText); }
};

const KnownState<MainMenu> known(FSMState::MainMenu);

}  // namespace
}  // namespace game
