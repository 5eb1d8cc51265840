#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/graphics/Material.h"
#include "engine/graphics/Picture.h"

namespace engine {

// A picture on a canvas. With borders it stretches only in its middle; without a picture it is a plain colour.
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

  void Draw(Painter& painter, const Box& box, float alpha) const override;
  void OnCreated() override;

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    v.Field("picture", &Image::picture);
    v.Field("color", &Image::color);
    v.Field("material", &Image::material);
    v.Field("keepsShape", &Image::keepsShape);
    v.Field("fill", &Image::Fill, &Image::SetFill);
    v.Field("fillsUp", &Image::fillsUp);
  }

 private:
  void DrawNine(Painter& painter, const Box& box, Color tint) const;
  float fill_ = 1;
  bool ownsMaterial_ = false;
};

}  // namespace engine
