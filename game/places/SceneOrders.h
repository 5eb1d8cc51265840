#pragma once
#include <string>

#include "engine/core/Ref.h"

namespace game {

// Orders with which the data of places and conversations set the scene, so that most of it needs no class:
//   functions = { RemoveBlade = "Shift('blades', 0, -1, 3)" }
void RegisterSceneOrders(engine::Referable* owner);
// Whether what it names first are parts of the scene.
bool IsForParts(const std::string& order);

}  // namespace game
