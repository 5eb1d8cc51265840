#pragma once
#include "engine/objects/Component.h"
#include "game/characters/AnswerSignals.h"
#include "game/core/KeyboardScreens.h"

namespace game {

// Reads and answers conversations with keys. The first answer is lit when a menu opens, and for a moment no key counts,
// so that nobody answers who only meant to read on.
class KeyboardTalk : public engine::Component {
 public:
  void OnCreated() override;

 private:
  static constexpr double kBeforeAnswer = 0.7;

  bool IsUp() const;
  bool OnKey(Key key);
  void OnMenu(const ResponseMSG& menu);
  void OnPointed(const ButtonData& button) { currentResponseIndex = button.pointIndex; }
  void Point(int index);

  int currentResponseIndex = 0, maxResponseNum = 0;  // no answers: a line is being read
  double readyAt_ = 0;
};

}  // namespace game
