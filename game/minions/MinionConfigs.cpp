#include "game/minions/MinionConfigs.h"

namespace game {

static const KnownConfig<CaterpillarConfig> caterpillar("CaterpillarConfig");
static const KnownConfig<CrazyMouseConfig> mouse("CrazyMouseConfig");
static const KnownConfig<FallenAngelConfig> angel("FallenAngelConfig");
static const KnownConfig<GhostCandyConfig> candy("GhostCandyConfig");
static const KnownConfig<GhostFacelessConfig> faceless("GhostFacelessConfig");
static const KnownConfig<GhostLampConfig> lamp("GhostLampConfig");
static const KnownConfig<MushroomConfig> mushroom("MushroomConfig");
static const KnownConfig<NewEyeMonsterConfig> eye("NewEyeMonsterConfig");
static const KnownConfig<SpiderConfig> spider("SpiderConfig");
static const KnownConfig<WheelMonsterConfig> wheel("WheelMonsterConfig");

}  // namespace game
