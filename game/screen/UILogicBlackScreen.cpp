#include "game/screen/UILogicBlackScreen.h"

#include "engine/core/Signals.h"
#include "engine/graphics/Graphics.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/FSM.h"

using namespace engine;

namespace game {

static const Known<UILogicBlackScreen> known("UILogicBlackScreen");

void UILogicBlackScreen::AwakeInit() {
  Subscribe<LanguageChange>(this, &UILogicBlackScreen::ChangeLanguage);
  // Without a graphics card the old scene would take most of the machine from the next one's pictures.
  Graphics::BeforeFrame().Subscribe(this, [this] {
    bool isBlack = BlackImage->IsRunning() && BlackImage->color.a >= 1;
    Graphics::HideWorld(isBlack);
  });
}

void UILogicBlackScreen::KillFades() {
  blackScreenSeq.Kill();
  KillTweensOf(BlackImage.Get());
}

// It clears also while a fight waits behind the settings. Once it is clear the image goes off and costs no layer. What
// lies behind can be touched, as a talk in the dark, but for a place that one is leaving: nobody buys anything there.
void UILogicBlackScreen::FadeBlack(float alpha) {
  BlackImage->SetEnabled(true);
  BlackImage->blocks = alpha > 0 && FSM::Instance().isSceneTransited;
  Tween fade = Fade(BlackImage, alpha, 1).Real();
  if (alpha == 0) fade.OnEnd([image = BlackImage] { image->SetEnabled(false); });
}

void UILogicBlackScreen::SetBlackScreen(bool isActive) {
  KillFades();
  FadeBlack(isActive ? 1 : 0);
}

void UILogicBlackScreen::SetBlackScreenImmediately() {
  KillFades();
  BlackImage->SetEnabled(true);
  BlackImage->color = {0, 0, 0, 1};
}

void UILogicBlackScreen::SetBlackScreenInSecond(float second) {
  KillFades();
  BlackImage->color = {0, 0, 0, 0};
  blackScreenSeq = Sequence();
  blackScreenSeq.Call([this] { FadeBlack(1); }).Wait(second + 1).Call([this] { FadeBlack(0); }).Link(object);
}

void UILogicBlackScreen::SetLoadingFeather(bool isActive) { loadingFeather->SetActive(isActive); }

void UILogicBlackScreen::SetText(std::string key, bool isImmediately) {
  ChangeLanguage({});
  text->object->SetActive(true);
  text->key = key;
  KillTweensOf(text.Get());
  text->color = {1, 1, 1, isImmediately ? 1.f : 0.f};
  if (!isImmediately) Fade(text, 1, 1);
}

void UILogicBlackScreen::SetTextOff(bool isImmediately) {
  KillTweensOf(text.Get());
  if (isImmediately) return text->object->SetActive(false);
  Fade(text, 0, 1).OnEnd([caption = text->object] { caption->SetActive(false); });
}

void UILogicBlackScreen::ChangeLanguage(const LanguageChange&) {
  LanguageTextConfig::Dress(*text, &TextSettings::settingsTitleTextSize);
}

}  // namespace game
