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

// Who hears a press after the screens, which hear it first (0).
constexpr int kFight = 1;  // Space confirms in a menu, and blocks only when none is open
constexpr int kPlace = 2;  // only when the player has put nothing else on the same key

// Keys reach the buttons of a fight only when a finger could: not behind a menu.
bool IsFighting() { return PlayerData::Instance().IsBattle() && !PlayerData::Instance().isMenuOn; }

}  // namespace

void KeyboardGamepadController::OnStart() {
  using Me = KeyboardGamepadController;
  auto menus = [](const char* action) -> Action& { return Input::Get("GamePlay", action); };
  auto game = [](const char* action) -> Action& { return Input::Get("InGame", action); };
  menus("Exit").Subscribe(this, &Me::Leave);  // for screens and the place: no skill can have its keys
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

// A direction key may also be the key of a skill or of the book. In a screen it only moves the selection. In a place
// the skill uses the press first: `LeadPlace` isn't called, and holding the key doesn't move the ring as well.
bool KeyboardGamepadController::LeadScreen() { return isLed_ = !KeyboardScreens::IsPlaceInFront(); }
bool KeyboardGamepadController::LeadPlace() {
  isLed_ = true;
  return false;  // so that `KeyboardFocus::Walk` hears of the press, too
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

// Works also while the player can only watch, as the button does for the mouse. A close-up hears the key first: it is
// put away.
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
