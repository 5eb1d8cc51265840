#pragma once
#include "engine/animation/Animator.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/pools/Template.h"
#include "game/core/UILogicBase.h"

namespace game {

// The player's own body: his figure in talks, and in a fight his hands and what bursts before them.
class UILogicPlayer : public UILogicBase {
 public:
  engine::Ref<engine::Object> GetVazevGameObject() { return MainCharacter; }

  // The blocking hand: how far it is raised (0 to 1, each frame), whether it holds against a blow, whether it is there.
  void Block(float value);
  void HoldTight(bool isHolding);
  void SetBlockHand(bool isShown);
  void BlockShake();
  // The casting hand begins, throws, or lets it be.
  void Casting();
  void ReleaseSkill();
  void CancelCasting();
  // Both are lowered, as at the end of a fight.
  void ResetState();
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
    FIELDS(MainCharacter, leftHandAnimator, blockHandAnimator, handBlockObj, block, blockExplosionPoint, lightningShieldSpark, levelUpPS);
    OPERATIONS(PlayLevelUp);
  }

 private:
  engine::Ref<engine::Object> MainCharacter;
  // The hands. While there are none, lightning leaves him at once.
  engine::Ref<engine::Animator> leftHandAnimator, blockHandAnimator;
  engine::Ref<engine::Object> handBlockObj, block, blockExplosionPoint;
  engine::Ref<engine::ParticleSystem> lightningShieldSpark, levelUpPS;
};

}  // namespace game
