/*
 * Shows or hides a few components by the state of the game: two of the classes ask for it every
 * frame, the one for conversations waits for the dialogue's events.
 */
#include "game/screen/HideWhileBusy.h"

#include "engine/dialogue/Dialogue.h"
#include "game/core/Exploring.h"
#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<DisableComponentInBattle> inBattle("DisableComponentInBattle");
static const engine::Known<DisableComponentInConversation> inConversation("DisableComponentInConversation");
static const engine::Known<DisabloeComponentWhenBusy> whenBusy("DisabloeComponentWhenBusy");

// Sets only what differs, as this may run every frame, and passes over empty references.
template <class T> static void Switch(const engine::Ref<T>& component, bool on) {
  if (component && component->IsEnabled() != on) component->SetEnabled(on);
}

void Hiding::Show(bool isShown) { Switch(collider2D, isShown), Switch(sr, isShown), Switch(rootAnimator, isShown); }

// This ChangeState takes whether there is a battle and shows the opposite; the one for
// conversations takes whether things are shown.
void DisableComponentInBattle::OnFrame() { ChangeState(PlayerData::Instance().IsBattle()); }

void DisableComponentInConversation::OnCreated() {
  // Nothing is switched here, so until the first event everything stays as it was.
  engine::Dialogue::Started().Subscribe(this, &DisableComponentInConversation::ConversationStart);
  engine::Dialogue::Ended().Subscribe(this, &DisableComponentInConversation::ConversationEnd);
}

void DisableComponentInConversation::ChangeState(bool isShown) {
  Show(isShown);
  for (auto& sprite : srArray) Switch(sprite, isShown);
}

void DisabloeComponentWhenBusy::OnFrame() {
  bool isExploring = IsExploring();
  Show(isExploring);
  if (go && go->IsActive() != isExploring) go->SetActive(isExploring);
}

}  // namespace game
