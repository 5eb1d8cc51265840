#pragma once
#include <string>
#include <vector>

#include "engine/dialogue/Dialogue.h"
#include "game/characters/AnswerSignals.h"
#include "game/characters/NPCPositionConfig.h"
#include "game/core/Singleton.h"

namespace game {

#define PERSONALITIES(_) _(None, 0) _(Courage, 1) _(Aggressive, 2) _(Energetic, 3) _(Calm, 4) _(Insight, 5)
NAMED_ENUM(Personality, PERSONALITIES)

// Ties the conversations to the game: what every script may call, what happens around a talk, and who is lit.
class ConversationManager : public engine::Component, public MonoSingleton<ConversationManager> {
 public:
  // Raises one of the five attributes by a level, up to 35, with all that it does to the player.
  void AddPersonality(Personality attribute);
  // Fifteen seconds in which the world sways.
  void IsDrunkActive(bool isOn);
  // The reader can't go on for a while, and the words are gone meanwhile.
  void DisableContinueButton(float seconds);
  void BlackScreenOneSecond();
  // After a moment that was watched: the place is blurred again, if somebody or something stands before it.
  void BlurAgain() { isBlurred = false; }

  void OnCreated() override;
  void OnFrame() override;

 private:
  void ConversationStart();
  void ConversationEnd();
  void BlurThePlace();
  void OnConversationResponseMenu(std::vector<engine::Response>& responses);

  std::string litSpeaker;  // whom the light follows; nobody while no line is heard
  bool isDrunk = false, isClear = false, isBlurred = false;
};

}  // namespace game
