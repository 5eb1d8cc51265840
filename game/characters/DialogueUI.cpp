#include "game/characters/DialogueUI.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/characters/AnswerSignals.h"
#include "game/characters/NPCController.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {

static const Known<DialogueUI> known("DialogueUI");

constexpr float kPanelIn = 12, kPanelOut = -420;  // above the lower edge, and below it
constexpr float kPanelHigh = 52;                  // below the upper edge, with room for the speaker's name
constexpr double kLongSilence = 1.5;              // seconds without a word, for which the strip goes away
constexpr float kAnswerOut = 30;                  // how far the lit answer slides out
constexpr float kAnswerStep = 96;                 // from one answer to the next
constexpr float kFingersApart = 124;              // the same for fingers, which are thicker than a mouse
constexpr Color kPlainInk{0.30f, 0.22f, 0.27f, 1}, kChosenInk{0.12f, 0.07f, 0.13f, 1};

// Who still draws his blade across a talk neither reads on nor answers.
static bool IsTap() { return !Use<Pointers>().main.IsStroke(); }

static float AnswerStep() { return Input::CurrentDevice() == Device::Touch ? kFingersApart : kAnswerStep; }

void DialogueUI::OnCreated() {
  Dialogue::Started().Subscribe(this, &DialogueUI::OnStarted);
  Dialogue::Ended().Subscribe(this, &DialogueUI::OnEnded);
  Dialogue::Line().Subscribe(this, &DialogueUI::OnLine);
  Dialogue::MenuShown().Subscribe(this, &DialogueUI::OnMenu);
  Subscribe<LanguageChange>(this, &DialogueUI::OnLanguage);
  Subscribe<PageInHand>(this, &DialogueUI::OnPage);
  page->clickEvent.Subscribe(this, &DialogueUI::OnClick);
  for (size_t i = 0; i < answers.size(); ++i) {
    int index = int(i);
    answers[i]->Add(this, [this, index] {
      if (IsTap() && !asked_.IsMeantForOthers()) ChooseShown(index);
    });
    answers[i]->enterEvent.Subscribe(this, [this, index](const PointerEvent&) { Point(index); });
  }
  OnEnded();
}

void DialogueUI::SetSubtitleSize(float size) {
  constexpr float kWidest = 1900, kUsual = 1540;  // however large, it stays inside the window
  float wordScale = WordScale(size), answerScale = 0.8f + 0.4f * size;
  panel->object->transform.SetLocalScale({wordScale, wordScale, 1});
  panel->size.x = std::min(kUsual, kWidest / wordScale);
  answers[0]->object->Parent()->transform.SetLocalScale({answerScale, answerScale, 1});
  PlaceAnswers();
}

// They stand right above the words, however high those are, or right below them.
void DialogueUI::PlaceAnswers() {
  constexpr float kShadow = 30;
  Ref<Object> list = answers[0]->object->Parent();
  float words = panel->size.y * panel->object->transform.LocalScale().y - kShadow;
  float own = AnswerStep() * float(shown_.size()) * list->transform.LocalScale().y + kShadow;
  Ref<Layout> place = list->Get<Layout>();
  place->anchorMin.y = place->anchorMax.y = isHigh_ ? 1 : 0;
  place->position.y = isHigh_ ? -kPanelHigh - words - own : kPanelIn + words;
}

// The strip goes up when more than a quarter of the thing would lie under it, and less does up there.
void DialogueUI::Spare(const Object& thing) {
  constexpr float kAround = 40;  // no thing stands quite so close to the strip
  Ref<Camera> camera = Camera::Main();
  if (!camera) return;
  auto picture = thing.Get<SpriteRenderer>();
  Rect bounds = picture ? picture->LocalBounds() : Rect{};
  auto heightOf = [&](float y) { return camera->WorldToScreen(thing.transform.ToWorld({bounds.x, y})).y; };
  float foot = heightOf(bounds.y), head = heightOf(bounds.y + bounds.height);
  float strip = panel->size.y * panel->object->transform.LocalScale().y + kAround;
  float hiddenBelow = (kPanelIn + strip) * Canvases::Scale() - foot;
  float hiddenAbove = head - (Graphics::Size().y - (kPanelHigh + strip) * Canvases::Scale());
  spared_ = hiddenBelow > (head - foot) / 4 && hiddenBelow > hiddenAbove ? &thing : nullptr;
}

// From now on at that edge: when it changes, the strip waits beside the other one, out of sight.
void DialogueUI::Hang(bool isHigh) {
  if (isHigh) UIProxy::Call(&UILogicLocation::Stop);  // the name of the place hangs there
  if (std::exchange(isHigh_, isHigh) == isHigh) return;
  KillTweensOf(panel.Get());
  panel->SetAnchor({0.5f, isHigh ? 1.0f : 0.0f});
  isAway_ = true;
  panel->position.y = isHigh ? -kPanelOut : kPanelOut;
}

void DialogueUI::OnStarted() {
  panel->object->SetActive(false);
  page->object->SetActive(true);
}

void DialogueUI::OnEnded() {
  if (Dialogue::IsActive()) return;  // the next one follows at once
  isSpeaking_ = false;
  spared_ = nullptr;
  page->object->SetActive(false);
  panel->object->SetActive(false);
  HideAnswers();
}

void DialogueUI::SlidePanel(bool isShown) {
  KillTweensOf(panel.Get());
  if (isShown) panel->object->SetActive(true);
  float up = isShown ? kPanelIn : kPanelOut, down = isShown ? kPanelHigh : kPanelOut;
  Vec2 to{panel->position.x, isHigh_ ? -down : up};
  MoveAnchored(panel, to, 0.3).Ease(isShown ? OutCubic : InCubic).Real();  // also where a fight stands still for it
}

