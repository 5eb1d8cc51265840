#pragma once
#include "engine/animation/Animator.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/pools/Template.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/BattleManager.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/UILogicAura.h"
#include "game/core/UILogicBase.h"

namespace game {

// The player's own body: his figure in talks, and in a fight his hands and what bursts before them.
class UILogicPlayer : public UILogicBase {
 public:
  engine::Ref<engine::Object> GetVazevGameObject() { return MainCharacter; }

  // The blade goes from one place of the world to the other.
  void Slash(engine::Vec3 from, engine::Vec3 to);
  // The blocking hand: how far it is raised (0 to 1, each frame), whether it holds against a blow, and whether there is
  // a fight at all: without one the blade goes home.
  void Block(float value);
  void HoldTight(bool isHolding);
  void SetBlockHand(bool isShown);
  void BlockShake();
  // The casting hand begins, throws, or lets it be.
  void Casting();
  void ReleaseSkill();
  void CancelCasting();
  void SetHandsActive(bool isActive);

  // Where a blow is caught: sparks, a parry's ring, or what the attack brings along. An empty one shows nothing.
  void ShowBlockSpark();
  void ShowParry();
  void ShowBlockExplosionFixedPoint(const engine::Template& explosion);
  void ShowShieldExplosion(const engine::Template& explosion);
  void ShowShieldExplosionAt(const engine::Template& explosion, engine::Vec3 position);
  void ShowHitExplosion(const engine::Template& explosion);
  void ShowShiledSpark();
  // Light that rises round him when he has learned something.
  void PlayLevelUp();
  engine::Vec3 GetBlockExplosionPointPosition() const;

  template <class V> static void Describe(V& v) {
    FIELDS(MainCharacter, hands, leftHandAnimator, blockHandAnimator, Defense, lowered, block, blockExplosionPoint,
           lightningBladeEffect, lightningShieldSpark, levelUpPS);
    OPERATIONS(PlayLevelUp);
  }

 protected:
  void AwakeInit() override;

 private:
  void LightningBladeSignal(const UILogicAura::SendAuraType& aura);
  void SetGuard(bool isUp);
  void OnBossBeaten(const BattleManager::BossBattleEnd&) { isBossBeaten_ = true; }

  engine::Ref<engine::Object> MainCharacter;
  engine::Ref<PlayerHands> hands;
  engine::Ref<engine::Animator> leftHandAnimator, blockHandAnimator;
  engine::Ref<engine::Object> Defense;  // the raised blade with both hands, which rests where it blocks
  PlayerHands::Pose lowered;            // where it comes from, seen from there
  engine::Ref<engine::Object> block, blockExplosionPoint;
  std::vector<engine::Ref<engine::Object>> lightningBladeEffect;
  engine::Ref<engine::ParticleSystem> lightningShieldSpark, levelUpPS;
  engine::Vec3 defenseEndPos, blockStartLocalPos;
  engine::Sequence sheathing_;
  bool isBossBeaten_ = false;
};

}  // namespace game
