#include "game/combat/UILogicPlayer.h"

#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/PlayerController.h"
#include "game/combat/PoolConfigObjects.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicPlayer> known("UILogicPlayer");

constexpr Vec3 kShield{0, -0.1f, -1.5f};  // before his eyes

void Show(const Template& effect, Vec3 at) {
  if (effect) Spawn("Basic", effect, at);
}

}  // namespace

void UILogicPlayer::Block(float value) {
  if (blockHandAnimator) blockHandAnimator->SetBool("IsBlock", value > 0);
}

void UILogicPlayer::HoldTight(bool isHolding) {
  if (blockHandAnimator) blockHandAnimator->SetBool("HoldTight", isHolding);
}

void UILogicPlayer::SetBlockHand(bool isShown) {
  if (handBlockObj) handBlockObj->SetActive(isShown);
}

void UILogicPlayer::SetHandsActive(bool isActive) {
  if (leftHandAnimator) leftHandAnimator->object->SetActive(isActive);
}

void UILogicPlayer::BlockShake() {
  if (!block) return;
  KillTweensOf(&block->transform);
  Shake(&block->transform, 0.05f, 0.2);
}

void UILogicPlayer::Casting() {
  if (!leftHandAnimator) {
    PlayerData::Instance().isCasting = true;
    return;
  }
  leftHandAnimator->ResetTrigger("Release");
  leftHandAnimator->ResetTrigger("CancelCasting");
  leftHandAnimator->SetTrigger("Casting");
}

void UILogicPlayer::ReleaseSkill() {
  if (!leftHandAnimator) return PlayerController::Instance().ReleaseLightingStrike();
  leftHandAnimator->ResetTrigger("Casting");
  leftHandAnimator->SetTrigger("Release");
}

void UILogicPlayer::CancelCasting() {
  PlayerData::Instance().isCasting = false;
  if (!leftHandAnimator) return;
  leftHandAnimator->ResetTrigger("Casting");
  leftHandAnimator->ResetTrigger("Release");
  if (leftHandAnimator->Tag() == "CastingBlock") leftHandAnimator->SetTrigger("CancelCasting");
}

void UILogicPlayer::ResetState() { Block(0); }

Vec3 UILogicPlayer::GetBlockExplosionPointPosition() const {
  return blockExplosionPoint ? blockExplosionPoint->transform.Position() : kShield;
}

void UILogicPlayer::ShowBlockSpark() { Show(Config<PoolConfigObjects>().blockSpark, GetBlockExplosionPointPosition()); }
void UILogicPlayer::ShowParry() { Show(Config<PoolConfigObjects>().parryBurst, GetBlockExplosionPointPosition()); }
void UILogicPlayer::ShowBlockExplosionFixedPoint(const Template& explosion) { Show(explosion, GetBlockExplosionPointPosition()); }
void UILogicPlayer::ShowShieldExplosion(const Template& explosion) { Show(explosion, kShield); }
void UILogicPlayer::ShowHitExplosion(const Template& explosion) { Show(explosion, kShield); }

// Before his eyes, on the way from them to where it hit. What is hardly ahead at all has no such way.
void UILogicPlayer::ShowShieldExplosionAt(const Template& explosion, Vec3 position) {
  constexpr float kAhead = 0.5f, kHardly = 1e-3f;
  Vec3 eye = PlayerData::Instance().PlayerPosition, way = position - eye;
  Show(explosion, std::fabs(way.z) > kHardly ? eye + way * std::fabs(kAhead / way.z) : kShield);
}

void UILogicPlayer::ShowShiledSpark() {
  if (lightningShieldSpark) lightningShieldSpark->Play();
}

void UILogicPlayer::PlayLevelUp() {
  if (levelUpPS) levelUpPS->Play();
}

}  // namespace game
