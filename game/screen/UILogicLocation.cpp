#include "game/screen/UILogicLocation.h"

#include <algorithm>

#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<UILogicLocation> known("UILogicLocation");

constexpr float kHidden = 160, kHanging = -24;  // above the upper edge, and below it
constexpr double kReadable = 2.6;               // seconds, with those in which the black screen lifts

void UILogicLocation::AwakeInit() {
  PlayerData::Instance().OnBattle.Subscribe(this, &UILogicLocation::OnBattle);
  PlayerData::Instance().OnConversationStart.Subscribe(this, &UILogicLocation::OnTalk);
}

// A fight at the door comes first. Whoever has won it reads where he is.
void UILogicLocation::OnBattle(bool isBattle) {
  if (!isBattle) {
    if (std::exchange(isUnread_, false)) Hang();
    return;
  }
  bool isUnread = IsShown() && Time::now < shownAt_ + kReadable;
  Stop();
  isUnread_ = isUnread;
}

// As soon as one can have read it.
void UILogicLocation::OnTalk() {
  makingWay_ = Sequence();
  makingWay_.Wait(std::max(0.0, shownAt_ + kReadable - Time::now)).Call([this] { Stop(); }).Link(object);
}

void UILogicLocation::Show(std::string name, bool isRepeatable) {
  if (!locationList.insert(name).second && !isRepeatable) return;
  LanguageTextConfig::Dress(*mainText, &TextSettings::locationTextSize);
  mainText->key = name;
  Hang();
}

void UILogicLocation::Hang() {
  showing_.Kill(), makingWay_.Kill();
  KillTweensOf(banner.Get());
  banner->object->SetActive(true);
  shownAt_ = Time::now;
  banner->position.y = kHidden;
  showing_ = Sequence();
  showing_.Append(MoveAnchored(banner, {banner->position.x, kHanging}, 0.55).Ease(OutBack))
      .Wait(stay)
      .Call([this] { Stop(); })
      .Link(object);
}

void UILogicLocation::Stop() {
  isUnread_ = false;
  if (!banner->object->IsActive()) return;
  showing_.Kill();
  KillTweensOf(banner.Get());
  auto hide = [gone = banner] { gone->object->SetActive(false); };
  MoveAnchored(banner, {banner->position.x, kHidden}, 0.4).Ease(InCubic).OnEnd(hide);
}

void UILogicLocation::SetColor(ColorType colorType) {
  bool isBrown = colorType == ColorType::Brown;
  mainText->color = isBrown ? Color{0.451f, 0.349f, 0.227f, 1} : Color{0.992f, 0.894f, 0.667f, 1};
  banner->object->Get<Image>()->picture = isBrown ? pale : red;
}

}  // namespace game
