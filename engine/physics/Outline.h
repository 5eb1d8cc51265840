#pragma once
#include <vector>

#include "engine/core/Math.h"

namespace engine {

// One or more closed paths; a path inside another one is a hole in it.
using Outline = std::vector<std::vector<Vec2>>;

Rect BoundsOf(const Outline& outline);
bool Overlap(const Rect& a, const Rect& b);
bool Contains(const Outline& outline, Vec2 point);
// Whether two outlines have any point in common.
bool Overlap(const Outline& a, const Outline& b);
// The point of the outline nearest to another; one inside is its own nearest.
Vec2 ClosestPoint(const Outline& outline, Vec2 point);
// Where a stretch enters the outline and where it last leaves it; an end that lies inside counts itself.
bool Crosses(const Outline& outline, Vec2 from, Vec2 to, Vec2& enter, Vec2& exit);

}  // namespace engine
