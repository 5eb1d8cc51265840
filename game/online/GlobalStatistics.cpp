#include "game/online/GlobalStatistics.h"

namespace game {

static const engine::Known<GlobalStatistics> known("GlobalStatistics");

}  // namespace game
