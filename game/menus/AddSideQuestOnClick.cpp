#include "engine/input/PointerHandler.h"
#include "engine/objects/Component.h"
#include "game/core/Store.h"

namespace game {

// A thing in a scene that gives the player a line of a quest when it is touched.
class AddSideQuestOnClick : public engine::Component, public engine::PointerHandler {
 public:
  std::string QuestTitle, QuestProgress;
  void OnPointerClick(const engine::PointerEvent&) override {
    Store::Instance().AddQuest(QuestTitle, QuestProgress, true);
  }

  template <class V> static void Describe(V& v) { FIELDS(QuestTitle, QuestProgress); }
};

static const engine::Known<AddSideQuestOnClick> known("AddSideQuestOnClick");

}  // namespace game
