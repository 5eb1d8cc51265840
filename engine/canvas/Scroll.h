#pragma once
#include "engine/canvas/Slider.h"

namespace engine {

// A window onto something longer, `content`, which hangs from its top. It is pulled by finger or mouse, thrown, turned
// by the wheel and moved by the bar; buttons in it still take taps. A label as content is as high as its text.
class ScrollArea : public Element, public PointerHandler {
 public:
  Ref<Layout> content;
  Ref<Scrollbar> bar;
  Event<> moved;

  // 1 is the top, 0 the bottom.
  float Place() const { return Room() > 0 ? 1 - Offset() / Room() : 1; }
  void SetPlace(float place) {
    speed_ = 0;
    SetOffset((1 - place) * Room());
  }
  void ToTop() { SetPlace(1); }
  // Moves just as far as needed to show all of a row.
  void Reveal(const Object& row);

  void OnCreated() override;
  void OnFrame() override;
  bool Frames(CanvasView& view) const override {
    view.ClipToBox();
    return true;
  }
  void OnPointerDown(const PointerEvent& e) override;
  void OnPointerDrag(const PointerEvent& e) override;
  void OnPointerUp(const PointerEvent& e) override;
  void OnPointerWheel(const PointerEvent& e, float steps) override;
  bool WantsPull(Vec2 way) const override { return std::fabs(way.y) > std::fabs(way.x); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    FIELDS(content, bar);
    OPERATIONS(ToTop);
  }

 protected:
  // How far the content has moved up, in pixels of the canvas, and how far it can.
  float Offset() const { return content ? content->position.y : 0; }
  float Room() const { return std::max(0.f, ContentHeight() - WindowHeight()); }
  float WindowHeight() const;
  virtual float ContentHeight() const;
  virtual void SetOffset(float offset);
  // The player pulled past an end and let go.
  virtual void PulledPast(bool top) {}

 private:
  void FollowBar(float value);
  void ShowBar();
  bool held_ = false, showsBar_ = false;
  float speed_ = 0, height_ = 0;
};

}  // namespace engine
