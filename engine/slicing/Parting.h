#pragma once
#include "engine/graphics/Cutout.h"
#include "engine/objects/Object.h"
#include "engine/physics/Blade.h"
#include "engine/physics/Outline.h"

namespace engine {

// What a blade makes of a thing that shows a sprite and has a collider. All shapes are in the thing's own space.
struct Parting {
  struct Part { Outline outline; float area = 0; };
  std::vector<Part> parts;  // the largest first; empty when the blade doesn't go right through
  float area = 0;           // of the whole
  Cutout::Cut cut;
};

// Finds out how a thing would fall apart; nothing changes yet. For `covered` see PolygonCut::Slice.
Parting FindParts(const Object& whole, const Blade& blade, float covered = 1);
// Makes an object one part of the whole: it takes over place, looks, tag, layer and motion, and its share of the mass.
// It needs a SpriteRenderer, a Collider2D and a Body2D.
void BecomePart(Object& piece, const Object& whole, const Parting& parting, const Parting::Part& part);
// Lets a part fall: it slides off the blade and begins to turn.
void DropPart(Object& piece, const Parting& parting, const Parting::Part& part);
// Cuts all but one part off the thing itself.
void KeepPart(Object& whole, const Parting& parting, const Parting::Part& part);

}  // namespace engine
