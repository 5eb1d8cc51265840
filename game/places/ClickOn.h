#pragma once
#include "game/screen/UILogic_Cursor.h"

namespace game {

// What a click on a thing of the scene would do now, as the mouse shows it. Who has nothing to say at this stage, and a
// way that leads nowhere yet, do nothing.
CursorEnter::CursorType ClickOn(const engine::Object& thing);

}  // namespace game
