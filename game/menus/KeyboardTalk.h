#pragma once
#include "engine/objects/Component.h"
#include "game/characters/AnswerSignals.h"
#include "game/core/KeyboardScreens.h"

namespace game {

// Reads and answers conversations with keys. The first answer is lit when a menu opens.
class KeyboardTalk : public engine::Component {
 public:
  void OnCreated() override;

 private:
  bool IsUp() const;
  bool OnKey(Key key);
  void OnMenu(const ResponseMSG& menu);
  void OnPointed(const ButtonData& button) { currentResponseIndex = button.pointIndex; }
  void Point(int index);

  int currentResponseIndex = 0, maxResponseNum = 0;  // no answers: a line is being read
};

}  // namespace game
