#pragma once
#include "engine/graphics/Picture.h"
#include "game/core/UILogicBase.h"

namespace game {

// The mouse cursor's picture: it says what a click would do.
class UILogic_Cursor : public UILogicBase {
 public:
  void SetDefaultCursor();
  void SetInspectCursor();
  void SetConversationCursor();
  void SetGrabCursor();

  template <class V> static void Describe(V& v) {
    v.Field("defaultCursor", &UILogic_Cursor::defaultCursor);
    v.Field("inspectCursor", &UILogic_Cursor::inspectCursor);
    v.Field("conversationCursor", &UILogic_Cursor::conversationCursor);
    v.Field("grabCursor", &UILogic_Cursor::grabCursor);
    v.Operation("SetDefaultCursor", &UILogic_Cursor::SetDefaultCursor);
    v.Operation("SetInspectCursor", &UILogic_Cursor::SetInspectCursor);
    v.Operation("SetConversationCursor", &UILogic_Cursor::SetConversationCursor);
    v.Operation("SetGrabCursor", &UILogic_Cursor::SetGrabCursor);
  }

 protected:
  void AwakeInit() override { SetDefaultCursor(); }

 private:
  engine::Picture defaultCursor, inspectCursor, conversationCursor, grabCursor;
};

}  // namespace game
