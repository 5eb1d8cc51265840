#include "game/combat/Damage.h"

#include "engine/core/Signals.h"
#include "game/combat/PlayerController.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<Damage> known("Damage");
const Known<ParticleExplosion> knownExplosion("ParticleExplosion");
const Known<PlayerCollider3D> knownBody("PlayerCollider3D");

void ShowBlock(const Damage& thing, const ParticleExplosion* shown) {
  Template explosion = shown ? shown->ExplosionOnBlock : Template();
  if (PlayerData::Instance().isShield) {
    if (shown && !shown->inOnBlade)
      UIProxy::Call(&UILogicPlayer::ShowShieldExplosionAt, explosion, thing.object->transform.Position());
    else UIProxy::Call(&UILogicPlayer::ShowShieldExplosion, explosion);
    return AttackingManager::Instance().ShowShield();
  }
  AttackingManager::Instance().HoldTight();
  AudioManager::Instance().PlayBlockSound(thing.blockSoundType);
  UIProxy::Call(&UILogicPlayer::ShowBlockExplosionFixedPoint, explosion);
}

}  // namespace

void PlayerCollider3D::OnTriggerEnter3D(const Contact3D& contact) {
  Ref<Damage> thing = contact.other ? contact.other->object->Get<Damage>() : nullptr;
  if (!thing) return;
  Ref<ParticleExplosion> shown = thing->object->Get<ParticleExplosion>();
  PlayerData& player = PlayerData::Instance();
  player.CompanionTakeDamage(thing->damage, thing->blockDamage);
  if (player.isInParriedState || player.isBlock) {
    UIProxy::Call(&UILogicCamera::OnBlockShaking);
    UIProxy::Call(&UILogicPlayer::BlockShake);
    if (player.isInParriedState) AttackingManager::Instance().parryTrigger(PlayerController::Instance().ParryTimer());
    player.TakeDamage(player.isInParriedState ? thing->parryDamage : thing->blockDamage);
    ShowBlock(*thing, shown.Get());
  } else {
    if (shown) UIProxy::Call(&UILogicPlayer::ShowHitExplosion, shown->ExplosionOnHit);
    player.TakeDamage(thing->damage);
    if (thing->condition != ConditionManager::ConditionType::None)
      Broadcast(ConditionManager::ConditionData{thing->condition, true, 1});
    AttackingManager::Instance().ShowWound(AttackingManager::ShakingType::regular, GetHitSoundType::normalHit);
  }
  if (thing) thing->object->SetActive(false);
}

}  // namespace game
