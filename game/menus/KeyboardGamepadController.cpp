#include "game/menus/KeyboardGamepadController.h"

#include "engine/core/Time.h"
#include "game/combat/KillerVisionController.h"
#include "game/combat/PlayerController.h"
#include "game/combat/UILogicAttackingMode.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/menus/MenuManager.h"
#include "game/menus/SettingsManager.h"
#include "game/menus/UILogicMainMenu.h"

using namespace engine;

namespace game {
namespace {

const Known<KeyboardGamepadController> known("KeyboardGamepadController");

constexpr int kFight = 1;  // after the menus: Space confirms there, and blocks only when nobody asks
constexpr int kPlace = 2;  // after what the player has laid on the same key

// The buttons of a fight are there for keys when they are for the hand, not behind a menu.
bool IsFighting() { return PlayerData::Instance().IsBattle() && !PlayerData::Instance().isMenuOn; }

}  // namespace

void KeyboardGamepadController::OnStart() {
  using Me = KeyboardGamepadController;
  auto menus = [](const char* action) -> Action& { return Input::Get("GamePlay", action); };
  auto game = [](const char* action) -> Action& { return Input::Get("InGame", action); };
  menus("Exit").Subscribe(this, &Me::Leave);  // nobody can lay anything else on its keys
  menus("Click").Subscribe(this, &Me::Tell<Key::Enter>);
  menus("Delete").Subscribe(this, &Me::Tell<Key::Delete>);
  menus("MenuTabLeft").Subscribe(this, &Me::Tell<Key::TabLeft>);
  menus("MenuTabRight").Subscribe(this, &Me::Tell<Key::TabRight>);
  menus("MenuIndexUp").Subscribe(this, &Me::Tell<Key::IndexUp>);
  menus("MenuIndexDown").Subscribe(this, &Me::Tell<Key::IndexDown>);
  menus("Click").Subscribe(this, &Me::TellPlace<Key::Enter>, kPlace);
  menus("MenuTabLeft").Subscribe(this, &Me::TellPlace<Key::TabLeft>, kPlace);
  menus("MenuTabRight").Subscribe(this, &Me::TellPlace<Key::TabRight>, kPlace);
  menus("SettingManagerNavigation").Subscribe(this, &Me::LeadScreen);
  menus("SettingManagerNavigation").Subscribe(this, &Me::LeadPlace, kPlace);
  game("OpenMenu").Subscribe(this, &Me::OpenMenu, kFight);
  game("OpenSetting").Subscribe(this, &Me::OpenSettingManager, kFight);
  game("Block").Subscribe(this, &Me::Block, kFight);
  game("LightningStrike").Subscribe(this, &Me::CastLightning, kFight);
  game("KillerVision").Subscribe(this, &Me::SeekOut, kFight);
  game("AttackingMode").Subscribe(this, &Me::ChangeMode, kFight);

  settingsNavigation = std::make_unique<CustomKeystrokeNavigation>(menus("SettingManagerNavigation"), 7);
  settingsNavigation->OnUpTirgger.Subscribe(this, &Me::Steer<Key::Up>);
  settingsNavigation->OnLeftTirgger.Subscribe(this, &Me::Steer<Key::Left>);
  settingsNavigation->OnDownTirgger.Subscribe(this, &Me::Steer<Key::Down>);
  settingsNavigation->OnRightTirgger.Subscribe(this, &Me::Steer<Key::Right>);
}

void KeyboardGamepadController::OnFrame() { settingsNavigation->Step(Time::realDelta); }

// A direction that does what the player has laid on it leads nowhere as long as it is held.
bool KeyboardGamepadController::LeadScreen() { return isLed_ = !KeyboardScreens::IsPlaceInFront(); }
bool KeyboardGamepadController::LeadPlace() {
  isLed_ = true;
  return false;  // the ring hears of it, too
}

// The arrow keys turn tabs too, but they already say left and right.
bool KeyboardGamepadController::Press(Key key) {
  bool isTab = key == Key::TabLeft || key == Key::TabRight;
  bool isArrow = Input::Get("GamePlay", "SettingManagerNavigation").Value().x != 0;
  return !(isTab && isArrow) && KeyboardScreens::Press(key);
}

bool KeyboardGamepadController::OpenMenu() {
  MenuManager& book = MenuManager::Instance();
  bool wasOpen = book.IsOpen();
  book.ToogleMenu();
  return wasOpen || book.IsOpen();
}

// Also while a moment is watched, as with the mouse: whatever is looked at closely has heard the key before.
bool KeyboardGamepadController::OpenSettingManager() {
  PlayerData& player = PlayerData::Instance();
  if (FSM::Instance().isSceneTransited || UIProxy::Call(&UILogicMainMenu::IsLeft)) return false;
  if (player.isMenuManagerOn() || player.isSaveAndLoadMenuOn()) return false;
  SettingsManager::Instance().SettingExitButtonForPC();
  return true;
}

// Held as long as the key is.
bool KeyboardGamepadController::Block(const ActionEvent& event) {
  if (event.phase == Phase::Cancelled) {
    PlayerController::Instance().CancelBlockButton();
    return true;
  }
  if (event.phase != Phase::Started || !IsFighting()) return false;
  PlayerController::Instance().BlockButton();
  return true;
}

bool KeyboardGamepadController::CastLightning() {
  if (!IsFighting()) return false;
  PlayerController::Instance().LightningStrikeButton();
  return true;
}

bool KeyboardGamepadController::SeekOut() {
  if (!IsFighting()) return false;
  CallIfThere(&KillerVisionController::KillerVisionButtonPress);
  return true;
}

bool KeyboardGamepadController::ChangeMode() {
  if (!IsFighting()) return false;
  UIProxy::Call(&UILogicAttackingMode::Toggole);
  return true;
}

}  // namespace game
