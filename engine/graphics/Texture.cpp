#include "engine/graphics/Texture.h"

#include <GLES3/gl3.h>

#include "engine/core/Services.h"

#define STB_IMAGE_IMPLEMENTATION
#define STBI_ONLY_PNG
#define STBI_NO_FAILURE_STRINGS
#pragma clang diagnostic push
#pragma clang diagnostic ignored "-Weverything"
#include <stb/stb_image.h>
#pragma clang diagnostic pop

namespace engine {

Texture::Pixels Texture::Decode(const std::string& path) {
  Pixels pixels;
  int channels = 0;
  pixels.rgba = {stbi_load(path.c_str(), &pixels.width, &pixels.height, &channels, 4), stbi_image_free};
  if (!pixels.rgba) pixels.width = 0;
  return pixels;
}

static unsigned NewTexture(unsigned shrinking) {
  unsigned id = 0;
  glGenTextures(1, &id);
  glBindTexture(GL_TEXTURE_2D, id);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, int(shrinking));
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  return id;
}

Texture::Texture(int w, int h, const unsigned char* rgba) : width(w), height(h), id(NewTexture(GL_LINEAR)) {
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, w, h, 0, GL_RGBA, GL_UNSIGNED_BYTE, rgba);
}

// There are no copies smaller than half: they would mix neighbours on the page. One copy at a time is as sharp as both, for
// half the work.
Texture::Texture(int w, int h) : width(w), height(h), id(NewTexture(GL_LINEAR_MIPMAP_NEAREST)) {
  glTexStorage2D(GL_TEXTURE_2D, w > 1 || h > 1 ? 2 : 1, GL_RGBA8, w, h);
}

void Texture::WriteHalf(int row, int rows, const unsigned char* rgba) {
  glBindTexture(GL_TEXTURE_2D, id);
  glTexSubImage2D(GL_TEXTURE_2D, 1, 0, row, width / 2, rows, GL_RGBA, GL_UNSIGNED_BYTE, rgba);
}

Texture::~Texture() { glDeleteTextures(1, &id); }

void Texture::Write(int x, int y, int w, int h, const unsigned char* rgba) {
  glBindTexture(GL_TEXTURE_2D, id);
  glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, w, h, GL_RGBA, GL_UNSIGNED_BYTE, rgba);
}

namespace {
struct WhitePixel {
  static constexpr unsigned char kWhite[4] = {255, 255, 255, 255};
  Texture texture{1, 1, kWhite};
};
}  // namespace

const Texture& Texture::White() { return Use<WhitePixel>().texture; }

}  // namespace engine
