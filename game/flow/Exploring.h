#pragma once

namespace game {

// Whether the player has the place to himself: no talk, no fight, no menu, no change of scene, nothing that he waits for.
bool IsExploring();

}  // namespace game
