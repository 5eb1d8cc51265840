#pragma once
#include <optional>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/canvas/Canvas.h"

namespace engine {

class Drawable;

// All canvases together: draws them, and finds what a finger touches or a reader sees.
class Canvases : public Referable {
 public:
  // Ties the canvases to the picture and to the pointer; call once when the game starts.
  void Connect();

  // What stands on the screen now, in drawing order: an element, or a thing of the world that hangs on a canvas.
  struct Shown : CanvasView { Object* object; Element* element; Drawable* drawable; };
  const std::vector<const Shown*>& Arrange();
  // What the next picture shows: `Arrange` without canvases that still wait for their pictures. Call it once for each
  // picture, also where a script doesn't draw it: `ComesAndGoes` learns from these calls what has opened or closed.
  const std::vector<const Shown*>& ArrangePicture();
  // The element under a point that takes touches, or the one behind it that answers for it.
  Ref<Component> Touch(Vec2 screen);
  // An element by the text that is read on it or by its object's name, if a player can see it now.
  std::optional<Shown> FindReadable(const std::string& textOrName);
  // Whether something that can't be looked through lies over a point of the world.
  bool Covers(Vec2 screen);
  // Where an object of a canvas is, shown or not; false when it is on no canvas.
  bool BoxOf(const Object& object, Box& box);
  // Whether a patient canvas is open and still waits for its pictures. Until it is seen nobody touches it, nor what
  // lies behind it.
  static bool IsAwaited(const Canvas* canvas);
  // Real pixels in one of the 1920 x 1080.
  static float Scale();
  // Where canvases lie in the window, in pixels from its lower left corner: all of it, or its middle when the window is
  // more than twice as wide as high. Then canvases and places have black at their sides.
  static constexpr float kWidest = 2;  // heights
  static Rect Area();
  // A place of the window as one of a canvas, from the lower left corner of either.
  static Vec2 OnCanvas(Vec2 screen);

 private:
  friend class Canvas;
  friend class ComesAndGoes;
  struct Kind { bool isLayout = false, isPart = false, isElement = false, isDrawable = false; };
  Kind KindOf(Component& component);
  void Walk(Object& object, CanvasView view);
  void AwaitPictures();
  void Draw(Painter& painter);
  void FindLeaving();
  void DrawLeaving(class CanvasPainter& painter, int below);
  bool IsSeen(const Shown& item, Vec2 at);
  std::unordered_map<const Type*, Kind> kinds_;
  std::vector<Canvas*> canvases_;
  std::vector<Shown> shown_;
  std::vector<const Shown*> sorted_;
  std::vector<ComesAndGoes*> passing_, leaving_;  // all there are, and those closed ones that are still drawn
  long picture_ = 0;
};

}  // namespace engine
