#pragma once
#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"
#include "engine/physics/Physics2D.h"
#include "game/core/Enum.h"
#include "game/core/TalkTitle.h"

namespace game {

#define TALK_STARTS(_) _(tap, 0) _(start, 1) _(enter, 2) _(afterBattle, 3) _(call, 4)
NAMED_ENUM(TalkStart, TALK_STARTS)

// Begins a conversation from the scene: when its object is tapped, with the scene, when something touches its collider,
// after a battle, or when data calls it. A condition is written as in conversations: "Int('Day') >= 2".
class ConversationTrigger : public engine::Component, public engine::PointerHandler, public engine::ContactHandler2D {
 public:
  TalkTitle title;
  std::string condition;
  TalkStart when = TalkStart::tap;
  engine::Calls onEnd;  // when this conversation is over, whoever began it

  void Start();
  bool Answers() const;  // whether a tap would begin it
  void OnCreated() override;
  void OnStart() override;
  void OnPointerClick(const engine::PointerEvent&) override;
  void OnTriggerEnter2D(const engine::Contact2D&) override;

  template <class V> static void Describe(V& v) {
    FIELDS(title, condition, when, onEnd);
    OPERATIONS(Start);
  }

 private:
  bool Holds() const;
  void OnBattle(bool isBattle);
  void OnTalk();
  void OnTalkEnded();
  bool isRunning_ = false;
};

}  // namespace game
