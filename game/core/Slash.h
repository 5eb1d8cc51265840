#pragma once
#include "engine/core/Math.h"
#include "engine/core/Services.h"

namespace game {

// One slash of the blade. Every blow carries the one that gave it; who measures a line that is still being drawn, or
// comes after the blow, as sparks do, asks for the last.
struct Slash {
  engine::Vec3 SlashVector, SlashMidPointPos;  // from its beginning to its end, and half way
  float SlashAngle = 0;                        // 0 is straight up, and it grows clockwise
  float curslashRange = 0;                     // its length, as far as that counts
  float damageModifier = 1;                    // what the length makes of the damage

  static Slash& Last() { return engine::Use<Slash>(); }
};

}  // namespace game
