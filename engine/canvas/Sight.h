#pragma once
#include <optional>
#include <string>

#include "engine/core/Math.h"

namespace engine {

// Where on the screen a player sees a thing and could touch it, in pixels of the window. It goes by the text that is
// read on it, or by its object's name; on canvases first, then in the world. Nothing when it is hidden, outside the
// window or covered.
std::optional<Vec2> FindSeen(const std::string& textOrName);
// The same for one object.
std::optional<Vec2> FindSeen(const class Object& object);

}  // namespace engine
