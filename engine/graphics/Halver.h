#pragma once
#include <memory>

#include "engine/graphics/Program.h"
#include "engine/graphics/Texture.h"

namespace engine {

// Copies pages at half their size, on the graphics card.
class Halver {
 public:
  Halver();
  ~Halver();
  // May be asked in the middle of drawing, which goes on as it was.
  std::unique_ptr<Texture> Copy(const Texture& whole);

 private:
  Program program_;
  unsigned array_ = 0, frame_ = 0;
};

}  // namespace engine
