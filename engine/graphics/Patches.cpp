#include "engine/graphics/Patches.h"

#include <algorithm>

namespace engine {
namespace {

constexpr int kCell = 48, kSmall = 300;

struct Box { int left, top, right, bottom; };  // in pixels of the page

bool IsEmpty(const Texture::Pixels& page, Box box) {
  for (int y = std::max(box.top - 1, 0); y < std::min(box.bottom + 1, page.height); ++y) {
    const unsigned char* row = page.rgba.get() + size_t(y) * size_t(page.width) * 4 + 3;
    for (int x = std::max(box.left - 1, 0); x < std::min(box.right + 1, page.width); ++x)
      if (row[x * 4]) return false;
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

// What is not empty, in as few boxes as rows of cells allow.
std::vector<Box> FilledBoxes(const Texture::Pixels& page, Box whole) {
  std::vector<Box> boxes;
  for (int y = whole.top; y < whole.bottom; y += kCell) {
    Box stretch{whole.left, y, whole.left, std::min(y + kCell, whole.bottom)};
    for (int x = whole.left; x < whole.right; x += kCell) {
      Box cell{x, y, std::min(x + kCell, whole.right), stretch.bottom};
      if (!IsEmpty(page, cell)) { stretch.right = cell.right; continue; }
      if (stretch.right > stretch.left) Add(boxes, stretch);
      stretch.left = stretch.right = cell.right;
    }
    if (stretch.right > stretch.left) Add(boxes, stretch);
  }
  return boxes;
}

}  // namespace

std::vector<Rect> Patches(const Texture::Pixels& page, const Rect& uv) {
  int left = int(uv.x * float(page.width) + 0.5f), top = int(uv.y * float(page.height) + 0.5f);
  int width = int(uv.width * float(page.width) + 0.5f), height = int(uv.height * float(page.height) + 0.5f);
  if (width < kSmall && height < kSmall) return {};
  long filled = 0;
  std::vector<Rect> patches;
  for (auto& box : FilledBoxes(page, {left, top, left + width, top + height})) {
    filled += long(box.right - box.left) * (box.bottom - box.top);
    patches.push_back({float(box.left - left) / float(width), float(box.top - top) / float(height),
                       float(box.right - box.left) / float(width), float(box.bottom - box.top) / float(height)});
  }
  return filled * 10 > long(width) * height * 9 ? std::vector<Rect>{} : patches;
}

}  // namespace engine
