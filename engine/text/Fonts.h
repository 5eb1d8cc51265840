#pragma once
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "engine/core/Math.h"

namespace engine {

class Texture;

// A letter as its font has it, measured in parts of the font's size, so that one shaping serves every size.
struct ShapedLetter {
  struct Face* face = nullptr;
  unsigned glyph = 0;
  float advance = 0;
  Vec2 shift;
  size_t at = 0;  // where it begins in the text
};

// What a letter is drawn as: itself, a wider copy to set it off, or a soft one to lie behind it.
enum class Ink { Plain, Outline, Soft };

// A letter on the letter page: its box around the pen in pixels, y up, and its place on the page.
struct DrawnLetter { Rect box, uv; };

// The fonts of the game, found in the system's font folders, and the page on which each letter is drawn once. A font
// name may list several, "Vollkorn, Noto Serif CJK TC": a letter comes from the first that has it.
class Fonts {
 public:
  Fonts();
  ~Fonts();
  std::vector<ShapedLetter> Shape(const std::string& font, const std::string& text);
  // The letter at a size in pixels, a quarter of a pixel exact. `width` is that of the outline or of the softness.
  DrawnLetter Draw(const ShapedLetter& letter, float pixels, float x, Ink ink = Ink::Plain, float width = 0);

  const Texture& Page();
  // Sends new letters to the graphics card. False when the page was full and has been emptied: lay out again.
  bool Upload();
  // Changes when the page was emptied.
  int Version() const;
  static bool Exists(const std::string& font);

 private:
  struct Library;
  std::unique_ptr<Library> library_;
};

}  // namespace engine
