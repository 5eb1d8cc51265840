#pragma once

namespace game {

// The answer that the pointer is on.
struct ButtonData { int pointIndex = 0; };

// An answer menu has opened with so many answers, or closed by a choice.
struct ResponseMSG { int size = 0; bool isActive = false; };

}  // namespace game
