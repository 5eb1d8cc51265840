#include "game/characters/NPCPositionConfig.h"

#include <algorithm>

namespace game {

static const KnownConfig<NPCPositionConfig> known("NPCPositionConfig");

// Who stands in the middle lies over the others with all his sheets, by too little to be seen larger.
static float Nearer(float side) { return 1e-6f * (side == 0 ? 2 : side); }

engine::Vec3 NPCPositionConfig::GetPosition(NPCType type, MoveDirection direction) const {
  auto own = std::find_if(nPCPositionData.begin(), nPCPositionData.end(), [=](auto& row) { return row.npcType == type; });
  const Row& row = own == nPCPositionData.end() ? usual : *own;
  float side = direction == MoveDirection::Right ? 1 : direction == MoveDirection::Left ? -1 : 0;
  return row.middlePos + engine::Vec3{row.unit * side, 0, -Nearer(side)};
}

}  // namespace game
