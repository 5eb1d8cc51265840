#include "game/screen/UILogicLocation.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/LanguageTextConfig.h"

using namespace engine;

namespace game {

static const Known<UILogicLocation> known("UILogicLocation");

constexpr float kHidden = 160, kHanging = -24;  // above the upper edge, and below it

void UILogicLocation::Show(std::string name, bool isRepeatable) {
  if (!locationList.insert(name).second && !isRepeatable) return;
  LanguageTextConfig::Dress(*mainText, &TextSettings::locationTextSize);
  mainText->key = name;
  showing_.Kill();
  KillTweensOf(banner.Get());
  banner->object->SetActive(true);
  banner->position.y = kHidden;
  showing_ = Sequence();
  showing_.Append(MoveAnchored(banner, {banner->position.x, kHanging}, 0.55).Ease(OutBack)).Wait(stay).Call([this] { Stop(); }).Link(object);
}

void UILogicLocation::Stop() {
  if (!banner->object->IsActive()) return;
  showing_.Kill();
  KillTweensOf(banner.Get());
  MoveAnchored(banner, {banner->position.x, kHidden}, 0.4).Ease(InCubic).OnEnd([gone = banner] { gone->object->SetActive(false); });
}

void UILogicLocation::SetColor(ColorType colorType) {
  if (colorType == ColorType::lightBrown) mainText->color = {0.992f, 0.894f, 0.667f, 1};
  if (colorType == ColorType::Brown) mainText->color = {1, 0.82f, 0.72f, 1};  // on the red ribbon
}

}  // namespace game
