#pragma once
#include <functional>

#include "engine/canvas/Image.h"
#include "engine/core/Event.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"

namespace engine {

// A part of a canvas that takes touches and shows nothing itself.
class TouchArea : public Element, public PointerHandler {
 public:
  Event<const PointerEvent&> down, drag, up, click;
  void OnPointerDown(const PointerEvent& e) override { down(e); }
  void OnPointerDrag(const PointerEvent& e) override { drag(e); }
  void OnPointerUp(const PointerEvent& e) override { up(e); }
  void OnPointerClick(const PointerEvent& e) override { click(e); }
  template <class V> static void Describe(V& v) { Element::Describe(v); }
};

// Does what it was told when it is clicked: first the calls from data, then the actions that code added, in order.
class Button : public Element, public PointerHandler {
 public:
  Calls onClick;
  Picture normal, hovered, pressed;  // shown by the image of its object; what is empty is not changed
  bool usable = true;

  // Adding never replaces; the same operation of the same owner is not added twice.
  template <class T> void Add(T* owner, void (T::*action)()) { actions_.Subscribe(owner, action); }
  void Add(Referable* owner, std::function<void()> action) { actions_.Subscribe(owner, std::move(action)); }
  template <class T> void Remove(T* owner, void (T::*action)()) { actions_.Unsubscribe(owner, action); }
  void RemoveAll() { actions_.Clear(); }
  // As if it were clicked.
  void Click();
  bool IsHovered() const { return isHovered_; }
  bool IsPressed() const { return isPressed_; }
  Event<const PointerEvent&> downEvent, upEvent, enterEvent, exitEvent;

  void OnPointerEnter(const PointerEvent& e) override { isHovered_ = true, Dress(), enterEvent(e); }
  void OnPointerExit(const PointerEvent& e) override { isHovered_ = false, Dress(), exitEvent(e); }
  void OnPointerDown(const PointerEvent& e) override { isPressed_ = true, Dress(), downEvent(e); }
  void OnPointerUp(const PointerEvent& e) override { isPressed_ = false, Dress(), upEvent(e); }
  void OnPointerClick(const PointerEvent&) override { Click(); }
  void OnDisabled() override { isHovered_ = isPressed_ = false, Dress(); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    v.Field("onClick", &Button::onClick);
    v.Field("normal", &Button::normal);
    v.Field("hovered", &Button::hovered);
    v.Field("pressed", &Button::pressed);
    v.Field("usable", &Button::usable);
    v.Operation("Click", &Button::Click);
  }

 private:
  void Dress();
  Event<> actions_;
  bool isHovered_ = false, isPressed_ = false;
};

}  // namespace engine
