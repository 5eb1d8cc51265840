#include "game/combat/SlashTrigger.h"

#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

Quat AlongSlash() { return Quat::FromEuler({0, 0, 90 - Slash::Last().SlashAngle}); }

float SplashSize() {
  return Clamp(0.5f / PlayerData::Instance().slashMaxRange * Slash::Last().curslashRange + 0.1f, 0.1f, 0.5f);
}

}  // namespace game
