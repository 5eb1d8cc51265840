#pragma once
#include <string>

#include "engine/core/Ref.h"

namespace game {

// Orders with which the data of places and conversations set the scene, so that most of it needs no class:
//   functions = { RemoveBlade = "Shift('blades', 0, -1, 3)" }
void RegisterSceneOrders(engine::Referable* owner);
// Whether the first thing that an order is given names parts of the scene, as in Vanish('blades', 1).
bool IsForParts(const std::string& order);

}  // namespace game
