#pragma once
#include "engine/objects/Object.h"

namespace game {

// Sent when the slash touches something of the layer "Destructible", whose owner then answers in his own way.
struct SlashTrigger {
  engine::Vec3 TriggerPos;
  engine::Ref<engine::Object> gameObject;
};

// What splashes out of a cut lies along the player's slash, and is the larger the longer that was.
engine::Quat AlongSlash();
float SplashSize();

}  // namespace game
