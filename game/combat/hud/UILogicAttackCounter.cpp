/*
 * Shows the player's streak of cuts, and for a while the damage of a lightning strike in its
 * stead. `OnFrame` hands each higher `SlashStreak` to `SetStreak`; damage taken, the end of the
 * fight, or more than seven seconds of it without a new number clear the streak and slide the
 * counter out.
 */
#include "game/combat/hud/UILogicAttackCounter.h"

#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/PlayerController.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicAttackCounter> known("UILogicAttackCounter");

constexpr float STREAK_DUTATION = 7;
constexpr int STREAK_TO_SHAKE = 10;
constexpr float kOutside = -500;  // left of the window
constexpr double kSlide = 0.2, kDamageIsRead = 2;

}  // namespace

void UILogicAttackCounter::AwakeInit() {
  PlayerData& player = PlayerData::Instance();
  player.OnBattle.Subscribe(this, &UILogicAttackCounter::OnBattle);
  player.OnDamage.Subscribe(this, &UILogicAttackCounter::OnDamage);
  PlayerController::Instance().lightningStruck.Subscribe(this, &UILogicAttackCounter::LSDamage);
  place_ = damageStreakTrans->position;
  damageStreakTrans->object->SetActive(false);
  LSDamageObj->SetActive(false);
}

void UILogicAttackCounter::OnBattle(bool isBattle) {
  if (!isBattle) ResetCounter();
}

void UILogicAttackCounter::OnDamage(float damage) {
  if (damage > 0) ResetCounter();
}

void UILogicAttackCounter::ResetCounter() {
  PlayerData::Instance().SlashStreak = 0;
  currentStreak_ = 0;
  FadeOut();
}

void UILogicAttackCounter::OnFrame() {
  const PlayerData& player = PlayerData::Instance();
  if (!player.IsBattle()) return;
  streakTimer_ += float(Time::delta);
  if (streakTimer_ > STREAK_DUTATION) {
    if (currentStreak_ > 0) ResetCounter();
    streakTimer_ = 0;
  }
  // An equal or lower number is passed over, since `ResetCounter` clears both counts together.
  // Cuts made while the lightning's number is up are taken over afterwards.
  if (currentStreak_ >= player.SlashStreak || isShowingLSDamage_) return;
  currentStreak_ = player.SlashStreak;
  streakTimer_ = 0;
  SetStreak(currentStreak_);
}

// One cut is no streak. Each more is felt, and from the tenth on the number can hardly stand still.
void UILogicAttackCounter::SetStreak(int streak) {
  if (streak <= 1) return;
  number->text = std::to_string(streak);
  if (!isFadeIn_) FadeIn();
  Transform* place = &damageStreakTrans->object->transform;
  // Slide and tremble have different targets, the layout and the object's transform, so a new cut
  // restarts the tremble without stopping the slide.
  KillTweensOf(place);
  place->SetLocalScale({1, 1, 1});
  place->SetLocalEuler({});
  Punch(Shakeable::Size(place), {0.35f, 0.35f, 0}, 0.18);
  if (streak >= STREAK_TO_SHAKE) Shake(Shakeable::Angles(place), {0, 0, 7}, STREAK_DUTATION, 14, 90, false);
}

void UILogicAttackCounter::FadeIn() {
  isFadeIn_ = true;
  // A slide out that is still running would switch the counter off at its end.
  KillTweensOf(damageStreakTrans);
  damageStreakTrans->object->SetActive(true);
  damageStreakTrans->position = {kOutside, place_.y};
  MoveAnchored(damageStreakTrans, place_, kSlide).Ease(OutBack);
}

void UILogicAttackCounter::FadeOut() {
  // A reset can come while nothing is shown; then there is nothing to slide out.
  if (!std::exchange(isFadeIn_, false)) return;
  KillTweensOf(damageStreakTrans);
  KillTweensOf(&damageStreakTrans->object->transform);
  MoveAnchored(damageStreakTrans, {kOutside, place_.y}, kSlide).Ease(InBack).OnEnd([this] {
    damageStreakTrans->object->SetActive(false);
  });
}

void UILogicAttackCounter::LSDamage() {
  LSNumber->text = std::to_string(int(PlayerData::Instance().LightningStrikeDamage()));
  isShowingLSDamage_ = true;
  FadeOut();
  LSDamageObj->SetActive(true);
  LSDamageObj->transform.SetLocalScale({0.2f, 0.2f, 1});
  Tween grows = Scale(&LSDamageObj->transform, 1, kSlide).Ease(OutBack);
  // A second strike must stop the first one's sequence, which would hide the new number too early.
  splat_.Kill();
  splat_ = Sequence().Append(grows).Wait(kDamageIsRead).Call([this] {
    LSDamageObj->SetActive(false);
    isShowingLSDamage_ = false;
    // The streak may have been reset meanwhile: at 0 or 1 the counter stays away.
    SetStreak(PlayerData::Instance().SlashStreak);
  });
  splat_.Link(object);
}

}  // namespace game
