#include "game/menus/KeyboardTalk.h"

#include <algorithm>

#include "engine/core/Signals.h"
#include "game/characters/DialogueUI.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<KeyboardTalk> known("KeyboardTalk");
static constexpr int kOrder = 300;  // of the strip on which people speak

void KeyboardTalk::OnCreated() {
  Subscribe<ResponseMSG>(this, &KeyboardTalk::OnMenu);
  Subscribe<ButtonData>(this, &KeyboardTalk::OnPointed);
  KeyboardScreens::Add(kOrder, this, &KeyboardTalk::IsUp, &KeyboardTalk::OnKey);
}

// Where the blade is free while nobody speaks, the keys are too.
bool KeyboardTalk::IsUp() const {
  return Dialogue::IsActive() && !(PlayerData::Instance().hasFreeHands && Dialogue::Silence() > 0);
}

void KeyboardTalk::OnMenu(const ResponseMSG& menu) {
  currentResponseIndex = 0;
  maxResponseNum = menu.isActive ? std::min(menu.size, int(DialogueUI::Instance().ButtonCount())) : 0;
  // The buttons come only when everybody has heard of the menu.
  if (maxResponseNum) After(0, [] { DialogueUI::Instance().Point(0); }).Real().Link(object);
}

bool KeyboardTalk::OnKey(Key key) {
  if (key == Key::Up) Point(currentResponseIndex - 1);
  else if (key == Key::Down) Point(currentResponseIndex + 1);
  else if (key != Key::Enter) return false;
  else if (!maxResponseNum) DialogueUI::Instance().Press();
  else if (!DialogueUI::Instance().HasJustAsked()) DialogueUI::Instance().ChooseShown(currentResponseIndex);
  return true;
}

void KeyboardTalk::Point(int index) {
  if (index < 0 || index >= maxResponseNum || index == currentResponseIndex) return;
  Play("clickItem");
  DialogueUI::Instance().Point(index);
}

}  // namespace game
