/*
 * Moves the player's hands and lets effects burst before his eyes. `Block` places the blade
 * between its lowered pose and the place found in `AwakeInit`, but does nothing while the sequence
 * begun by `SetBlockHand` runs. Casting goes through triggers of the left hand's animator, whose
 * tag in turn can keep the blade down. The bursts go through one helper that skips an empty
 * template, and they appear at the block point, at a fixed place, or on the way to a hit.
 */
#include "game/combat/UILogicPlayer.h"

#include "engine/core/Signals.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/PlayerController.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicPlayer> known("UILogicPlayer");

constexpr Vec3 kShield{0, -0.1f, -1.5f};  // before his eyes

void Show(const Template& effect, Vec3 at) {
  if (effect) Spawn("Basic", effect, at);
}

}  // namespace

void UILogicPlayer::AwakeInit() {
  // What the scene has set is taken as the place of rest, so these must be read before `Block` or
  // `BlockShake` moves anything.
  if (Defense) defenseEndPos = Defense->transform.LocalPosition();
  if (block) blockStartLocalPos = block->transform.LocalPosition();
  Subscribe<UILogicAura::SendAuraType>(this, &UILogicPlayer::LightningBladeSignal);
  Subscribe<BattleManager::BossBattleEnd>(this, &UILogicPlayer::OnBossBeaten);
}

void UILogicPlayer::LightningBladeSignal(const UILogicAura::SendAuraType& aura) {
  if (aura.auraType != UILogicAura::AuraType::LightningBlade) return;
  for (auto& light : lightningBladeEffect) light->SetActive(aura.isOn);
}

void UILogicPlayer::Slash(Vec3 from, Vec3 to) {
  if (hands) hands->Slash(from, to);
}

// Who casts doesn't raise the blade: his light is his shield.
void UILogicPlayer::Block(float value) {
  if (!Defense || sheathing_.IsRunning()) return;
  // The animator hears of the wish to block before a cast brings the value to 0, so the hand can
  // block while the blade stays down.
  leftHandAnimator->SetBool("IsBlock", value > 0);
  if (leftHandAnimator->Tag() == "CastingBlock") value = 0;
  SetGuard(value > 0);
  // With a value of 0.25, `down` is 0.75: the blade stands three quarters of the way to `lowered`
  // and has three quarters of its turn.
  float down = 1 - Clamp01(value);
  Defense->transform.SetLocalPosition(defenseEndPos + Vec3{lowered.x, lowered.y, 0} * down);
  Defense->transform.SetLocalEuler({0, 0, lowered.turn * down});
}

void UILogicPlayer::SetGuard(bool isUp) {
  Ref<Object> guard = blockHandAnimator->object;
  // `Block` comes by each frame; the hands are told only when something changes.
  if (guard->IsActive() == isUp) return;
  guard->SetActive(isUp);
  hands->SetGuard(isUp);
}

void UILogicPlayer::HoldTight(bool isHolding) {
  if (blockHandAnimator) blockHandAnimator->SetBool("HoldTight", isHolding);
}

void UILogicPlayer::SetBlockHand(bool isShown) {
  if (!Defense) return;
  // Killed before `Block(0)`, which would otherwise return at once and leave the guard up when a
  // new fight cuts the sheathing short.
  sheathing_.Kill();
  Block(0);
  // Read and cleared whether the blade comes or goes, so a beaten boss counts for one call only.
  bool isAfterBoss = std::exchange(isBossBeaten_, false);
  if (isShown) return Play("katanaUnsheathed");
  FSM& story = FSM::Instance();
  if (story.isSceneTransited || story.curStateEnum == FSMState::Dead) return;
  // Nobody waves a sword about while last words are spoken, and a boss always has some.
  if (isAfterBoss || PlayerData::Instance().isOnConversation) return Play("katanaSheathed");
  constexpr double kHome = 0.6, kGone = 1.15;  // as its clip has it
  // `Block(0)` has just lowered the blade and hidden the guard. The gesture begins with the blade
  // raised, so both are brought back for it.
  Defense->transform.SetLocalPosition(defenseEndPos);
  Defense->transform.SetLocalEuler({});
  SetGuard(true);
  blockHandAnimator->SetTrigger("Sheathe");
  sheathing_ = Sequence().Link(object);
  sheathing_.CallAt(kHome, [] { Play("katanaSheathed"); });
  sheathing_.CallAt(kGone, [this] { SetGuard(false); });
}

void UILogicPlayer::SetHandsActive(bool isActive) {
  if (hands) hands->object->SetActive(isActive);
}

// The blow pushes the blade back and makes it tremble.
void UILogicPlayer::BlockShake() {
  if (!block) return;
  constexpr double kSeconds = 0.15;
  Ref<Transform> blade = &block->transform;
  // A blow that comes during the last one's tremble must not start from a displaced blade, or the
  // offset would stay.
  KillTweensOf(blade.Get());
  blade->SetLocalPosition(blockStartLocalPos);
  blade->SetLocalEuler({});
  Punch(blade, {0.04f, -0.16f, 0}, 2 * kSeconds, 3);
  Shake(Shakeable::Angles(blade), {0, 0, 2.2f}, kSeconds, 100);
}

void UILogicPlayer::Casting() {
  if (!leftHandAnimator) return;
  leftHandAnimator->SetBool("IsBlock", false);
  leftHandAnimator->ResetTrigger("Release");
  leftHandAnimator->ResetTrigger("CancelCasting");
  leftHandAnimator->SetTrigger("Casting");
}

void UILogicPlayer::ReleaseSkill() {
  if (!leftHandAnimator) return;
  leftHandAnimator->ResetTrigger("Casting");
  leftHandAnimator->SetTrigger("Release");
}

void UILogicPlayer::CancelCasting() {
  // Stands before the check, so the cast ends for the player even without an animator.
  PlayerData::Instance().isCasting = false;
  if (!leftHandAnimator) return;
  leftHandAnimator->ResetTrigger("Casting");
  leftHandAnimator->ResetTrigger("Release");
  // Set only under this tag, so that no trigger is left waiting for a later cast.
  if (leftHandAnimator->Tag() == "CastingBlock") leftHandAnimator->SetTrigger("CancelCasting");
}

Vec3 UILogicPlayer::GetBlockExplosionPointPosition() const {
  return blockExplosionPoint ? blockExplosionPoint->transform.Position() : kShield;
}

void UILogicPlayer::ShowBlockSpark() { Show(Config<PoolConfigObjects>().blockSpark, GetBlockExplosionPointPosition()); }
void UILogicPlayer::ShowParry() { Show(Config<PoolConfigObjects>().parryBurst, GetBlockExplosionPointPosition()); }
void UILogicPlayer::ShowBlockExplosionFixedPoint(const Template& explosion) {
  Show(explosion, GetBlockExplosionPointPosition());
}
void UILogicPlayer::ShowShieldExplosion(const Template& explosion) { Show(explosion, kShield); }
void UILogicPlayer::ShowHitExplosion(const Template& explosion) { Show(explosion, kShield); }

// Before his eyes, on the way from them to where it hit. What is hardly ahead at all has no such way.
void UILogicPlayer::ShowShieldExplosionAt(const Template& explosion, Vec3 position) {
  // The way is scaled until its depth is 0.5: with the eye at (0, 0, 0) and a hit at (2, 1, 4) the
  // factor is 0.125, and the effect stands at (0.25, 0.125, 0.5). Taking the absolute value keeps
  // the direction for a hit with negative depth.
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
