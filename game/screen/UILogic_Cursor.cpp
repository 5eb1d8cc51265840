#include "game/screen/UILogic_Cursor.h"

#include "engine/input/Cursor.h"

namespace game {

static const engine::Known<UILogic_Cursor> known("UILogic_Cursor");

void UILogic_Cursor::SetDefaultCursor() { engine::Cursor::Show(defaultCursor); }
void UILogic_Cursor::SetInspectCursor() { engine::Cursor::Show(inspectCursor); }
void UILogic_Cursor::SetConversationCursor() { engine::Cursor::Show(conversationCursor); }
void UILogic_Cursor::SetGrabCursor() { engine::Cursor::Show(grabCursor); }

}  // namespace game
