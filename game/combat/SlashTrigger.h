#pragma once
#include "engine/objects/Object.h"

namespace game {

// Sent when the slash touches something of the layer "Destructible", whose owner then answers in his own way.
struct SlashTrigger {
  engine::Vec3 TriggerPos;
  engine::Ref<engine::Object> gameObject;
};

}  // namespace game
