/*
 * Leads several occasions to one conversation; the condition is asked at the moment of each, not
 * beforehand. Apart from that, it follows which talk is running, so that `onEnd` comes after this
 * one alone.
 */
#include "game/characters/ConversationTrigger.h"

#include "engine/input/Tap.h"
#include "game/characters/DialogueUI.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<ConversationTrigger> known("ConversationTrigger");

bool ConversationTrigger::Holds() const { return Use<Dialogue>().Lua().Holds(condition, object->Path()); }
bool ConversationTrigger::Answers() const { return when == TalkStart::tap && Holds(); }

void ConversationTrigger::Start() {
  if (Holds()) Dialogue::Start(title);
}

void ConversationTrigger::OnCreated() {
  if (onEnd.Empty()) return;
  Dialogue::Started().Subscribe(this, &ConversationTrigger::OnTalk);
  Dialogue::Ended().Subscribe(this, &ConversationTrigger::OnTalkEnded);
}

void ConversationTrigger::OnTalk() { isRunning_ = Dialogue::Current() && Dialogue::Current()->title == title; }

void ConversationTrigger::OnTalkEnded() {
  // The flag is cleared before the calls run: if they begin this conversation again, its new mark
  // survives.
  if (std::exchange(isRunning_, false)) onEnd.Run();
}

void ConversationTrigger::OnStart() {
  if (when == TalkStart::start) Start();
  if (when == TalkStart::afterBattle) PlayerData::Instance().OnBattle.Subscribe(this, &ConversationTrigger::OnBattle);
}

void ConversationTrigger::OnBattle(bool isBattle) {
  if (!isBattle) Start();
}

void ConversationTrigger::OnPointerClick(const PointerEvent&) {
  if (!Selector::IsOn() || !Answers()) return;
  // This comes before the start, because the first line already decides by it at which edge the
  // strip hangs.
  CallIfThere(&DialogueUI::Spare, *object);
  Dialogue::Start(title);
}

void ConversationTrigger::OnTriggerEnter2D(const Contact2D&) {
  if (when == TalkStart::enter && Selector::IsOn()) Start();
}

}  // namespace game
