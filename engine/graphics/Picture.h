#pragma once
#include <memory>
#include <string>

#include "engine/core/Math.h"
#include "engine/data/Convert.h"

namespace engine {

class Texture;  // a page of pictures on the graphics card
struct Drawing;  // all pictures of one drawing

// One picture out of a drawing, by its name in data: "castle/hall#door", or "castle/key" when the drawing has only
// one. It keeps its drawing in memory. An empty picture draws nothing.
class Picture {
 public:
  Picture() = default;
  // Looks up its measures. Scenes have the pictures themselves read in the background, before they show them.
  static Picture Find(const std::string& name);

  explicit operator bool() const { return drawing_ != nullptr; }
  bool operator==(const Picture& o) const { return drawing_ == o.drawing_ && index_ == o.index_; }
  const std::string& Name() const { return name_; }
  int Index() const { return index_; }  // its place in the drawing, back to front

  const Texture& Page() const;  // read at once when nobody has done it before
  bool IsThere() const;         // whether its page has been read; if not, it comes within the next frames
  Rect Uv() const;          // where it lies on its page, 0..1, measured from the page's upper left corner
  Vec2 Size() const;        // in pixels of the drawing
  Vec2 Place() const;       // its centre in the drawing, in pixels from the upper left corner of the frame
  Vec2 Joint() const;       // the point that it hangs and turns on, in pixels from its own centre, y up
  float Depth() const;
  bool IsLight() const;     // adds to what lies behind it
  bool Solid() const;       // writes depth: a wall that is turned in space
  float Unit() const;       // length of one pixel in the world, where the drawing puts it
  Vec3 WorldPlace() const;  // of its centre, as the resting camera sees it
  // What is paper in it: closed paths round its parts, in pixels from its centre, y up. Empty when nobody traced it.
  const std::vector<std::vector<Vec2>>& Outline() const;
  // The parts that aren't empty, in shares from the upper left corner; none when it is best drawn whole.
  const std::vector<Rect>& Patches() const;
  // The parts through which nothing shines.
  const std::vector<Rect>& Middles() const;
  Rect Border() const;      // left, bottom, right and top margins that keep their size when it is stretched

 private:
  friend struct Convert<Picture>;
  std::shared_ptr<Drawing> drawing_;
  int index_ = 0;
  std::string name_;
};

template <> struct Convert<Picture> {
  static void Read(const Data& data, Picture& value, Reading& reading);
  static Data Write(const Picture& value) { return value.Name(); }
};

}  // namespace engine
