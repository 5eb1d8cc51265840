/*
 * Derives the turn and size of a splash from the slash's angle and range.
 */
#include "game/combat/SlashTrigger.h"

#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

Quat AlongSlash(const Slash& slash) { return Quat::FromEuler({0, 0, 90 - slash.SlashAngle}); }

float SplashSize(const Slash& slash) {
  // Half the maximum range gives 0.35; from four fifths on it stays 0.5.
  return Clamp(0.5f / PlayerData::Instance().slashMaxRange * slash.curslashRange + 0.1f, 0.1f, 0.5f);
}

}  // namespace game
