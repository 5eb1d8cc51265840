#pragma once
#include "engine/data/Describe.h"
#include "engine/text/Fonts.h"
#include "engine/text/TextBlock.h"
#include "engine/text/Texts.h"

namespace engine {

// What everything with words on it has in common, on canvases (`Base` is an `Element`) and in the world (a `Drawable`).
template <class Base> class Lettered : public Base {
 public:
  std::string text;
  std::string key;  // looked up in the texts of the current language, in place of `text`
  TextStyle style;
  size_t visible = ~size_t(0);  // letters that are seen: the typewriter counts them up

  // What is read, in the current language.
  const std::string& Words() const { return key.empty() ? text : Localize(key); }
  const std::string& Font() const { return style.font; }
  // A font that this machine doesn't have changes nothing.
  void SetFont(const std::string& font) {
    if (Fonts::Exists(font)) style.font = font;
  }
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

  template <class V> static void Describe(V& v) {
    Base::Describe(v);
    FIELDS(text, key);
    v.Field("font", &Lettered::Font, &Lettered::SetFont);
    v.Field("size", &Lettered::Size, &Lettered::SetSize);
    v.Field("smallest", &Lettered::Smallest, &Lettered::SetSmallest);
    v.Field("spacing", &Lettered::Spacing, &Lettered::SetSpacing);
    v.Field("align", &Lettered::Aligned, &Lettered::SetAligned);
    v.Field("vertical", &Lettered::Vertical, &Lettered::SetVertical);
    v.Field("wraps", &Lettered::Wraps, &Lettered::SetWraps);
  }
};

}  // namespace engine
