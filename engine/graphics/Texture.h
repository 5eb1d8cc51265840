#pragma once
#include <memory>
#include <string>

#include "engine/core/Math.h"
#include "engine/core/Ref.h"

namespace engine {

// A picture on the graphics card.
class Texture : public Referable {
 public:
  using Room = std::unique_ptr<unsigned char[], void (*)(void*)>;
  struct Pixels {
    int width = 0, height = 0;
    Room rgba{nullptr, nullptr};
  };
  // Memory for the pixels of a picture file; null when there is none left.
  static Room MakeRoom(size_t bytes);
  // Reads a picture file; safe on any thread. Width 0 when it can't be read.
  static Pixels Decode(const std::string& path);
  // The same for a file that somebody holds in memory.
  static Pixels DecodeBytes(const std::string& file);

  // Rows from top to bottom, four bytes a pixel.
  Texture(int width, int height, const unsigned char* rgba);
  ~Texture();
  Texture(const Texture&) = delete;
  explicit Texture(Pixels page);
  // An empty one, to draw into.
  Texture(int width, int height);
  // An empty page for letters: all white, and nothing of it is seen until somebody writes how much.
  explicit Texture(int size);
  void WriteAlpha(int x, int y, int width, int height, const unsigned char* alpha);

  // What to draw small pictures of a page with: a copy of half its size, which keeps their edges smooth. Few pages are
  // ever drawn small, so the card makes it when somebody first asks.
  const Texture& Half() const;

  // One white pixel, for shapes without a picture.
  static const Texture& White();

  const int width, height;
  const unsigned id;
  const bool isPage = false;

 private:
  mutable std::unique_ptr<Texture> half_;
};

}  // namespace engine
