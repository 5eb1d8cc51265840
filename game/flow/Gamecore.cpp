#include "game/flow/Gamecore.h"

#include "engine/app/Application.h"
#include "engine/core/Log.h"
#include "engine/graphics/Camera.h"
#include "engine/scenes/Scenes.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/Display.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/UILogicAura.h"
#include "game/core/AudioManager.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/flow/SceneChange.h"
#include "game/menus/MenuManager.h"
#include "game/menus/Question.h"
#include "game/menus/SaveScreen.h"
#include "game/menus/SettingsManager.h"
#include "game/saves/SaveLoadManager.h"

namespace game {
namespace {

const engine::Known<Gamecore> gamecore("Gamecore");
const engine::Known<DontDestroy> dontDestroy("DontDestroy");
const KnownConfig<PlayerBaseSettings> settings("PlayerBaseSettings");

struct FirstScene { std::string name; };

// These only lead from one place to another.
bool IsPassage(FSMState state) {
  return state == FSMState::None || state == FSMState::Entry || state == FSMState::LoadingSavingFile;
}

template <class... Parts> bool HasAll() { return (... && !engine::AllOf<Parts>().empty()); }

}  // namespace

bool Gamecore::Open(const std::string& scene) {
  FSMState state;
  if (!scene.empty() && (engine::FromName(scene, state) ? IsPassage(state) : !engine::Scenes::Exists(scene))) {
    engine::Log::Error("There is no scene ", scene);
    return false;
  }
  engine::Use<FirstScene>().name = scene;
  engine::Scenes::Load("Entry");
  return true;
}

void Gamecore::EnterFirstScene() {
  const std::string& name = engine::Use<FirstScene>().name;
  FSMState state = FSMState::MainMenu;
  if (!name.empty()) {  // leaving the title does this otherwise
    SetDisplay(Hides::title, true);
    UIProxy::Call(&UILogicAura::SetSettingButton, true);
    PlayerData::Instance().isSheath = false;
  }
  if (name.empty() || engine::FromName(name, state)) FSM::Instance().Switch(state);
  else if (engine::Scenes::Current() != name) engine::Scenes::Load(name);
}

void Gamecore::OnCreated() {
  Configs::LoadAll();
  PlayerData::Instance().TakeStatistics(Config<PlayerBaseSettings>());
  PlayerData::Instance().ResetHPAndEnergy();
  SceneChange::Instance().Awake();
  AudioManager::Instance().Init();
  SaveLoadManager::Instance().Awake();
}

// One of these can only be missing when its prefab is damaged.
void Gamecore::OnStart() {
  bool isWhole = HasAll<engine::Camera, MenuManager, SettingsManager, SaveScreen, Question, PlayerHands>();
  if (isWhole) return FSM::Instance().Switch(FSMState::Entry);
  engine::Log::Error("The game can't start: the first lines above name the damaged files.");
  engine::Application::Quit(1);
}

void Gamecore::OnFrame() {
  LoadPrefabManager::Instance().Update();
  SceneChange::Instance().Update();
}

void Gamecore::OnDestroyed() { SceneChange::Instance().OnDestroy(); }

void DontDestroy::OnCreated() { object->Keep(); }

}  // namespace game
