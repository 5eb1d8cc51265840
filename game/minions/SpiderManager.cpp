/*
 * Spiders leave a queue two at a time, and a wave counts as over once neither is active any more.
 * OnStart fills the queue, ShowSpiders takes from it into spiderA and spiderB, and OnFrame watches
 * those two. A spider that was called doesn't come back into the queue.
 */
#include "game/minions/SpiderManager.h"

#include <utility>

#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

const Known<SpiderManager> known("SpiderManager");

bool Fights(const Ref<Object>& spider) { return spider && spider->IsActive(); }

}  // namespace

void SpiderManager::OnStart() { spiderQueue.assign(spiderArray.begin(), spiderArray.end()); }

Ref<Object> SpiderManager::GetSpider(Vec3 place) {
  if (spiderQueue.empty()) return nullptr;
  Ref<Object> next = spiderQueue.front();
  spiderQueue.pop_front();
  next->transform.SetLocalPosition(place);
  next->SetActive(true);
  return next;
}

void SpiderManager::ShowSpiders() {
  spiderA = GetSpider(posA);
  spiderB = GetSpider(posB);
  if (spiderB) spiderB->Get<MinionMonsterBase>(Where::Below)->SetSpriteOrder(1);
  isShowing = true;
}

void SpiderManager::KillAll() {
  for (auto& spider : spiderArray)
    if (spider) spider->SetActive(false);
  spiderQueue.clear();
  spiderA = spiderB = nullptr;
}

bool SpiderManager::CompanionAttack(float damage, Vec3& targetPos) {
  Ref<Object> aimed = Fights(spiderA) ? spiderA : Fights(spiderB) ? spiderB : nullptr;
  if (aimed) targetPos = aimed->Get<Monster>(Where::Below)->CompanionAttack(damage);
  return bool(aimed);
}

void SpiderManager::OnFrame() {
  if (!isShowing || Fights(spiderA) || Fights(spiderB)) return;
  spiderA = spiderB = nullptr;
  // Cleared before the event, so that a listener may call ShowSpiders at once and its new wave is
  // still watched.
  isShowing = false;
  OnAllDead();
}

}  // namespace game
