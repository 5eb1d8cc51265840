#pragma once
#include "game/core/NPCType.h"

namespace game {

// Begins a fight with somebody who came with the place. Whoever can't come, because his file is damaged, is beaten a
// moment later, so that no story waits for him.
void BeginFight(MinionSpawnerType type);
// Shows the boss, and begins the battle at once; with `false` the boss begins it himself later, as the knight does.
void BeginFight(BossType type, bool isStartingBattle = true);
// After a fight that the story has ended: the arrows come back, and nothing lies about.
void EndFight();

}  // namespace game
