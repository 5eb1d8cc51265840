#pragma once
#include "engine/core/Math.h"

namespace game {

// One slash of the blade. Blows, sparks and shakes are given theirs; `PlayerData` has the one that he draws.
struct Slash {
  engine::Vec3 SlashVector, SlashMidPointPos;  // from its beginning to its end, and half way
  float SlashAngle = 0;                        // 0 is straight up, and it grows clockwise
  float curslashRange = 0;                     // its length, as far as that counts
  float damageModifier = 1;                    // what the length makes of the damage
};

}  // namespace game
