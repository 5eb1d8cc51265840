#pragma once
#include <optional>

#include "engine/objects/Transform.h"

namespace engine {

// Where a ray through space meets the sheet that an object's things lie on, in the object's own space. `times` is how
// many lengths of `way` off that is. False when it runs along the sheet, or the object is flattened to nothing.
bool MeetsSheet(const Transform& sheet, Vec3 from, Vec3 way, Vec2& place, float& times);

// A straight cut from one point of the world to another. With an eye it goes through all that it covers on the screen,
// however deep that lies; without one it goes by x and y alone.
struct Blade {
  Vec3 from, to;
  std::optional<Vec3> eye{};
  // Its way over the sheet of an object, in the object's own space.
  bool On(const Transform& sheet, Vec2& localFrom, Vec2& localTo) const;
};

}  // namespace engine
