#pragma once
#include <box2d/box2d.h>

#include <memory>
#include <vector>

namespace engine {

class Collider2D;

// What Box2D gets of a collider, in the space of a body. A thing that falls is as good as its hull; scenery keeps its
// hollows. Parts too thin for that library get no shape.
std::vector<std::unique_ptr<b2Shape>> ShapesOf(const Collider2D& collider, const b2Transform& body, bool falls);

}  // namespace engine
