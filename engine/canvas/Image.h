#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/graphics/Material.h"
#include "engine/graphics/Picture.h"

namespace engine {

// A picture on a canvas. With borders it stretches only in its middle; without a picture it is a plain colour.
//   image = "menus/book#page"   gives an object a picture, which may be any size and anywhere
//   drawn = "menus/book#page"   the same, and puts it where the drawing has it; `rect` may still hang it on a corner
//   drawn = "menus/book"        puts all pictures of a drawing below the object, but for those that its children name
class Image : public Element {
 public:
  Picture picture;
  Color color;
  MaterialRef material;
  bool keepsShape = false;  // as large as fits, never distorted

  // How much of it is seen, 0..1, from the left, or from below when it fills upwards.
  float Fill() const { return fill_; }
  void SetFill(float fill) { fill_ = Clamp01(fill); }
  bool fillsUp = false;
  // Makes the rectangle as large as the drawing has it.
  void SetNativeSize();
  Material& OwnMaterial();

  // What a button puts over its own looks for a while.
  Picture dress;
  Color tint;

  void Draw(Painter& painter, const Box& box, float alpha) const override;
  bool Hides(float alpha) const override;
  bool IsThere() const override { return (dress ? dress : picture).IsThere(); }
  void OnCreated() override;

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    FIELDS(picture, color, material, keepsShape);
    v.Field("fill", &Image::Fill, &Image::SetFill);
    FIELDS(fillsUp);
  }

 private:
  void DrawNine(Painter& painter, const Box& box, Color color) const;
  float fill_ = 1;
  bool ownsMaterial_ = false;
};

}  // namespace engine
