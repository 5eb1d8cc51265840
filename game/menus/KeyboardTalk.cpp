#include "game/menus/KeyboardTalk.h"

#include "engine/dialogue/Dialogue.h"
#include "game/characters/DialogueUI.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<KeyboardTalk> known("KeyboardTalk");

void KeyboardTalk::OnCreated() {
  KeyboardScreens::Add(this, &KeyboardTalk::IsUp, &KeyboardTalk::OnKey);
}

// In places with `hasFreeHands` the keys belong to the place, not to the talk, while the talk only waits.
bool KeyboardTalk::IsUp() const {
  return Dialogue::IsActive() && !(PlayerData::Instance().hasFreeHands && Dialogue::Silence() > 0);
}

bool KeyboardTalk::OnKey(Key key) {
  DialogueUI& talk = DialogueUI::Instance();
  if (key == Key::Up) Point(talk.Pointed() - 1);
  else if (key == Key::Down) Point(talk.Pointed() + 1);
  else if (key != Key::Enter) return false;
  else if (talk.AnswerCount() == 0) talk.Press();
  else if (!talk.HasJustAsked()) talk.ChooseShown(talk.Pointed());
  return true;
}

void KeyboardTalk::Point(int index) {
  if (index < 0 || index >= DialogueUI::Instance().AnswerCount()) return;
  Play("clickItem");
  DialogueUI::Instance().Point(index);
}

}  // namespace game
