/*
 * Watchers come on in list order, and one counts as done when its sprite is split. StartBattle
 * lets all of them be cut and shows the first; CountCut drops the split one and shows the next, or
 * ends the battle. cut_ is the index of the one now in play, so the cuts must come in that same
 * order.
 */
#include "game/minions/Watchers.h"

#include "engine/animation/Animator.h"
#include "engine/core/Signals.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/BattleManager.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<Watchers> known("Watchers");

// One part of what is cut would stay where it hung. Watchers hang on nothing.
void LetFall(Object& watcher) {
  watcher.Get<Animator>()->SetEnabled(false);
  watcher.Get<DestructibleSprite>(Where::Below)->indestructible = true;
  Ref<Body2D> body = watcher.Get<Body2D>(Where::Below);
  body->type = BodyType::Dynamic;
  body->angularVelocity = 20;
}

}  // namespace

void Watchers::StartBattle() {
  PlayerData::Instance().SetBattle(true);
  for (auto& watcher : watchers) {
    watcher->Get<SpriteRenderer>(Where::Below)->color = tint;
    Ref<DestructibleSprite> body = watcher->Get<DestructibleSprite>(Where::Below);
    body->indestructible = false;
    body->onSplit.Subscribe(this, &Watchers::CountCut);
  }
  // There must be at least one watcher in the list.
  watchers.front()->SetActive(true);
}

void Watchers::CountCut() {
  LetFall(*watchers[cut_]);
  // Returns after the last, so that watchers[cut_] below stays in range.
  if (++cut_ == watchers.size()) return Broadcast(BattleManager::MinionBattleEnd{type});
  Sequence().Wait(1).Call([next = watchers[cut_]] { next->SetActive(true); }).Link(object);
}

}  // namespace game
