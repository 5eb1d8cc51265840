#include "game/screen/UILogicVignette.h"

#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

static const Known<UILogicVignette> known("UILogicVignette");

// Shows the image's canvas for as long as any of it can be seen; a new fade takes the place of the running one.
static Tween FadeWith(Ref<Canvas> canvas, Ref<Image> image, float alpha, float time) {
  KillTweensOf(image.Get());
  if (alpha > 0) canvas->SetEnabled(true);
  return Fade(image, alpha, time).OnEnd([=] { canvas->SetEnabled(alpha > 0); });
}

void UILogicVignette::ShowVignette() {
  imageVignette->color.a = 0;
  FadeWith(vignetteCanvas, imageVignette, 1, 1);
}

void UILogicVignette::HideVignette() { FadeWith(vignetteCanvas, imageVignette, 0, 1); }

void UILogicVignette::ShowBloodVignette() {
  bloodDmageVignette->color.a = 1;
  bloodVignetteCanvas->SetEnabled(true);
  FadeWith(bloodVignetteCanvas, bloodDmageVignette, 0, 0.4f);
}

void UILogicVignette::SetConversationVignetteCanvas(bool isActive) {
  if (isActive == isConversationVignette) return;
  isConversationVignette = isActive;
  FadeWith(conversationVignetteCanvas, conversationVignette, isActive ? 1 : 0, 0.5f);
}

}  // namespace game
