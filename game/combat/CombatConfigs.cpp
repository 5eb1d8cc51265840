#include "game/combat/ConditionConfig.h"
#include "game/combat/RewardConfig.h"
#include "game/core/CompanionConfig.h"

namespace game {

static const KnownConfig<CompanionConfig> companions("CompanionConfig");
static const KnownConfig<ConditionConfig> conditions("ConditionConfig");
static const KnownConfig<RewardConfig> rewards("RewardConfig");

const CompanionConfig::Row& CompanionConfig::Of(Companion companion) const {
  static const Row nobody;
  for (auto& row : companionInfoList)
    if (row.companionType == companion) return row;
  return nobody;
}

int RewardConfig::GetCoinNum(MinionSpawnerType spawner) const {
  auto row = coins.find(spawner);
  return row == coins.end() ? usual : row->second;
}

}  // namespace game
