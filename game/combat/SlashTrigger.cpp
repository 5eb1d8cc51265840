#include "game/combat/SlashTrigger.h"

#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

Quat AlongSlash() { return Quat::FromEuler({0, 0, 90 - PlayerData::Instance().SlashAngle}); }

float SplashSize() {
  const PlayerData& player = PlayerData::Instance();
  return Clamp(0.5f / player.slashMaxRange * player.curslashRange + 0.1f, 0.1f, 0.5f);
}

}  // namespace game
