#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/text/TextBlock.h"

namespace engine {

// Words that stand in the world: on a sign, over a monster's head.
class WorldText : public Drawable {
 public:
  std::string text, key;
  TextStyle style;
  Color color;
  Vec2 box{6, 1.5f};  // in the world's measure, around the object's place

  void Prepare();  // letters onto their page, before anything is drawn
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v) {
    Drawable::Describe(v);
    v.Field("text", &WorldText::text);
    v.Field("key", &WorldText::key);
    v.Field("color", &WorldText::color);
    v.Field("box", &WorldText::box);
    v.Field("size", &WorldText::Size, &WorldText::SetSize);
  }
  float Size() const { return style.size; }
  void SetSize(float size) { style.size = size; }

 private:
  TextBlock block_;
};

}  // namespace engine
