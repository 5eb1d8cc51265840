/*
 * Small props of the rooms play their animations and particles on call; the foot alone also does
 * damage, when its clip reaches AttackPlayer.
 */
#include "game/minions/RoomGhosts.h"

#include "engine/pools/Pools.h"
#include "game/combat/AttackingManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

namespace game {
namespace {

const Known<GhostBigFoot> knownFoot("GhostBigFoot");
const Known<GhostOldMan> knownOldMan("GhostOldMan");
const Known<LookAtRotation> knownLook("LookAtRotation");
const Known<EyesInAJar> knownEyes("EyesInAJar");
const Known<HeadInAJar> knownHead("HeadInAJar");

}  // namespace

void GhostBigFoot::ShowIncomingAttack() { Spawn("Basic", Config<PoolConfigObjects>().incomingAttack, {0, 1.5f, 0}); }

void GhostBigFoot::AttackPlayer() {
  constexpr float kWeight = 20;
  dustPS->Play();
  AttackingManager::Instance().DamageWithEffect({
      .damage = kWeight,
      .shaking = AttackingManager::ShakingType::strong,
      .sound = GetHitSoundType::strongAttack,
      .blockSound = BlockSoundType::physics,
  });
  Play("earthquake");
}

void GhostOldMan::PlayFogWithAmount(float amount) {
  fog->rate = amount;
  fog->Play();
}

void GhostOldMan::Smoke() {
  // The animator may be unset; then nothing happens.
  if (rootAnimator) rootAnimator->SetTrigger("Cloud");
}

void EyesInAJar::Click() {
  bubblePs->Play();
  rootAnimator->SetTrigger("Click");
}

}  // namespace game
