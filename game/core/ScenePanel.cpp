#include "game/core/ScenePanel.h"

namespace game {

static const engine::Known<ScenePanel> known("ScenePanel");

}  // namespace game
