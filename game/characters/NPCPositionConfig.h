#pragma once
#include <vector>

#include "engine/core/Math.h"
#include "game/core/Config.h"
#include "game/core/NPCType.h"

namespace game {

#define MOVE_DIRECTIONS(_) _(None, 0) _(Left, 1) _(Middle, 2) _(Right, 3)
NAMED_ENUM(MoveDirection, MOVE_DIRECTIONS)

// Where each character stands in a talk: one place in the middle, and a step to either side.
struct NPCPositionConfig {
  struct Row {
    NPCType npcType = NPCType::none;
    engine::Vec3 middlePos;
    float unit = 0;
    template <class V> static void Describe(V& v) { FIELDS(npcType, middlePos, unit); }
  };
  Row usual;  // for whoever has no row of his own
  std::vector<Row> nPCPositionData;

  engine::Vec3 GetPosition(NPCType type, MoveDirection direction) const;

  template <class V> static void Describe(V& v) { FIELDS(usual, nPCPositionData); }
};

}  // namespace game
