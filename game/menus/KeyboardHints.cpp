/*
 * Builds one line of key names and localized words in a label. Changed bindings or another device
 * rebuild it by signal, while a new version of the texts is noticed by asking in each frame.
 */
#include "game/menus/KeyboardHints.h"

#include "engine/text/Texts.h"
#include "game/core/LanguageTextConfig.h"

using namespace engine;

namespace game {

static const Known<KeyboardHints> known("KeyboardHints");

void KeyboardHints::OnCreated() {
  Input::BindingsChanged().Subscribe(this, &KeyboardHints::Show);
  Input::DeviceChanged().Subscribe(this, &KeyboardHints::OnDevice);
}

void KeyboardHints::OnFrame() {
  if (language_ != Texts::Version()) Show();
}

void KeyboardHints::Show() {
  language_ = Texts::Version();
  auto label = object->Get<Label>(Where::Below);
  LanguageTextConfig::Dress(*label, &TextSettings::settingsDescTextSize);
  label->text.clear();
  if (card) card->SetActive(Input::IsByKeys());
  // The label is already empty here and the card hidden, so nothing of the old line stays when the
  // player leaves the keys.
  if (!Input::IsByKeys()) return;
  for (auto& hint : hints) {
    std::string key = Input::DisplayName(Input::Get("GamePlay", hint.action));
    if (key.empty()) continue;  // only pads have it
    if (!label->text.empty()) label->text += "     ";
    label->text += "<color=" + ink + ">" + key + "</color> " + Localize(hint.text);
  }
}

}  // namespace game
