#pragma once
#include "game/core/NPCType.h"

namespace game {

// Begins a fight with somebody who came with the place. Whoever can't come, because his file is damaged, is beaten a
// moment later, so that no story waits for him.
void BeginFight(MinionSpawnerType type);
// With `false` the battle waits for a boss who takes his time, as the knight does; all others begin it at once.
void BeginFight(BossType type, bool isStartingBattle = true);
// After a fight that the story has ended: the arrows come back, and nothing lies about.
void EndFight();

}  // namespace game
