#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/text/TextBlock.h"

namespace engine {

// Words that stand in the world. Sizes are those of a canvas: at depth 0 the resting camera shows size 40 as a label of
// size 40. The object's place is the middle of the box.
class WorldText : public Drawable {
 public:
  std::string text;
  std::string key;  // looked up in the texts of the current language, in place of `text`
  TextStyle style{.align = Align::Centre, .vertical = VerticalAlign::Middle};
  Vec2 box{6, 1.5f};  // in the world's measure
  Color color{0.96f, 0.91f, 0.81f, 1}, shadow{0.05f, 0.04f, 0.1f, 0.8f};
  size_t visible = ~size_t(0);

  const std::string& Words() const;
  // Laid out for the words as they are now, so that letters can be bent.
  TextBlock& Block() const;
  void OnCreated() override;
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v) {
    Drawable::Describe(v);
    v.Field("text", &WorldText::text);
    v.Field("key", &WorldText::key);
    v.Field("box", &WorldText::box);
    v.Field("color", &WorldText::color);
    v.Field("shadow", &WorldText::shadow);
    v.Field("font", &WorldText::Font, &WorldText::SetFont);
    v.Field("size", &WorldText::Size, &WorldText::SetSize);
    v.Field("smallest", &WorldText::Smallest, &WorldText::SetSmallest);
    v.Field("align", &WorldText::Aligned, &WorldText::SetAligned);
  }
  const std::string& Font() const { return style.font; }
  void SetFont(const std::string& font);
  float Size() const { return style.size; }
  void SetSize(float size) { style.size = size; }
  float Smallest() const { return style.smallest; }
  void SetSmallest(float size) { style.smallest = size; }
  Align Aligned() const { return style.align; }
  void SetAligned(Align align) { style.align = align; }

 private:
  mutable TextBlock block_;
};

}  // namespace engine
