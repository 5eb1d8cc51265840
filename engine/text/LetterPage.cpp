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
  if (!texture_) texture_ = std::make_unique<Texture>(size_);
  for (auto& letter : fresh_) {
    int width = letter.width + 2, height = letter.height + 2;
    std::vector<unsigned char> framed(size_t(width * height));
    for (int y = 0; y < letter.height; ++y)
      std::copy_n(&letter.alpha[size_t(y * letter.width)], letter.width, &framed[size_t((y + 1) * width + 1)]);
    texture_->WriteAlpha(letter.x, letter.y, width, height, framed.data());
  }
  fresh_.clear();
}

const Texture& LetterPage::GetTexture() { return texture_ ? *texture_ : Texture::White(); }

}  // namespace engine
