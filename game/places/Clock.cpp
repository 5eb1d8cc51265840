/*
 * Registers the component Clock with the engine under its name.
 */
#include "game/places/Clock.h"

namespace game {

static const engine::Known<Clock> known("Clock");

}  // namespace game
