#pragma once
#include "engine/canvas/Image.h"
#include "engine/core/Callback.h"
#include "engine/core/Event.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"

namespace engine {

// A part of a canvas that takes touches and shows nothing itself. Data and code may both listen.
class TouchArea : public Element, public PointerHandler {
 public:
  Calls onClick, onEnter, onExit, onDown, onUp;
  Event<const PointerEvent&> enterEvent, exitEvent, downEvent, dragEvent, upEvent, clickEvent;

  void OnPointerEnter(const PointerEvent& e) override { Tell(onEnter, enterEvent, e); }
  void OnPointerExit(const PointerEvent& e) override { Tell(onExit, exitEvent, e); }
  void OnPointerDown(const PointerEvent& e) override { Tell(onDown, downEvent, e); }
  void OnPointerDrag(const PointerEvent& e) override { dragEvent(e); }
  void OnPointerUp(const PointerEvent& e) override { Tell(onUp, upEvent, e); }
  void OnPointerClick(const PointerEvent& e) override { Tell(onClick, clickEvent, e); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    FIELDS(onClick, onEnter, onExit, onDown, onUp);
  }

 private:
  void Tell(const Calls& calls, Event<const PointerEvent&>& event, const PointerEvent& e);
};

// Does what it was told when it is clicked: first the calls from data, then the actions that code added, in order.
class Button : public TouchArea {
 public:
  // How the image of its object looks meanwhile; an empty picture is no change.
  Picture hovered, pressed;
  Color hoveredTint, pressedTint{0.82f, 0.82f, 0.85f, 1}, unusableTint{0.7f, 0.7f, 0.75f, 0.6f};

  bool IsUsable() const { return usable_; }
  void SetUsable(bool usable) {
    usable_ = usable;
    Dress();
  }

  // Adding never replaces; the same operation of the same owner is not added twice.
  void Add(Callback action);
  template <class T, class C, class R> void Add(T* owner, R (C::*action)()) { Add(Callback(owner, action)); }
  void Add(Referable* owner, std::function<void()> action) { Add(Callback(owner, std::move(action))); }
  // Takes away what code added; the calls from data stay.
  void RemoveAll() { actions_.clear(); }
  // As if it were clicked.
  void Click();
  bool IsPressed() const { return isPressed_; }

  void OnPointerEnter(const PointerEvent& e) override;
  void OnPointerExit(const PointerEvent& e) override;
  void OnPointerDown(const PointerEvent& e) override;
  void OnPointerUp(const PointerEvent& e) override;
  void OnPointerClick(const PointerEvent& e) override;
  void OnDisabled() override {
    isHovered_ = isPressed_ = false;
    Dress();
  }

  template <class V> static void Describe(V& v) {
    TouchArea::Describe(v);
    FIELDS(hovered, pressed, hoveredTint, pressedTint);
    v.Field("usable", &Button::IsUsable, &Button::SetUsable);
    OPERATIONS(Click);
  }

 private:
  void Dress();
  std::vector<Callback> actions_;
  bool usable_ = true, isHovered_ = false, isPressed_ = false;
};

}  // namespace engine
