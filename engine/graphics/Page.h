#pragma once
#include <map>
#include <memory>

#include "engine/graphics/Texture.h"

namespace engine {

struct Drawing;

// A page of a drawing on its way from the disk to the graphics card.
class Page {
 public:
  // Decodes it and finds out which parts of its pictures have anything on them; safe on any thread.
  Page(const Drawing& drawing, size_t number);
  // Brings about so many pixels to the card, and counts down what it took. True when all are there.
  bool Upload(long& pixels);
  // Hands the finished page to its drawing.
  void Join(Drawing& drawing);

 private:
  Texture::Pixels whole_, half_;
  std::map<size_t, std::vector<Rect>> patches_;
  std::unique_ptr<Texture> texture_;
  int row_ = 0;
};

}  // namespace engine
