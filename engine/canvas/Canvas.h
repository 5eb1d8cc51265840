#pragma once
#include <optional>
#include <string>
#include <vector>

#include "engine/canvas/Layout.h"
#include "engine/objects/Object.h"

namespace engine {

class Painter;

// Something on a canvas that is drawn or touched.
class Element : public Component {
 public:
  bool blocks = false;  // takes touches away from what lies behind, also without an answer to them
  // Before anything is drawn: texts get their letters onto the page.
  virtual void Prepare(const Box&) const {}
  virtual void Draw(Painter&, const Box&, float alpha) const {}
  virtual bool Takes(const Box& box, Vec2 screen) const { return box.Contains(screen); }
  virtual std::string ReadableText() const { return {}; }

  template <class V> static void Describe(V& v) { v.Field("blocks", &Element::blocks); }
};

// A sheet of interface over the world. Its measure is 1920 x 1080 in every window; higher orders lie in front. Switch
// the component off to hide it: what lives on it goes on.
class Canvas : public Component {
 public:
  int order = 0;
  bool ownOrder = true;  // inside another canvas: false keeps the outer one's order

  template <class V> static void Describe(V& v) {
    v.Field("order", &Canvas::order);
    v.Field("ownOrder", &Canvas::ownOrder);
  }
};

// Fades or silences everything below it.
class CanvasGroup : public Component {
 public:
  float alpha = 1;
  bool touchable = true;
  template <class V> static void Describe(V& v) {
    v.Field("alpha", &CanvasGroup::alpha);
    v.Field("touchable", &CanvasGroup::touchable);
  }
};

// Cuts off what reaches beyond its rectangle: the window of a list.
class CanvasMask : public Component {
 public:
  template <class V> static void Describe(V&) {}
};

// All canvases together: draws them, and finds what a finger touches or a reader sees.
class Canvases : public Referable {
 public:
  // Ties the canvases to the picture and to the pointer; call once when the game starts.
  void Connect();

  // What stands on the screen now, in drawing order.
  struct Shown { Element* element; Box box; float alpha; int order; bool touchable; Rect clip; bool clipped; };
  const std::vector<Shown>& Arrange();
  // The element under a point that takes touches, or the one behind it that answers for it.
  Ref<Component> Touch(Vec2 screen);
  // An element by the text that is read on it or by its object's name, if a player can see it now.
  std::optional<Shown> FindReadable(const std::string& textOrName);
  // Where an element is now; false when it is not on the screen.
  bool BoxOf(const Object& object, Box& box);
  // Real pixels in one of the 1920 x 1080.
  static float Scale();

 private:
  struct Frame { Box box; float alpha = 1; int order = 0; bool touchable = true; Rect clip; bool clipped = false; };
  void Walk(Object& object, Frame frame);
  void PrepareTexts();
  std::vector<Shown> shown_;
};

}  // namespace engine
