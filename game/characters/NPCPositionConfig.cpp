#include "game/characters/NPCPositionConfig.h"

namespace game {

static const KnownConfig<NPCPositionConfig> known("NPCPositionConfig");

engine::Vec3 NPCPositionConfig::GetPosition(NPCType type, MoveDirection direction) const {
  for (auto& row : nPCPositionData) {
    if (row.npcType != type) continue;
    float side = direction == MoveDirection::Right ? 1 : direction == MoveDirection::Left ? -1 : 0;
    return row.middlePos + engine::Vec3{row.unit * side, 0, 0};
  }
  return {};
}

}  // namespace game
