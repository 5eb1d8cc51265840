#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/graphics/Material.h"
#include "engine/text/Lettered.h"

namespace engine {

// Words on a canvas.
class Label : public Lettered<Element> {
 public:
  Color color{0.16f, 0.10f, 0.17f, 1};
  // Either keeps the letters readable on the bare scene: a soft shadow, or a hard line around them.
  Color shadow{0, 0, 0, 0}, outline{0, 0, 0, 0};
  MaterialRef material;

  // The letters as they stand; laid out when they are first asked for after a change.
  TextBlock& Block() const;

  void OnCreated() override;
  void Prepare(const Box& box) const override;
  void Draw(Painter& painter, const Box& box, float alpha) const override;
  std::string ReadableText() const override { return WithoutColors(Words()); }

  template <class V> static void Describe(V& v) {
    Lettered::Describe(v);
    FIELDS(color, shadow, outline, material);
  }

 private:
  void Lay(const Box& box) const;
  void DrawLetters() const;
  mutable TextBlock block_;
  mutable float lastScale_ = 0;
};

}  // namespace engine
