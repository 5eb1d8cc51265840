#pragma once
#include "engine/core/Ref.h"

namespace game {

// Gives conversations their vocabulary: commands that stand one step away from the part of the game that does the work.
void RegisterTalkCommands(engine::Referable* owner);

}  // namespace game
