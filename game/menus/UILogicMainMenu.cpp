#include "game/menus/UILogicMainMenu.h"

#include "engine/app/Application.h"
#include "engine/core/Signals.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/FSM.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/menus/SettingsManager.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicMainMenu> known("UILogicMainMenu");

constexpr double kFog = 6, kWait = 5, kFade = 5, kGlide = 0.5, kBeforeStart = 1.5;
const Vec3 kAway{10, 5, 0};  // where the right bank of fog has gone
constexpr const char* kCaptions[] = {"MenuContinue", "MenuNewGame", "Settings", "ExitGame"};

}  // namespace

void UILogicMainMenu::OnStart() {
  KeyboardScreens::Add(this, &UILogicMainMenu::IsUp, &UILogicMainMenu::OnKey);
  Subscribe<SaveScreen::SaveScreenMsg>(this, &UILogicMainMenu::OnSaves);
  ShowContinueButtonIfAvailable();
  appearing->alpha = 0;
  fadeIn_ = Sequence();
  fadeIn_.Wait(kWait).Append(Fade(appearing, 1, kFade)).Call([this] { skipButton->SetActive(false); }).Link(object);
  fadeIn_.CallAt(kFog, [this] { currentPhase = Phase::startGamePhase; });
  Move(&fogLeft->transform, -kAway, kFog).Ease(Linear);
  Move(&fogRight->transform, kAway, kFog).Ease(Linear);
}

void UILogicMainMenu::ShowContinueButtonIfAvailable() {
  isContinueOn = UIProxy::Call(&SaveScreen::HasSaveFiles);
  Entry(Selection::Continue)->object->SetActive(isContinueOn);
  currentSelection = isContinueOn ? Selection::Continue : Selection::NewGame;
  feather->position.y = Entry(currentSelection)->object->Get<Layout>()->position.y;
}

// He may have torn out the last page.
void UILogicMainMenu::OnSaves(const SaveScreen::SaveScreenMsg& saves) {
  if (!saves.isSaveScreenOn && !UIProxy::Call(&SaveScreen::HasSaveFiles)) ShowContinueButtonIfAvailable();
}

void UILogicMainMenu::SkipFirstPhase() {
  currentPhase = Phase::startGamePhase;
  fadeIn_.Kill();
  appearing->alpha = 1;
  for (auto& fog : {fogLeft, fogRight}) KillTweensOf(&fog->transform);
  fogLeft->transform.SetPosition(-kAway);
  fogRight->transform.SetPosition(kAway);
  skipButton->SetActive(false);
}

void UILogicMainMenu::ContinueButton() {
  if (!isAbleToSelect) return;
  Play("clickItem");
  UIProxy::Call(&SaveScreen::OpenLoadSlot, false);
  MoveToContinue();
}

void UILogicMainMenu::NewGameButton() {
  if (!isAbleToSelect) return;
  Play("GameStart");
  MoveToNew();
  isAbleToSelect = false;
  Flash();
  Sequence().Wait(kBeforeStart).Call([this] { StartGame(); }).Link(object);
}

void UILogicMainMenu::StartGame() { FSM::Instance().Switch(FSMState::Intro); }

void UILogicMainMenu::SettingsButton() {
  if (!isAbleToSelect) return;
  SettingsManager::Instance().ToggleSettings();
  MoveToSettings();
}

void UILogicMainMenu::QuitGame() {
  if (isAbleToSelect) Application::Quit();
}

// The blade that halved the moon strikes once more.
void UILogicMainMenu::Flash() {
  auto light = cut->Get<SpriteRenderer>();
  Vec3 size = cut->transform.LocalScale();
  cut->transform.SetLocalScale({size.x * 0.2f, size.y * 0.2f, 1});
  Scale(&cut->transform, {size.x * 1.5f, size.y * 1.5f, 1}, 0.25).Ease(OutExpo);
  Fade(light, 0.6f, kBeforeStart);
  newGameParticle->Play();
}

void UILogicMainMenu::MoveTo(Selection selection) {
  if (!isAbleToSelect) return;
  currentSelection = selection;
  KillTweensOf(feather);
  MoveAnchored(feather, Axis::Y, Entry(selection)->object->Get<Layout>()->position.y, kGlide).Ease(OutCubic);
}

void UILogicMainMenu::Step(int by) {
  Selection first = isContinueOn ? Selection::Continue : Selection::NewGame;
  Selection to = Selection(int(currentSelection) + by);
  if (!isAbleToSelect || currentPhase == Phase::firstPhase || to < first || to > Selection::Quit) return;
  Play("clickItem");
  MoveTo(to);
}

bool UILogicMainMenu::OnKey(Key key) {
  if (key == Key::Up) MoveUpSelection();
  else if (key == Key::Down) MoveDownSelection();
  else if (key == Key::Enter) PressEnter();
  return key != Key::Exit;
}

void UILogicMainMenu::PressEnter() {
  if (currentPhase == Phase::firstPhase) SkipFirstPhase();
  else Entry(currentSelection)->Click();
}

void UILogicMainMenu::UpdateText() {
  for (size_t i = 0; i < entries.size(); ++i) {
    auto caption = entries[i]->object->Get<Label>(Where::Below);
    LanguageTextConfig::Dress(*caption, &TextSettings::MenuTextSize);
    caption->text = Localize(kCaptions[i]);
  }
  LanguageTextConfig::Dress(*bottomText, &TextSettings::saveDateTextSize);
  bottomText->text = Localize("MenuBottomText");
}

}  // namespace game
