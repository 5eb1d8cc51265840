/*
 * Registers ScenePanel under its name, so that scene data can use it.
 */
#include "game/places/ScenePanel.h"

namespace game {

static const engine::Known<ScenePanel> known("ScenePanel");

}  // namespace game
