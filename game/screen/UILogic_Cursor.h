#pragma once
#include "engine/graphics/Picture.h"
#include "engine/input/Input.h"
#include "game/core/Enum.h"
#include "game/core/UILogicBase.h"

namespace game {

// What the mouse cursor looks like over a thing that answers a click, if the usual eye or hand doesn't say it.
class CursorEnter : public engine::Component {
 public:
#define CURSOR_TYPES(_) _(Default, 0) _(InspectCursor, 1) _(ConversationCursor, 2) _(GrabCursor, 3)
  enum class CursorType : int { CURSOR_TYPES(NAMED_ENUM_MEMBER) };
  CursorType cursorType = CursorType::Default;
  template <class V> static void Describe(V& v) { FIELDS(cursorType); }
};
inline std::span<const engine::EnumName> Names(CursorEnter::CursorType) {
  static constexpr engine::EnumName all[] = {CURSOR_TYPES(NAMED_ENUM_NAME)};
  return all;
}

// The mouse cursor's picture: it says what a click would do.
class UILogic_Cursor : public UILogicBase {
 public:
  void Show(CursorEnter::CursorType type);
  CursorEnter::CursorType Shown() const { return shown_; }
  void SetDefaultCursor() { Show(CursorEnter::CursorType::Default); }
  void SetInspectCursor() { Show(CursorEnter::CursorType::InspectCursor); }
  void SetConversationCursor() { Show(CursorEnter::CursorType::ConversationCursor); }
  void SetGrabCursor() { Show(CursorEnter::CursorType::GrabCursor); }

  template <class V> static void Describe(V& v) {
    FIELDS(defaultCursor, inspectCursor, conversationCursor, grabCursor);
    OPERATIONS(SetDefaultCursor, SetInspectCursor, SetConversationCursor, SetGrabCursor);
  }

 protected:
  void AwakeInit() override;

 private:
  void OnDevice(engine::Device device);
  CursorEnter::CursorType shown_ = CursorEnter::CursorType::Default;
  engine::Picture defaultCursor, inspectCursor, conversationCursor, grabCursor;
};

}  // namespace game
