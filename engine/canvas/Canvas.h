#pragma once
#include <climits>
#include <string>

#include "engine/canvas/Layout.h"
#include "engine/objects/Object.h"

namespace engine {

class Camera;
class Painter;

// What is handed down a canvas from an object to all that hang on it.
struct CanvasView {
  const class Canvas* patient = nullptr;  // it opens, and may still wait for its pictures
  class ComesAndGoes* passing = nullptr;  // the nearest that eases into the picture and out of it
  Box box;
  float alpha = 1;
  int order = 0;
  bool touchable = true;
  bool clipped = false;
  Rect clip;  // in pixels of the window
  // Shows no more than what lies within its own rectangle.
  void ClipToBox();
};

// A component that the canvases care for.
class CanvasPart : public Component {
 public:
  // Changes how everything on and below its object is seen; false hides it all.
  virtual bool Frames(CanvasView&) const { return true; }
};

// Something on a canvas that is drawn, read or touched.
class Element : public CanvasPart {
 public:
  bool blocks = false;  // takes touches away from what lies behind, also without an answer to them
  float reach = 0;      // touches count this far beyond its edges: for fingers on small things

  // Before anything is drawn: texts get their letters onto the page.
  virtual void Prepare(const Box&) const {}
  // False while its pictures are on their way.
  virtual bool IsThere() const { return true; }
  virtual void Draw(Painter&, const Box&, float alpha) const {}
  virtual bool Takes(const Box& box, Vec2 screen) const;
  virtual std::string ReadableText() const { return {}; }
  // True when nothing behind it can be seen.
  virtual bool Hides(float alpha) const { return false; }

  template <class V> static void Describe(V& v) { FIELDS(blocks, reach); }
};

// A sheet of interface over the world. Its measure is 1920 x 1080 in every window; higher orders lie in front. Switch
// the component off to hide it: what lives on it goes on.
class Canvas : public CanvasPart {
 public:
  static constexpr int kOuter = INT_MIN;
  int order = kOuter;  // inside another canvas it may keep that one's order
  // For what is seldom opened: its pictures are read when that happens, and it is seen once they are all there.
  bool patient = false;
  // Who shows it and on which layer; for the record, since all canvases are drawn with the interface.
  Ref<Camera> camera;
  std::string sortingLayer;

  void OnCreated() override;
  void OnDisabled() override;
  void OnDestroyed() override;
  bool Frames(CanvasView& view) const override;
  // Before a patient one shows other pictures than last time: it is seen once those are there, too.
  void AwaitPictures() { pictures_ = Pictures::Unread; }

  template <class V> static void Describe(V& v) { FIELDS(order, patient); }

 private:
  friend class Canvases;
  enum class Pictures { Unread, Coming, There };
  mutable Pictures pictures_ = Pictures::Unread;
};

// Fades or silences everything below it. What has faded away takes no touches.
class CanvasGroup : public CanvasPart {
 public:
  float alpha = 1;
  bool touchable = true;
  bool Frames(CanvasView& view) const override;

  template <class V> static void Describe(V& v) { FIELDS(alpha, touchable); }
};

// Cuts off what reaches beyond its rectangle: the window of a list.
class CanvasMask : public CanvasPart {
 public:
  bool Frames(CanvasView& view) const override;
  template <class V> static void Describe(V&) {}
};

}  // namespace engine
