/*
 * Puts a question with two answers, or a notice with one button, on the same panel. Ask and Tell
 * keep the actions and go through Open; Choose turns to an answer, and Answer closes the panel and
 * runs what belongs to it. A notice borrows the "No" button.
 */
#include "game/menus/Question.h"

#include "engine/core/Time.h"
#include "engine/input/Pointers.h"
#include "engine/text/Texts.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<Question> known("Question");

void Question::OnCreated() {
  // A double click on what asks is no answer, wherever its second half falls.
  auto answer = [this](bool isYes) {
    if (!asked_.IsMeantForOthers()) Answer(isYes);
  };
  yes->Add(this, [=] { answer(true); });
  no->Add(this, [=] { answer(false); });
  LightUpUnderPointer(*yes, true);
  LightUpUnderPointer(*no, false);
}

// One that only lies there when the question comes chooses nothing.
void Question::LightUpUnderPointer(Button& answer, bool isYes) {
  answer.enterEvent.Subscribe(this, [this, isYes](const PointerEvent& pointer) {
    if (Length(pointer.moved) > 0) Choose(isYes);
  });
}

void Question::Ask(const std::string& text, std::function<void()> yes, std::function<void()> no) {
  yesAction_ = std::move(yes), noAction_ = std::move(no);
  Open(text, true);
}

void Question::Tell(const std::string& text) {
  yesAction_ = noAction_ = nullptr;
  Open(text, false);
}

void Question::Open(const std::string& text, bool isQuestion) {
  // Set first, since Dress and Choose below go by it.
  isQuestion_ = isQuestion;
  asked_.Begin();
  words->text = text;
  yes->object->SetActive(isQuestion);
  // "No" mirrors "Yes": with "Yes" at -120 it stands at 120. Alone, it goes to the middle.
  no->object->Get<Layout>()->position.x = isQuestion ? -yes->object->Get<Layout>()->position.x : 0;
  Dress();
  Choose(false);
  panel->SetActive(true);
}

void Question::Choose(bool isYes) {
  // A notice has no "Yes" to turn to.
  isYes_ = isYes && isQuestion_;
  yes->object->Get<Image>()->picture = isYes_ ? chosen : plain;
  no->object->Get<Image>()->picture = isYes_ ? plain : chosen;
}

void Question::Dress() {
  Ref<Label> yesText = yes->object->Get<Label>(Where::Below), noText = no->object->Get<Label>(Where::Below);
  yesText->key = "Yes", noText->key = isQuestion_ ? "No" : "AllRight";
  for (auto& label : {words, yesText, noText})
    LanguageTextConfig::Dress(*label, &TextSettings::saveLoadWarningTextSize);
}

// The action may open the next question.
void Question::Answer(bool isYes) {
  Play(isYes ? "MenuClick2" : "MenuExitButton");
  // Closed before the action runs, or this would shut the question that the action opens. The
  // action below is a copy, so a new Ask can replace the stored ones while it runs. An empty one
  // just closes.
  Close();
  if (auto action = isYes ? yesAction_ : noAction_) action();
}

}  // namespace game
