#pragma once
#include "engine/objects/Object.h"
#include "game/core/Slash.h"

namespace game {

// Sent when the slash touches something of the layer "Destructible", whose owner then answers in his own way.
struct SlashTrigger {
  engine::Vec3 TriggerPos;
  engine::Ref<engine::Object> gameObject;
  Slash slash;
};

// What splashes out of a cut lies along the slash, and is the larger the longer that was.
engine::Quat AlongSlash(const Slash& slash);
float SplashSize(const Slash& slash);

}  // namespace game
