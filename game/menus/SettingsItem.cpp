#include "game/menus/SettingsItem.h"

#include "game/core/LanguageTextConfig.h"
#include "game/menus/SettingsManager.h"
#include "game/menus/SettingsPages.h"

using namespace engine;

namespace game {

static const Known<SettingsItem> known("SettingsItem");

void SettingsItem::Connect() {
  auto change = [this](int by) {
    SettingsPages::Instance().Choose(type);
    SettingsManager::Instance().Change(type, by);
  };
  if (less) less->Add(this, [=] { change(-1); });
  if (more) more->Add(this, [=] { change(1); });
  auto onSlider = [this](float value) { SettingsManager::Instance().OnSlider(type, value); };
  if (slider) slider->changed.Subscribe(this, onSlider);
  if (auto line = object->Get<Button>()) line->Add(this, [this] {
    SettingsPages::Instance().Choose(type);
    SettingsManager::Instance().Act(type);
  });
}

void SettingsItem::Dress() {
  for (auto& label : object->All<Label>()) LanguageTextConfig::Dress(*label, &TextSettings::settingsSubTitle2TextSize);
}

}  // namespace game
