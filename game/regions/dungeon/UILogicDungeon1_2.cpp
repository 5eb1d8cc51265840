#include "game/regions/dungeon/UILogicDungeon1_2.h"

#include "engine/canvas/Canvases.h"
#include "engine/canvas/Sight.h"
#include "engine/core/Signals.h"
#include "engine/graphics/Graphics.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/menus/BindingDisplay.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicDungeon1_2> known("UILogicDungeon1_2");

constexpr double kFades = 0.25, kRises = 0.4, kWarningFades = 0.5, kWarningStays = 5;
constexpr float kDusk = 0.4f;  // of the dark
constexpr float kInside = 64, kOutside = -60;  // from the edge of the window to the strip
constexpr float kAbove = 36, kAlone = 12;      // the words, from the middle of the strip
constexpr float kLow = 0.45f;                  // of the window: below it the hand comes from above

std::string Hands() {
  if (Input::IsByKeys()) return "Key";
  return Input::CurrentDevice() == Device::Touch ? "Finger" : "Mouse";
}

void FadeTo(const Ref<CanvasGroup>& group, float alpha, double seconds) {
  KillTweensOf(group);
  Fade(group, alpha, seconds).Real();
}

}  // namespace

void UILogicDungeon1_2::AwakeInit() {
  Input::DeviceChanged().Subscribe(this, &UILogicDungeon1_2::OnDevice);
  Input::BindingsChanged().Subscribe(this, &UILogicDungeon1_2::Write);
  Subscribe<LanguageChange>(this, &UILogicDungeon1_2::OnLanguage);
}

void UILogicDungeon1_2::Show(const std::string& prompt) {
  shown_ = &prompts.at(prompt);
  Write();
  Play("touchedPaper");
  FadeTo(strip, 1, kFades);
  Ref<Layout> place = strip->object->Get<Layout>();
  KillTweensOf(place);
  place->SetAnchor({0.5f, shown_->isHigh ? 1.f : 0.f});
  side_ = shown_->isHigh ? -1 : 1;
  place->position.y = side_ * kOutside;
  MoveAnchored(place, Axis::Y, side_ * kInside, kRises).Ease(OutBack).Real();
  MoveHand(shown_->at.empty() ? "Off" : shown_->does);
}

void UILogicDungeon1_2::Hide() {
  if (!shown_) return;
  shown_ = nullptr;
  FadeTo(strip, 0, kFades);
  MoveAnchored(strip->object->Get<Layout>(), Axis::Y, side_ * kOutside, kFades).Ease(InQuad).Real();
  MoveHand("Off");
}

void UILogicDungeon1_2::GoOnWith(const std::string& prompt) {
  if (!shown_) return;
  shown_ = &prompts.at(prompt);
  Write();
  MoveHand(shown_->at.empty() ? "Off" : shown_->does);
}

// Two prompts may come in one frame, as when both halves are cut at once. Then the hand only does the last one.
void UILogicDungeon1_2::MoveHand(const std::string& does) {
  if (!does_.empty()) hand->ResetTrigger(does_);
  does_ = does;
  hand->SetTrigger(does_);
}

void UILogicDungeon1_2::SetTutorialBlackScreen(bool isActive) { FadeTo(night, isActive ? 1 : 0, kFades); }

void UILogicDungeon1_2::ThinOutBlackScreen() { FadeTo(night, kDusk, kRises); }

void UILogicDungeon1_2::ShowSliceWarning() {
  if (isSliceWarningShown) return;
  isSliceWarningShown = true;
  Sequence warns;
  warns.Append(Fade(warning, 1, kWarningFades)).Wait(kWarningStays).Append(Fade(warning, 0, kWarningFades));
  warns.Call([this] { isSliceWarningShown = false; }).Real().Link(object);
}

// Whoever changes from the mouse to a pad in the middle reads the pad's button at once.
void UILogicDungeon1_2::Write() {
  if (!shown_) return;
  words->key = shown_->text;
  how->text = How(*shown_);
  words->object->Get<Layout>()->position.y = how->text.empty() ? kAlone : kAbove;
  sign->picture = shown_->sign;
  key->object->SetActive(!shown_->action.empty());
  if (shown_->action.empty()) return;
  key->map = shown_->map;
  key->action = shown_->action;
  key->ShowBinding();
}

std::string UILogicDungeon1_2::How(const Prompt& prompt) const {
  if (prompt.does.empty()) return {};
  std::string way = Localize(prompt.does + "By" + Hands());
  return Input::IsByKeys() ? way + " " + Input::DisplayName(Input::Get(prompt.map, prompt.action)) : way;
}

// The hand goes along with what it means, and points outwards, so that all of it is seen.
void UILogicDungeon1_2::OnFrame() {
  if (!shown_) return;
  std::optional<Vec2> spot;
  for (auto& thing : shown_->at)
    if (thing && thing->IsShown() && !spot) spot = FindSeen(*thing);
  hand->object->Get<CanvasGroup>()->alpha = spot ? 1 : 0;
  if (!spot) return;
  Vec2 window = Graphics::Size();
  bool isRight = spot->x > window.x / 2, isLow = spot->y < window.y * kLow;
  float turn = isRight ? -90 : 90;
  hand->object->Get<Layout>()->position = Canvases::OnCanvas(*spot);
  hand->object->transform.SetLocalScale({isRight ? -1.f : 1.f, 1, 1});
  hand->object->transform.SetLocalEuler({0, 0, isLow ? turn : 0});
}

}  // namespace game
