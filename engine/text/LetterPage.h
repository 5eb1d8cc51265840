#pragma once
#include <memory>
#include <vector>

#include "engine/core/Math.h"
#include "engine/graphics/Texture.h"

namespace engine {

// The picture that holds all letters, filled row by row. Letters are added on any frame and sent to the graphics card
// before the next drawing.
class LetterPage {
 public:
  // Finds room for a letter and tells where it lies, 0..1; false when the page is full.
  bool Add(int width, int height, std::vector<unsigned char> alpha, Rect& uv);
  void Clear();
  // Makes an empty page twice as large; false when it is as large as it gets.
  bool Grow();
  void Upload();
  const Texture& GetTexture();

 private:
  int size_ = 2048;
  struct Fresh { int x, y, width, height; std::vector<unsigned char> alpha; };
  std::vector<Fresh> fresh_;
  std::unique_ptr<Texture> texture_;
  int x_ = 0, y_ = 0, row_ = 0;
};

}  // namespace engine
