#include "game/combat/hud/UILogicPlayerStatus.h"

#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<UILogicPlayerStatus> known("UILogicPlayerStatus");

void UILogicPlayerStatus::AwakeInit() {
  SetCoinActive(false);
  ShowKatana(PlayerData::Instance().isSheath);
}

void UILogicPlayerStatus::OnFrame() {
  if (isSheath_ != PlayerData::Instance().isSheath) ShowKatana(!isSheath_);
}

void UILogicPlayerStatus::ShowKatana(bool isSheath) {
  isSheath_ = isSheath;
  katana->picture = pictures.at(isSheath ? 1 : 0);
}

void UILogicPlayerStatus::ToggleSheath() {
  bool& isSheath = PlayerData::Instance().isSheath;
  isSheath = !isSheath;
  Play(isSheath ? "katanaSheathed" : "katanaUnsheathed");
  Punch(Shakeable::Angles(&katana->object->transform), {0, 0, isSheath ? -18.f : 18.f}, 0.25);
}

}  // namespace game