void DialogueUI::OnPage(const PageInHand& page) {
  if (std::exchange(isBehindPage_, page.isBeingRead) == page.isBeingRead) return;
  if (panel->object->IsActive() && !isAway_) SlidePanel(!isBehindPage_);
}

void DialogueUI::OnLine(const Dialogue::State& state) {
  HideAnswers();
  if (!NPCController::Instance().IsPlaceInView()) spared_ = nullptr;  // one no longer looks at it
  Hang(bool(spared_));
  if (!panel->object->IsActive()) panel->position.y = isHigh_ ? -kPanelOut : kPanelOut;
  if (!panel->object->IsActive() || isAway_) SlidePanel(true);
  isAway_ = false;
  std::string name = Use<StoryStore>().DisplayName(state.name);
  LanguageTextConfig::Dress(*nameText, &TextSettings::portraitNameSize);
  LanguageTextConfig::Dress(*words, &TextSettings::subTitleSize);
  ribbon->SetActive(!name.empty());
  nameText->text = name;
  words->text = state.text;
  words->visible = 0, typed_ = 0;
  menuFollows_ = state.menuFollows, isSpeaking_ = true;
  ShowFeather();
}

// Letters, not bytes: a Chinese one takes three.
bool DialogueUI::IsTyped() const { return words->visible >= words->Block().Count(); }

void DialogueUI::OnFrame() {
  if (PlayerData::Instance().hasFreeHands && Dialogue::IsActive()) page->object->SetActive(Dialogue::Silence() <= 0);
  if (double silence = Dialogue::Silence(); silence > 0) {
    if (std::exchange(isSpeaking_, false)) ShowFeather();
    if (silence >= kLongSilence && !std::exchange(isAway_, true)) SlidePanel(false);
    return;
  }
  if (!isSpeaking_) return;
  if (!IsTyped()) {
    typed_ += Time::realDelta * (Texts::Language() == "en" ? 60 : 30);
    words->visible = size_t(typed_);
    ShowFeather();
  }
  if (IsTyped() && menuFollows_) Dialogue::Continue();  // until it counts: while scenes change it doesn't
}

bool DialogueUI::Press() {
  if (!isSpeaking_ || isContinueHidden_ || !shown_.empty()) return false;
  if (!IsTyped()) {
    words->visible = words->Block().Count(), typed_ = double(words->visible);
    ShowFeather();
    if (menuFollows_) Dialogue::Continue();
  } else {
    Play("dialogueContinue");
    Dialogue::Continue();
  }
  return true;
}

void DialogueUI::OnClick(const PointerEvent&) {
  if (IsTap()) Press();
}

void DialogueUI::ShowFeather() {
  bool isAnswered = menuFollows_ || !shown_.empty();
  feather->SetActive(isSpeaking_ && IsTyped() && !isAnswered && !isContinueHidden_);
}

void DialogueUI::OnMenu(const std::vector<Response>& responses) {
  HideAnswers();
  asked_.Begin();
  shown_ = responses;
  shown_.resize(std::min(shown_.size(), answers.size()));
  PlaceAnswers();
  ShowFeather();
  for (size_t i = 0; i < shown_.size(); ++i) {
    Button& answer = *answers[i];
    Ref<Label> text = answer.object->Get<Label>(Where::Below);
    LanguageTextConfig::Dress(*text, &TextSettings::responseSize);
    text->text = shown_[i].text;
    answer.object->SetActive(true);
    // They come in one after the other, from the side.
    Ref<Layout> place = answer.object->Get<Layout>();
    place->position = {260, AnswerStep() * float(shown_.size() - 1 - i)};
    Light(int(i), false);
    KillTweensOf(place.Get());
    MoveAnchored(place, {0, place->position.y}, 0.25).Delay(0.05 * double(i)).Ease(OutCubic);
  }
  Point(0);
}

void DialogueUI::HideAnswers() {
  if (pointed_ >= 0) Light(pointed_, false);
  shown_.clear();
  pointed_ = -1;
  for (auto& answer : answers) answer->object->SetActive(false);
}

void DialogueUI::Point(int index) {
  if (index == pointed_ || index < 0 || index >= int(shown_.size())) return;
  if (pointed_ >= 0) Light(pointed_, false);
  Light(pointed_ = index, true);
  Broadcast(ButtonData{index});
}

void DialogueUI::Light(int index, bool isLit) {
  Ref<Object> answer = answers[size_t(index)]->object;
  Ref<Layout> place = answer->Get<Layout>();
  KillTweensOf(place.Get());
  MoveAnchored(place, {isLit ? -kAnswerOut : 0, place->position.y}, 0.12);
  answer->Get<Image>()->picture = isLit ? chosen : plain;
  Ref<Label> text = answer->Get<Label>(Where::Below);
  text->style.font = isLit ? LanguageTextConfig::Current().boldFont : LanguageTextConfig::Current().font;
  text->color = isLit ? kChosenInk : kPlainInk;
  for (Object* mark : answer->Children())
    if (mark->Tag() == "Mark") mark->SetActive(isLit);
}

void DialogueUI::ChooseShown(int index) {
  if (index < 0 || index >= int(shown_.size()) || !Dialogue::Choose(shown_[size_t(index)].index)) return;
  Play("MenuClick2");
  HideAnswers();
  Broadcast(ResponseMSG{0, false});
}

}  // namespace game
