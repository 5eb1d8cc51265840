#include "game/screen/UILogicDead.h"

#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

static const Known<UILogicDead> known("UILogicDead");

void UILogicDead::SetBlackImage(bool isActive) {
  blackImage->color = startColor;
  blackImage->SetEnabled(isActive);
}

void UILogicDead::SetBlackColorFadeOut() { Tint(blackImage, endColor, 2); }

}  // namespace game
