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
    FIELDS(defaultCursor, inspectCursor, conversationCursor, grabCursor);
    OPERATIONS(SetDefaultCursor, SetInspectCursor, SetConversationCursor, SetGrabCursor);
  }

 protected:
  void AwakeInit() override { SetDefaultCursor(); }

 private:
  engine::Picture defaultCursor, inspectCursor, conversationCursor, grabCursor;
};

}  // namespace game
