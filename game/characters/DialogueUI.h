#pragma once
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/tweens/Sequence.h"
#include "game/core/JustShown.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Singleton.h"
#include "game/screen/Parchment.h"

namespace game {

// What a conversation looks like: the strip on which words are typed, the speaker's name on its ribbon, the feather
// that waits for the reader, and the answers. One press completes a line, the next goes on. It hangs at the lower edge,
// and at the upper one while it speaks of something that lies below.
class DialogueUI : public engine::Component, public MonoSingleton<DialogueUI> {
 public:
  // The answers that one screen holds.
  size_t ButtonCount() const { return answers.size(); }

  // What is spoken about from the next line on: the strip won't cover it. Things that are touched say so themselves.
  void Spare(const engine::Object& thing);

  // What a click anywhere, or the key for it, does. False when nothing is being read.
  bool Press();
  // The answers have only just come: who reads on quickly doesn't mean them.
  bool HasJustAsked() const { return asked_.IsNew(); }
  // How many answers are shown, none while a line is being read, and the one that is lit.
  int AnswerCount() const { return int(shown_.size()); }
  int Pointed() const { return pointed_; }
  // Picks the n-th answer that is shown.
  void ChooseShown(int index);
  // Lights an answer; the pointer and the keys both do.
  void Point(int index);

  void HideContinueButton() {
    isContinueHidden_ = true;
    ShowFeather();
  }
  void ShowContinueButton() {
    isContinueHidden_ = false;
    ShowFeather();
  }
  void HideConversationPanel() { SlidePanel(false); }
  void ShowConversationPanel() { SlidePanel(true); }
  // How large words and answers are, from 0 to 1.
  void SetSubtitleSize(float size);
  static float WordScale(float size) { return 0.9f + 0.4f * size; }
  void SetDialogueCanvas(bool isOn) { canvas->SetEnabled(isOn); }

  void OnCreated() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(canvas, panel, ribbon, nameText, words, feather, page, answers, plain, chosen);
  }

 private:
  void OnStarted();
  void OnEnded();
  void OnLine(const engine::Dialogue::State& state);
  void OnMenu(const std::vector<engine::Response>& responses);
  void OnLanguage(const LanguageChange&) { engine::Dialogue::ShowAgain(); }
  void OnPage(const PageInHand& page);
  void OnClick(const engine::PointerEvent&);
  void SlidePanel(bool isShown);
  void Hang(bool isHigh);
  void PlaceAnswers();
  void HideAnswers();
  void Light(int index, bool isLit);
  void ShowFeather();
  bool IsTyped() const;

  engine::Ref<engine::Canvas> canvas;
  engine::Ref<engine::Layout> panel;
  engine::Ref<engine::Object> ribbon, feather;
  engine::Ref<engine::Label> nameText, words;
  engine::Ref<engine::TouchArea> page;             // the whole screen, behind the answers
  std::vector<engine::Ref<engine::Button>> answers;
  engine::Picture plain, chosen;                   // the paper of an answer, and of the one that is lit
  std::vector<engine::Response> shown_;
  engine::Ref<const engine::Object> spared_;  // what lies so low that the strip would cover it
  double typed_ = 0;
  JustShown asked_;
  int pointed_ = -1;
  bool isContinueHidden_ = false, menuFollows_ = false, isSpeaking_ = false;
  bool isAway_ = false;        // while nobody says anything
  bool isHigh_ = false;        // at the upper edge
  bool isBehindPage_ = false;  // the last line, while a letter is read
};

}  // namespace game
