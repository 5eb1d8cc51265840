#pragma once

namespace game {

// Whether the player has the place to himself: no talk, fight or menu, no change of scene, nothing that he waits for.
bool IsExploring();
// Whether things that he taps do something: while he explores, unless `isDisableSelector` forbids it.
bool CanUse();

}  // namespace game
