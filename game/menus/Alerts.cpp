#include "game/menus/Alerts.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {

static const Known<Alerts> known("Alerts");
constexpr float kAway = -820, kIn = 0;  // beyond the left edge, and at it

void Alerts::Show(const std::string& text) { UIProxy::Call(&Alerts::Add, text); }

void Alerts::OnFrame() {
  if (!isShown_ && !waiting_.empty()) Next();
}

void Alerts::Add(std::string text) { waiting_.push_back(std::move(text)); }

void Alerts::Next() {
  isShown_ = !waiting_.empty() && !PlayerData::Instance().isOnBusy.Is(Busy::closeUp);
  strip->object->SetActive(isShown_);
  if (!isShown_) return;
  LanguageTextConfig::Dress(*words, &TextSettings::alterTextSize);
  words->text = waiting_.front();
  waiting_.pop_front();
  strip->position.x = kAway;
  // Real time: news don't wait for a slowed fight.
  showing_ = Sequence();
  showing_.Append(MoveAnchored(strip, {kIn, strip->position.y}, 0.35).Ease(OutCubic)).Wait(stay)
      .Append(MoveAnchored(strip, {kAway, strip->position.y}, 0.3).Ease(InCubic)).Call([this] { Next(); }).Real().Link(object);
}

void Alerts::HideNow() {
  showing_.Kill();
  Next();
}

void Alerts::DropAll() {
  waiting_.clear();
  HideNow();
}

}  // namespace game
