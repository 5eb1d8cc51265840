/*
 * Moves the pin to the first place whose range of scenes, both ends included, holds the current
 * one; the order of values in `FSMState` decides this.
 */
#include "game/menus/MapPage.h"

#include "game/core/Config.h"
#include "game/core/FSM.h"

namespace game {

static const engine::Known<MapPage> known("MapPage");
static const KnownConfig<WorldMapConfig> config("WorldMapConfig");

void MapPage::Fill() {
  FSMState here = FSM::Instance().curStateEnum;
  for (auto& place : Config<WorldMapConfig>().mapPosition)
    if (place.stateStart <= here && here <= place.stateEnd) {
      marker->position = {place.x, place.y};
      return;
    }
}

}  // namespace game
