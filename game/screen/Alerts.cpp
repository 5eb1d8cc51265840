#include "game/screen/Alerts.h"

#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/FSM.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {

static const Known<Alerts> known("Alerts");
// Where the strip waits, and where it is read: at the left edge, or in the upper right corner while people talk. Most
// of them stand further left, and it would lie on their heads.
constexpr Vec2 kLeft{0, 1}, kAway{-820, -168}, kThere{0, -168};
constexpr Vec2 kRight{1, 1}, kAbove{0, 110}, kInTheCorner{0, -14};

void Alerts::AwakeInit() {
  Store::Instance().news.Subscribe(this, &Alerts::Add);
  Store::Instance().cleared.Subscribe(this, &Alerts::DropAll);
}

void Alerts::Show(const std::string& text) { UIProxy::Call(&Alerts::Add, text); }

void Alerts::OnFrame() {
  constexpr double kRead = 1.2;
  if (!isShown_) {
    if (!waiting_.empty()) Next();
    return;
  }
  seen_ += Time::delta;
  // At the edge it would cover the words of a talk that begins, and in the corner the buttons that come back after it.
  bool isInTheWay = isInTheCorner_ != PlayerData::Instance().isOnConversation;
  if (!FSM::Instance().isSceneTransited && !isInTheWay) return;
  if (seen_ < kRead) waiting_.push_front(words->text);
  HideNow();
}

bool Alerts::CanBeRead() const {
  const PlayerData& player = PlayerData::Instance();
  bool isNameOverHeads = player.isOnConversation && UIProxy::Call(&UILogicLocation::IsShown);
  if (isNameOverHeads) return false;
  return !FSM::Instance().isSceneTransited && !player.isOnBusy.Is(Busy::closeUp);
}

void Alerts::Next() {
  isShown_ = !waiting_.empty() && CanBeRead();
  strip->object->SetActive(isShown_);
  if (!isShown_) return;
  LanguageTextConfig::Dress(*words, &TextSettings::alterTextSize);
  words->text = waiting_.front();
  waiting_.pop_front();
  seen_ = 0;
  isInTheCorner_ = PlayerData::Instance().isOnConversation;
  Vec2 from = isInTheCorner_ ? kAbove : kAway, to = isInTheCorner_ ? kInTheCorner : kThere;
  strip->SetAnchor(isInTheCorner_ ? kRight : kLeft);
  strip->position = from;
  // Real time: news don't wait for a slowed fight.
  showing_ = Sequence();
  showing_.Append(MoveAnchored(strip, to, 0.35).Ease(OutCubic)).Wait(stay)
      .Append(MoveAnchored(strip, from, 0.3).Ease(InCubic)).Call([this] { Next(); }).Real().Link(object);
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
