/*
 * Starts and ends fights for the story. Both ways to begin hand over to EnemiesController and then
 * check whether the opponent could be loaded; if not, WinSoon announces the end of the battle that
 * others would wait for.
 */
#include "game/places/BeginFight.h"

#include "engine/core/Signals.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/PlayerData.h"
#include "game/minions/EnemiesController.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {

// Not before the talk that began the fight has let go of the player.
template <class End> static void WinSoon(End end) {
  constexpr double kMoment = 1;
  PlayerData::Instance().SetBattle(false);
  // The wait is tied to the place's object; where there is no Visit, nothing is announced.
  if (auto here = First<Visit>()) Sequence().Wait(kMoment).Call([end] { Broadcast(end); }).Link(here->object);
}

void BeginFight(MinionSpawnerType type) {
  Ref<Object> spawner = LoadPrefabManager::Instance().GetSpawner(type);
  EnemiesController::Instance().MinionSpawnerStart(type);
  // The announcement names the spawner's type, as listeners would get it from a real fight, with
  // the rest left empty.
  if (!spawner) WinSoon(BattleManager::MinionBattleEnd{type, {}});
}

void BeginFight(BossType type, bool isStartingBattle) {
  EnemiesController::Instance().BossStart(type, isStartingBattle);
  if (!LoadPrefabManager::Instance().GetBoss(type)) WinSoon(BattleManager::BossBattleEnd{});
}

void EndFight() {
  PlayerData::Instance().SetBattle(false);
  CallIfThere(&SlicesPoolManager::ResetAll);
}

}  // namespace game
