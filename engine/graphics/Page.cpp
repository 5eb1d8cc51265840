#include "engine/graphics/Page.h"

#include <algorithm>
#include <climits>

#include "engine/data/Problems.h"
#include "engine/graphics/Drawing.h"
#include "engine/graphics/Patches.h"

namespace engine {
namespace {

// Half the size, for pictures that are drawn small. What is seen through counts less, or edges would turn dark.
Texture::Pixels Halved(const Texture::Pixels& whole) {
  Texture::Pixels half{whole.width / 2, whole.height / 2, {new unsigned char[size_t(whole.width / 2) * size_t(whole.height / 2) * 4], [](void* p) { delete[] static_cast<unsigned char*>(p); }}};
  unsigned char* to = half.rgba.get();
  for (int y = 0; y < half.height; ++y)
    for (int x = 0; x < half.width; ++x, to += 4) {
      const unsigned char* a = whole.rgba.get() + (size_t(y) * 2 * size_t(whole.width) + size_t(x) * 2) * 4;
      const unsigned char* four[] = {a, a + 4, a + size_t(whole.width) * 4, a + size_t(whole.width) * 4 + 4};
      int alpha = four[0][3] + four[1][3] + four[2][3] + four[3][3];
      for (int part = 0; part < 3; ++part) {
        int sum = 0, plain = 0;
        for (auto* p : four) sum += p[part] * p[3], plain += p[part];
        to[part] = static_cast<unsigned char>(alpha ? sum / alpha : plain / 4);
      }
      to[3] = static_cast<unsigned char>(alpha / 4);
    }
  return half;
}

}  // namespace

Page::Page(const Drawing& drawing, size_t number) : whole_(Texture::Decode(drawing.files[number])) {
  if (!whole_.width) return;
  half_ = Halved(whole_);
  for (size_t i = 0; i < drawing.groups.size(); ++i)
    if (size_t(drawing.groups[i].page) == number) patches_[i] = Patches(whole_, drawing.groups[i].uv);
}

bool Page::Upload(long& pixels) {
  if (!whole_.width) return true;
  if (!texture_) texture_ = std::make_unique<Texture>(whole_.width, whole_.height);
  // Pairs of rows, and the one that they make at half the size.
  int rows = int(std::clamp(pixels / whole_.width / 2 * 2, 2L, long(whole_.height - row_)));
  auto from = [](const Texture::Pixels& pixels, int row) { return pixels.rgba.get() + size_t(row) * size_t(pixels.width) * 4; };
  texture_->Write(0, row_, whole_.width, rows, from(whole_, row_));
  texture_->WriteHalf(row_ / 2, rows / 2, from(half_, row_ / 2));
  row_ += rows, pixels -= long(rows) * whole_.width;
  return row_ >= whole_.height;
}

void Page::Join(Drawing& drawing) {
  static const unsigned char kMissing[4] = {255, 0, 255, 255};
  if (!texture_) {
    Problems::Report({drawing.files[drawing.pages.size()], "", "this picture can't be read"});
    texture_ = std::make_unique<Texture>(1, 1, kMissing);
  }
  drawing.pages.push_back(std::move(texture_));
  for (auto& [group, patches] : patches_) drawing.groups[group].patches = std::move(patches);
}

}  // namespace engine
