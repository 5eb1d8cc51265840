#pragma once
#include "engine/objects/Object.h"

namespace game {

// What a click on a thing of the scene would do now. Who has nothing to say at this stage, and a way that leads nowhere
// yet, do nothing.
enum class Click { nothing, look, talk, use };
Click ClickOn(const engine::Object& thing);

}  // namespace game
