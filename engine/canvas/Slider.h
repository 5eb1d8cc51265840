#pragma once
#include "engine/canvas/Button.h"

namespace engine {

// A value from 0 to 1 that the player pulls along its length. It moves the object `handle` and fills the image `bar`.
class Slider : public Element, public PointerHandler {
 public:
  Ref<Layout> handle;
  Ref<Image> bar;
  bool upright = false;  // 0 lies below, 1 on top
  int steps = 0;         // with a number, it stops only at so many places
  bool usable = true;    // code may always set it
  Event<float> changed;  // also when code sets the value

  float Value() const { return value_; }
  void SetValue(float value);

  void OnCreated() override { Show(); }
  void OnPointerDown(const PointerEvent& e) override { Pull(e.screen); }
  void OnPointerDrag(const PointerEvent& e) override { Pull(e.screen); }
  bool WantsPull(Vec2 way) const override { return upright == (std::fabs(way.y) > std::fabs(way.x)); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    FIELDS(handle, bar, upright, steps, usable);
    v.Field("value", &Slider::Value, &Slider::SetValue);
    OPERATIONS(SetValue);
  }

 protected:
  // The value for a place along its length, 0..1.
  virtual float ValueAt(float share) const { return share; }
  virtual void Show();

 private:
  void Pull(Vec2 screen);
  float value_ = 0;
};

// A slider whose handle is as long as the part that is seen; 1 is the top of what it scrolls.
class Scrollbar : public Slider {
 public:
  float share = 0.2f;  // of the whole that is seen
  Scrollbar() { upright = true; }
  void SetShare(float seen) {
    share = Clamp(seen, 0.05f, 1);
    Show();
  }

  template <class V> static void Describe(V& v) {
    Slider::Describe(v);
    FIELDS(share);
  }

 protected:
  float ValueAt(float place) const override;
  void Show() override;
};

}  // namespace engine
