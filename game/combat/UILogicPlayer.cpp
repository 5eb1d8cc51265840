#include "game/combat/UILogicPlayer.h"

namespace game {

static const engine::Known<UILogicPlayer> known("UILogicPlayer");

}  // namespace game
