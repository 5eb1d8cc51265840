#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/text/Lettered.h"

namespace engine {

// Words that stand in the world. Sizes are those of a canvas: at depth 0 the resting camera shows size 40 as a label of
// size 40. The object's place is the middle of the box.
class WorldText : public Lettered<Drawable> {
 public:
  Vec2 box{6, 1.5f};  // in the world's measure
  Color color{0.96f, 0.91f, 0.81f, 1}, shadow{0.05f, 0.04f, 0.1f, 0.8f};
  Color outline{0, 0, 0, 0};  // in place of the shadow: a hard line around each letter

  WorldText() { style.align = Align::Centre, style.vertical = VerticalAlign::Middle; }
  // Laid out for the words as they are now, so that letters can be bent.
  TextBlock& Block() const;
  void OnCreated() override;
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v) {
    Lettered::Describe(v);
    FIELDS(box, color, shadow, outline);
  }

 private:
  TextEdge Edge() const {
    return outline.a > 0 ? TextEdge{outline, Ink::Outline, 0.07f} : TextEdge{shadow, Ink::Soft, 0.12f};
  }
  mutable TextBlock block_;
};

}  // namespace engine
