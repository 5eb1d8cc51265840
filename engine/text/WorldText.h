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

  WorldText() { style.align = Align::Centre, style.vertical = VerticalAlign::Middle; }
  // Laid out for the words as they are now, so that letters can be bent.
  TextBlock& Block() const;
  void OnCreated() override;
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v) {
    Lettered::Describe(v);
    FIELDS(box, color, shadow);
  }

 private:
  mutable TextBlock block_;
};

}  // namespace engine
