#pragma once

namespace game {

// Whether the player has the place to himself: no talk, fight or menu, no change of scene, nothing that he waits for.
bool IsExploring();
// Whether things that he taps do something. A dying enemy can forbid that, while he looks about.
bool CanUse();

}  // namespace game
