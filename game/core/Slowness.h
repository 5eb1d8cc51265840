#pragma once

namespace game {

// Why the game runs more slowly than the clock.
enum class Slow { blow, finishing, still, burst, settings, words, count };

// Several may slow it at once, each for a reason of his own, and the slowest counts. So nobody ends what another began:
//   SetSpeed(Slow::blow, 0.2);  ...  SetSpeed(Slow::blow, 1);
// At 0 everything stands still.
void SetSpeed(Slow reason, double speed);
// A new scene begins at full speed.
void ResetSpeed();

}  // namespace game
