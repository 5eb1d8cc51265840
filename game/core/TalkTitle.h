#pragma once
#include "engine/data/NameIn.h"
#include "engine/dialogue/Dialogue.h"

namespace game {

// The title of a conversation, in data. One that nobody has written is reported where it stands.
using TalkTitle = engine::NameIn<&engine::Dialogue::Exists>;

}  // namespace game
