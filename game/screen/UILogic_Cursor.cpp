/*
 * Puts one of four pictures on the mouse cursor, beginning with the default, and lets the cursor
 * be seen only when input changes to the mouse.
 */
#include "game/screen/UILogic_Cursor.h"

#include "engine/input/Cursor.h"

namespace game {

static const engine::Known<CursorEnter> onThings("CursorEnter");
static const engine::Known<UILogic_Cursor> known("UILogic_Cursor");

void UILogic_Cursor::AwakeInit() {
  SetDefaultCursor();
  engine::Input::DeviceChanged().Subscribe(this, &UILogic_Cursor::OnDevice);
}

void UILogic_Cursor::OnDevice(engine::Device device) { engine::Cursor::SetVisible(device == engine::Device::Mouse); }

void UILogic_Cursor::Show(CursorEnter::CursorType type) {
  shown_ = type;
  // In the order of `CursorType`, whose value is the index here.
  const engine::Picture* all[] = {&defaultCursor, &inspectCursor, &conversationCursor, &grabCursor};
  engine::Cursor::Show(*all[size_t(type)]);
}

}  // namespace game
