#include "game/combat/LockOn.h"

#include <cmath>

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/pools/Template.h"
#include "game/combat/BattleManager.h"

using namespace engine;

namespace game {
namespace {

const Known<LockOn> known("LockOn");

constexpr float kFadeIn = 2, kFadeOut = 1;  // seconds
constexpr float kOpen = 5.2f;               // radians of the ring that are there
constexpr int kCorners = 20;

}  // namespace

Ref<LockOn> LockOn::On(const Ref<Object>& bone, Vec2 place) {
  Ref<Object> made = Clone(Template("combat/LockOn").Original(), bone);
  made->transform.SetLocalPosition({place, -0.01f});
  made->SetActive(true);
  return made->Get<LockOn>();
}

void LockOn::OnCreated() { SetShown(false); }

void LockOn::Init(float maxHP) { maxHP_ = currentHP_ = maxHP; }

void LockOn::SetCurrenHP(float currentHP) {
  currentHP_ = currentHP;
  if (isShown_) ShowPercentage();
}

void LockOn::ShowPercentage() {
  int percent = maxHP_ > 0 ? std::max(0, int(currentHP_ / maxHP_ * 100)) : 0;
  auto show = [](const Ref<Object>& digit, int number, bool isDrawn) {
    digit->Get<UISpriteChanger>()->SetImageSpriteImmediate(number);
    digit->SetActive(isDrawn);
  };
  show(hundredGO, percent / 100, percent > 99);
  show(tensGO, percent % 100 / 10, percent > 9);
  show(onesGO, percent % 10, true);
}

void LockOn::ActivateKillerVision(float delay) {
  isKillerVisionActive_ = true;
  seq_.Kill();
  seq_ = Sequence().Wait(delay).Call([this] { Appear(); }).Link(object);
}

void LockOn::Appear() {
  timer_ = alpha_ = 0;
  SetShown(true);
  ShowPercentage();
}

void LockOn::DisableKillerVision() {
  isKillerVisionActive_ = false;
  seq_.Kill();
  if (!object->IsShown()) return Hide();  // a monster that is hidden now comes back without it
  seq_ = Sequence().Wait(kFadeOut).Call([this] { Hide(); }).Real().Link(object);
}

void LockOn::Hide() { SetShown(false); }

void LockOn::SetShown(bool isShown) {
  isShown_ = isShown;
  object->Get<LineRenderer>()->SetEnabled(isShown);
  for (auto& digit : {center, hundredGO, tensGO, onesGO, percentageGO}) digit->SetActive(isShown);
}

// The line is an open ring that turns and shrinks. The numbers stay upright, however the monster bends.
void LockOn::OnFrame() {
  if (!isShown_) return;
  float passed = float(isKillerVisionActive_ ? Time::delta : Time::realDelta);  // fades out in real time
  timer_ += 2 * passed;
  alpha_ = Clamp01(alpha_ + (isKillerVisionActive_ ? passed / kFadeIn : -passed / kFadeOut));
  float share = Clamp01(timer_ / timeToShrink);
  float radius = initSize + (endSize - initSize) * share;
  Ref<LineRenderer> line = object->Get<LineRenderer>();
  line->points.clear();
  for (int i = 0; i <= kCorners; ++i) {
    float a = timer_ * Speed + kOpen * float(i) / kCorners;
    line->points.push_back(center->transform.Position() + Vec3{std::cos(a), std::sin(a), 0} * radius);
  }
  line->SetWidth(initWidth + (endWidth - initWidth) * share);
  line->color.a = isKillerVisionActive_ ? 1 : alpha_;
  // The line is always drawn right behind the number, whose order changes when its monster steps forwards or back.
  Ref<SpriteRenderer> plate = center->Get<SpriteRenderer>();
  line->sortingLayer = plate->sortingLayer;
  line->order = plate->order - 1;
  object->transform.SetRotation({});
  for (auto& digit : {center, hundredGO, tensGO, onesGO, percentageGO}) digit->Get<SpriteRenderer>()->color.a = alpha_;
}

void LockOn::Register() { Broadcast(BattleManager::Lock{true, this}); }

void LockOn::CleanAll() {
  seq_.Kill();
  isKillerVisionActive_ = false;
  Hide();
  Broadcast(BattleManager::Lock{false, this});
}

}  // namespace game
