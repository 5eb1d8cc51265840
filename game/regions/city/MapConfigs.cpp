/*
 * Registers the town's and the castle's map configuration by name.
 */
#include "game/regions/city/MapConfigs.h"

namespace game {

static const KnownConfig<CityMapConfig> city("CityMapConfig");
static const KnownConfig<CastleMapConfig> castle("CastleMapConfig");

}  // namespace game
