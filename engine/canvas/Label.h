#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/graphics/Material.h"
#include "engine/text/TextBlock.h"

namespace engine {

// Words on a canvas.
class Label : public Element {
 public:
  std::string text;
  std::string key;        // looked up in the texts of the current language, in place of `text`
  TextStyle style;
  Color color{0.16f, 0.10f, 0.17f, 1};
  // Either keeps the letters readable on the bare scene: a soft shadow, or a hard line around them.
  Color shadow{0, 0, 0, 0}, outline{0, 0, 0, 0};
  MaterialRef material;
  size_t visible = ~size_t(0);  // letters that are seen: the typewriter counts them up

  const std::string& Words() const;
  // How many letters the typewriter has to type.
  size_t CountLetters() const { return Block().Count(); }
  // The letters as they stand; laid out when they are first asked for after a change.
  TextBlock& Block() const;

  void OnCreated() override;
  void Prepare(const Box& box) const override;
  void Draw(Painter& painter, const Box& box, float alpha) const override;
  std::string ReadableText() const override { return WithoutColors(Words()); }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    v.Field("text", &Label::text);
    v.Field("key", &Label::key);
    v.Field("color", &Label::color);
    v.Field("shadow", &Label::shadow);
    v.Field("outline", &Label::outline);
    v.Field("material", &Label::material);
    v.Field("font", &Label::Font, &Label::SetFont);
    v.Field("size", &Label::Size, &Label::SetSize);
    v.Field("smallest", &Label::Smallest, &Label::SetSmallest);
    v.Field("spacing", &Label::Spacing, &Label::SetSpacing);
    v.Field("align", &Label::Aligned, &Label::SetAligned);
    v.Field("vertical", &Label::Vertical, &Label::SetVertical);
    v.Field("wraps", &Label::Wraps, &Label::SetWraps);
  }
  const std::string& Font() const { return style.font; }
  // A font that this machine doesn't have changes nothing.
  void SetFont(const std::string& font);
  float Size() const { return style.size; }
  void SetSize(float size) { style.size = size; }
  float Smallest() const { return style.smallest; }
  void SetSmallest(float size) { style.smallest = size; }
  float Spacing() const { return style.spacing; }
  void SetSpacing(float spacing) { style.spacing = spacing; }
  Align Aligned() const { return style.align; }
  void SetAligned(Align align) { style.align = align; }
  VerticalAlign Vertical() const { return style.vertical; }
  void SetVertical(VerticalAlign vertical) { style.vertical = vertical; }
  bool Wraps() const { return style.wraps; }
  void SetWraps(bool wraps) { style.wraps = wraps; }

 private:
  void Lay(const Box& box) const;
  void DrawLetters() const;
  mutable TextBlock block_;
  mutable float lastScale_ = 0;
};

}  // namespace engine
