/*
 * Finds where a ray, taken into an object's own space, crosses the plane z = 0 there, and lays
 * both ends of a cut on that plane.
 */
#include "engine/physics/Blade.h"

namespace engine {

bool MeetsSheet(const Transform& sheet, Vec3 from, Vec3 way, Vec2& place, float& times) {
  Vec3 scale = sheet.Scale();
  if (scale.x * scale.y * scale.z == 0) return false;
  Mat4 inward = sheet.World().Inverse();
  Vec3 start = inward.Point(from), ray = inward.Direction(way);
  // Measured against the ray's own length, so that how long `way` is makes no difference.
  if (std::fabs(ray.z) < 1e-6f * Length(ray)) return false;
  times = -start.z / ray.z;
  place = start + ray * times;
  return true;
}

bool Blade::On(const Transform& sheet, Vec2& localFrom, Vec2& localTo) const {
  auto project = [&](Vec3 point, Vec2& place) {
    float times;
    if (!eye) return MeetsSheet(sheet, point, {0, 0, 1}, place, times);
    return MeetsSheet(sheet, *eye, point - *eye, place, times) && times > 0;
  };
  return project(from, localFrom) && project(to, localTo);
}

}  // namespace engine
