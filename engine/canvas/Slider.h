#pragma once
#include "engine/canvas/Button.h"
#include "engine/core/Services.h"

namespace engine {

// A value from 0 to 1 that the player pulls along its length. It moves the object `handle` and fills the image `bar`.
class Slider : public Element, public PointerHandler {
 public:
  Ref<Layout> handle;
  Ref<Image> bar;
  bool upright = false;  // grows from the top down, as a scroll bar does
  Event<float> changed;  // also when code sets the value

  float Value() const { return value_; }
  void SetValue(float value);

  void OnCreated() override { Show(); }
  void OnPointerDown(const PointerEvent& e) override { Pull(e.screen); }
  void OnPointerDrag(const PointerEvent& e) override { Pull(e.screen); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    v.Field("handle", &Slider::handle);
    v.Field("bar", &Slider::bar);
    v.Field("upright", &Slider::upright);
    v.Field("value", &Slider::Value, &Slider::SetValue);
  }

 private:
  void Pull(Vec2 screen);
  void Show();
  float value_ = 0;
};

}  // namespace engine
