#pragma once
#include <functional>
#include <string>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/JustShown.h"

namespace game {

// Asks before something is done that can't be taken back. "No" is chosen until the player turns to "Yes", with keys or
// with the pointer, so that a key pressed once too often does no harm.
class Question : public engine::Component {
 public:
  void Ask(const std::string& text, std::function<void()> yes, std::function<void()> no = nullptr);
  // Only says something; the one button puts it away.
  void Tell(const std::string& text);
  void Close() { panel->SetActive(false); }
  bool IsOpen() const { return panel->IsActive(); }

  // For keys: turn to an answer, then give it.
  void Choose(bool yes);
  void Enter() { Answer(isYes_); }
  // In the language and letters of now.
  void Dress();

  void OnCreated() override;

  template <class V> static void Describe(V& v) { FIELDS(panel, words, yes, no, plain, chosen); }

 private:
  void Open(const std::string& text, bool isQuestion);
  void Answer(bool yes);
  void LightUpUnderPointer(engine::Button& answer, bool isYes);

  engine::Ref<engine::Object> panel;
  engine::Ref<engine::Label> words;
  engine::Ref<engine::Button> yes, no;
  engine::Picture plain, chosen;  // an answer, and the one that is turned to
  std::function<void()> yesAction_, noAction_;
  bool isYes_ = false, isQuestion_ = true;
  JustShown asked_;
};

}  // namespace game
