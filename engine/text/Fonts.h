#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Math.h"

namespace engine {

class Texture;

// One letter, ready to be drawn: its box around the pen in pixels, y up, and where it lies on the letter page.
struct Glyph {
  Rect box;
  Rect uv;
  float advance = 0;
  unsigned letter = 0;  // where it begins in the text
};

// The fonts of the game and the page on which all their letters are drawn once. A font name may list several,
// "Vollkorn, Noto Serif CJK TC": a letter comes from the first that has it.
class Fonts {
 public:
  Fonts();
  ~Fonts();
  // The letters of one line, in the order in which they stand.
  std::vector<Glyph> Shape(const std::string& font, float pixels, const std::string& text);
  // Height from one line to the next, and of the capital letters.
  float LineHeight(const std::string& font, float pixels);
  float CapitalHeight(const std::string& font, float pixels);
  const Texture& Page();
  // Sends new letters to the graphics card; called before the interface is drawn.
  void Upload();
  // Changes when the letters have moved on their page, so that every text must be laid out again.
  int Version() const;
  static bool Exists(const std::string& font);

 private:
  struct Library;
  std::unique_ptr<Library> library_;
};

}  // namespace engine
