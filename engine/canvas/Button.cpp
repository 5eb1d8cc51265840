#include "engine/canvas/Button.h"

#include <algorithm>

namespace engine {

static const Known<TouchArea> area("TouchArea");
static const Known<Button> known("Button");

void TouchArea::Tell(const Calls& calls, Event<const PointerEvent&>& event, const PointerEvent& e) {
  Ref<TouchArea> self = this;
  calls.Run();
  if (self) event(e);
}

void Button::Add(Callback action) {
  if (action && std::find(actions_.begin(), actions_.end(), action) == actions_.end())
    actions_.push_back(std::move(action));
}

void Button::Click() {
  if (!usable_) return;
  Ref<Button> self = this;
  onClick.Run();
  // Actions may change the list, or end the button.
  if (self)
    for (auto actions = actions_; auto& action : actions) action();
}

void Button::OnPointerEnter(const PointerEvent& e) {
  isHovered_ = true;
  Dress();
  TouchArea::OnPointerEnter(e);
}
void Button::OnPointerExit(const PointerEvent& e) {
  isHovered_ = false;
  Dress();
  TouchArea::OnPointerExit(e);
}
void Button::OnPointerDown(const PointerEvent& e) {
  isPressed_ = true;
  Dress();
  TouchArea::OnPointerDown(e);
}
void Button::OnPointerUp(const PointerEvent& e) {
  isPressed_ = false;
  Dress();
  TouchArea::OnPointerUp(e);
}
void Button::OnPointerClick(const PointerEvent& e) {
  if (!usable_) return;
  Ref<Button> self = this;
  Click();
  if (self) clickEvent(e);
}

void Button::Dress() {
  Ref<Image> image = object ? object->Get<Image>() : nullptr;
  if (!image) return;
  bool isPressed = isPressed_ && usable_, isHovered = isHovered_ && usable_;
  image->dress = isPressed && pressed ? pressed : isHovered && hovered ? hovered : Picture();
  if (!usable_) image->tint = unusableTint;
  else if (isPressed && !pressed) image->tint = pressedTint;
  else image->tint = isHovered && !hovered ? hoveredTint : Color();
}

}  // namespace engine
