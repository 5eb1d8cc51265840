#include "game/menus/SettingsKeys.h"

#include "engine/saves/Preferences.h"
#include "engine/text/Texts.h"
#include "game/menus/SettingsManager.h"
#include "game/menus/SettingsPages.h"

using namespace engine;

namespace game {
namespace {

const Known<SettingsKeys> known("SettingsKeys");

constexpr const char* kKept = "rebinds";

constexpr struct { SubtitleSelection line; const char* action; } kLines[] = {
    {SubtitleSelection::BookKey, "OpenMenu"},
    {SubtitleSelection::KatanaKey, "WeaponToggle"},
    {SubtitleSelection::HealingKey, "Skill1"},
    {SubtitleSelection::LightningBladeKey, "Skill2"},
    {SubtitleSelection::BloodVeinKey, "Skill3"},
    {SubtitleSelection::LightningStrikeKey, "LightningStrike"},
    {SubtitleSelection::KillerVisionKey, "KillerVision"},
    {SubtitleSelection::BlockKey, "Block"},
    {SubtitleSelection::AttackModeKey, "AttackingMode"},
};

// The first binding of the pad that is in use, else of the keyboard.
size_t BindingOf(const Action& action) {
  std::string device = Input::CurrentDevice() == Device::Pad ? "pad:" : "";
  size_t i = 0;
  while (i < action.bindings.size() && DeviceOf(action.bindings[i].path) != device) ++i;
  return i;
}

std::string KeyOf(const Action& action) {
  size_t i = BindingOf(action);
  return i < action.bindings.size() ? Input::DisplayName(action.bindings[i].path) : "";
}

}  // namespace

void SettingsKeys::OnStart() {
  Input::SetOverrides(Preferences::Get(kKept));
  Input::BindingsChanged().Subscribe(this, &SettingsKeys::Keep);
  Input::DeviceChanged().Subscribe(this, &SettingsKeys::OnDevice);
  Show();
}

void SettingsKeys::Keep() {
  Preferences::Set(kKept, Input::Overrides());
  Show();
}

void SettingsKeys::Show() {
  for (auto& [line, name] : kLines)
    if (auto item = SettingsPages::Instance().Item(line))
      item->value->text = KeyOf(Input::Get("InGame", name));
}

// Who wanted the key that cuts is told why he doesn't get it; with the others he meant to leave.
void SettingsKeys::Answer(const std::string& refused) {
  Show();
  if (Input::Get("GamePlay", "Click").Has(refused)) SettingsManager::Instance().ShowWaringText("KeyCuts");
}

void SettingsKeys::Change(SubtitleSelection line) {
  for (auto& [of, name] : kLines) {
    if (of != line) continue;
    Action& action = Input::Get("InGame", name);
    Input::Rebind(action, BindingOf(action), [self = Ref<SettingsKeys>(this)](const std::string& refused) {
      if (self) self->Answer(refused);
    });
    if (Input::IsRebinding()) SettingsPages::Instance().Item(line)->value->text = Localize("PressKey");
  }
}

}  // namespace game
