#pragma once
#include <string>
#include <vector>

#include "engine/core/Math.h"
#include "engine/data/Convert.h"
#include "engine/graphics/Painter.h"

namespace engine {

enum class Align { Left, Centre, Right };
enum class VerticalAlign { Top, Middle, Bottom };
inline std::span<const EnumName> Names(Align) {
  static const EnumName names[] = {{"left", 0}, {"centre", 1}, {"right", 2}};
  return names;
}
inline std::span<const EnumName> Names(VerticalAlign) {
  static const EnumName names[] = {{"top", 0}, {"middle", 1}, {"bottom", 2}};
  return names;
}

struct TextStyle {
  std::string font = "Vollkorn";
  float size = 32;
  float smallest = 0;  // with a value, a text that doesn't fit is set smaller, down to this
  float spacing = 1;   // between lines
  Align align = Align::Left;
  VerticalAlign vertical = VerticalAlign::Top;
  bool wraps = true;
  bool operator==(const TextStyle&) const = default;
};

// A text laid out in a box: wrapped, aligned, with <color=#RRGGBB> and </color> obeyed. It is laid out again only when
// something about it changes.
class TextBlock {
 public:
  struct Letter {
    Rect box, uv;  // in pixels within the block, whose upper left corner is 0, 0 and where y goes up
    Color color;
  };

  // True when the layout is new. `scale` is the number of real pixels in one of the box's.
  bool Set(const std::string& text, const TextStyle& style, Vec2 box, float scale);
  const std::vector<Letter>& Letters() const { return letters_; }
  Vec2 Size() const { return size_; }
  // The size that was used in the end.
  float UsedSize() const { return usedSize_; }
  // Draws the first `count` letters, moved by `shift`.
  void Draw(Painter& painter, const Mat4& place, Color color, const class Material* material, size_t count = ~size_t(0),
            Vec2 shift = {}, bool ownColors = true) const;

 private:
  struct Run { size_t from; Color color; };
  bool Layout(float size);
  void AddLine(const std::vector<struct Glyph>& glyphs, size_t from, size_t to, const std::vector<Run>& runs, float& y);

  std::string text_;
  TextStyle style_;
  Vec2 box_, size_;
  float scale_ = 1, usedSize_ = 0, lineSize_ = 0;
  int version_ = -1;
  std::vector<Letter> letters_;
};

}  // namespace engine
