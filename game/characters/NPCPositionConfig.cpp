#include "game/characters/NPCPositionConfig.h"

namespace game {

static const KnownConfig<NPCPositionConfig> known("NPCPositionConfig");

// Who stands in the middle lies over the others with all his sheets, by too little to be seen larger.
static float Nearer(float side) { return 1e-6f * (side == 0 ? 2 : side); }

engine::Vec3 NPCPositionConfig::GetPosition(NPCType type, MoveDirection direction) const {
  for (auto& row : nPCPositionData) {
    if (row.npcType != type) continue;
    float side = direction == MoveDirection::Right ? 1 : direction == MoveDirection::Left ? -1 : 0;
    return row.middlePos + engine::Vec3{row.unit * side, 0, -Nearer(side)};
  }
  return {};
}

}  // namespace game
