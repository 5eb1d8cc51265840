#include "engine/text/LetterPage.h"

#include <algorithm>

#include "engine/graphics/Graphics.h"

namespace engine {

// Each letter has an empty pixel around it, so that neighbours don't bleed into each other.
bool LetterPage::Add(int width, int height, std::vector<unsigned char> alpha, Rect& uv) {
  if (x_ + width + 2 > size_) x_ = 0, y_ += row_, row_ = 0;
  if (y_ + height + 2 > size_ || width + 2 > size_) return false;
  auto share = [this](int v) { return float(v) / float(size_); };
  uv = {share(x_ + 1), share(y_ + 1), share(width), share(height)};
  fresh_.push_back({x_, y_, width, height, std::move(alpha)});
  x_ += width + 2, row_ = std::max(row_, height + 2);
  return true;
}

void LetterPage::Clear() {
  fresh_.clear();
  x_ = y_ = row_ = 0;
}

bool LetterPage::Grow() {
  constexpr int kLargest = 4096;
  if (size_ == kLargest) return false;
  size_ *= 2, texture_ = nullptr;
  return true;
}

void LetterPage::Upload() {
  if (fresh_.empty() || !Graphics::IsOpen()) return;
  if (!texture_) texture_ = std::make_unique<Texture>(size_, size_, nullptr);
  for (auto& letter : fresh_) {
    int width = letter.width + 2, height = letter.height + 2;
    std::vector<unsigned char> white(size_t(width * height * 4), 255);
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) {
        bool inside = x > 0 && y > 0 && x <= letter.width && y <= letter.height;
        white[size_t((y * width + x) * 4 + 3)] = inside ? letter.alpha[size_t((y - 1) * letter.width + x - 1)] : 0;
      }
    texture_->Write(letter.x, letter.y, width, height, white.data());
  }
  fresh_.clear();
}

const Texture& LetterPage::GetTexture() { return texture_ ? *texture_ : Texture::White(); }

}  // namespace engine
