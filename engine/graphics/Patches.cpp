#include "engine/graphics/Patches.h"

#include <algorithm>

namespace engine {
namespace {

constexpr int kCell = 48, kSmall = 300;
constexpr int kReach = 4;  // how far round a place of the page a pixel may still show there, when it is drawn small

struct Box { int left, top, right, bottom; };  // in pixels of the page

bool IsEmpty(const Texture::Pixels& page, Box box) {
  for (int y = std::max(box.top - 1, 0); y < std::min(box.bottom + 1, page.height); ++y) {
    const unsigned char* row = page.rgba.get() + size_t(y) * size_t(page.width) * 4 + 3;
    for (int x = std::max(box.left - 1, 0); x < std::min(box.right + 1, page.width); ++x)
      if (row[x * 4]) return false;
  }
  return true;
}

bool IsOpaque(const Texture::Pixels& page, Box box) {
  if (box.left < kReach || box.top < kReach || box.right + kReach > page.width || box.bottom + kReach > page.height)
    return false;
  for (int y = box.top - kReach; y < box.bottom + kReach; ++y) {
    const unsigned char* row = page.rgba.get() + size_t(y) * size_t(page.width) * 4 + 3;
    for (int x = box.left - kReach; x < box.right + kReach; ++x)
      if (row[x * 4] != 255) return false;
  }
  return true;
}

// Adds a row's stretch, or lengthens the box above when that is as wide.
void Add(std::vector<Box>& boxes, Box stretch) {
  for (auto& box : boxes)
    if (box.left == stretch.left && box.right == stretch.right && box.bottom == stretch.top)
      return void(box.bottom = stretch.bottom);
  boxes.push_back(stretch);
}

// The cells that count, in as few boxes as their rows allow.
template <class F> std::vector<Box> BoxesOf(Box whole, F&& counts) {
  std::vector<Box> boxes;
  for (int y = whole.top; y < whole.bottom; y += kCell) {
    Box stretch{whole.left, y, whole.left, std::min(y + kCell, whole.bottom)};
    for (int x = whole.left; x < whole.right; x += kCell) {
      Box cell{x, y, std::min(x + kCell, whole.right), stretch.bottom};
      if (counts(cell)) { stretch.right = cell.right; continue; }
      if (stretch.right > stretch.left) Add(boxes, stretch);
      stretch.left = stretch.right = cell.right;
    }
    if (stretch.right > stretch.left) Add(boxes, stretch);
  }
  return boxes;
}

Box BoxOf(const Texture::Pixels& page, const Rect& uv) {
  auto pixels = [](float share, int all) { return int(share * float(all) + 0.5f); };
  int left = pixels(uv.x, page.width), top = pixels(uv.y, page.height);
  return {left, top, left + pixels(uv.width, page.width), top + pixels(uv.height, page.height)};
}

// In shares of a part of the page.
std::vector<Rect> SharesOf(Box whole, const std::vector<Box>& boxes) {
  float width = float(whole.right - whole.left), height = float(whole.bottom - whole.top);
  std::vector<Rect> shares;
  for (auto& box : boxes)
    shares.push_back({float(box.left - whole.left) / width, float(box.top - whole.top) / height,
                      float(box.right - box.left) / width, float(box.bottom - box.top) / height});
  return shares;
}

}  // namespace

std::vector<Rect> Patches(const Texture::Pixels& page, const Rect& uv) {
  Box whole = BoxOf(page, uv);
  int width = whole.right - whole.left, height = whole.bottom - whole.top;
  if (width < kSmall && height < kSmall) return {};
  std::vector<Box> boxes = BoxesOf(whole, [&](Box cell) { return !IsEmpty(page, cell); });
  long filled = 0;
  for (auto& box : boxes) filled += long(box.right - box.left) * (box.bottom - box.top);
  return filled * 10 > long(width) * height * 9 ? std::vector<Rect>{} : SharesOf(whole, boxes);
}

std::vector<Rect> Middles(const Texture::Pixels& page, const Rect& uv) {
  Box whole = BoxOf(page, uv);
  std::vector<Box> boxes = BoxesOf(whole, [&](Box cell) { return IsOpaque(page, cell); });
  // Narrow ones hide next to nothing.
  std::erase_if(boxes, [](Box b) { return std::min(b.right - b.left, b.bottom - b.top) < 2 * kCell; });
  return SharesOf(whole, boxes);
}

}  // namespace engine
