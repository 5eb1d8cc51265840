#include "engine/graphics/OwnPng.h"

#include <libdeflate.h>

#include <cstring>
#include <fstream>
#include <string_view>

namespace engine {
namespace {

constexpr std::string_view kStart{"\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16};
// Eight bits for each of four colours, nothing interlaced.
constexpr std::string_view kKind{"\x08\x06\0\0\0", 5};
constexpr size_t kKindAt = 24, kFirstPart = 8;
constexpr int kLargest = 16384;

uint32_t NumberAt(const std::string& file, size_t at) {
  uint32_t number = 0;
  for (size_t i = 0; i < 4; ++i) number = number << 8 | static_cast<unsigned char>(file[at + i]);
  return number;
}

std::string ReadFile(const std::string& path) {
  std::ifstream in(path, std::ios::binary | std::ios::ate);
  std::string file(in ? size_t(in.tellg()) : 0, '\0');
  in.seekg(0).read(file.data(), std::streamsize(file.size()));
  return file;
}

// The packed rows lie in several parts of the file. They are joined at its beginning; gives how long they are.
size_t JoinRows(std::string& file) {
  constexpr size_t kFrame = 12;  // length, name and checksum of a part
  size_t joined = 0;
  for (size_t at = kFirstPart; at + kFrame <= file.size();) {
    size_t length = NumberAt(file, at);
    if (length > file.size() - at - kFrame) return 0;
    if (file.compare(at + 4, 4, "IDAT") == 0) {
      std::memmove(file.data() + joined, file.data() + at + 8, length);
      joined += length;
    }
    at += length + kFrame;
  }
  return joined;
}

// Each row begins with its filter, and holds the difference to the row above. They are put right where they lie.
bool AddUp(unsigned char* rows, size_t width, size_t height) {
  constexpr unsigned char kUp = 2;
  std::string row(width, 0), above(width, 0);
  for (size_t y = 0; y < height; ++y) {
    const unsigned char* from = rows + y * (width + 1);
    if (*from != kUp) return false;
    std::memcpy(row.data(), from + 1, width);
    for (size_t i = 0; i < width; ++i) above[i] = char(above[i] + row[i]);
    std::memcpy(rows + y * width, above.data(), width);
  }
  return true;
}

}  // namespace

Texture::Pixels ReadOwnPng(const std::string& path) {
  std::string file = ReadFile(path);
  if (file.size() < kKindAt + kKind.size() || !file.starts_with(kStart)) return {};
  if (file.compare(kKindAt, kKind.size(), kKind) != 0) return {};
  int width = int(NumberAt(file, 16)), height = int(NumberAt(file, 20));
  if (width < 1 || height < 1 || width > kLargest || height > kLargest) return {};

  size_t row = size_t(width) * 4, size = (row + 1) * size_t(height);
  Texture::Pixels pixels{0, 0, Texture::MakeRoom(size)};
  if (!pixels.rgba) return {};
  size_t packed = JoinRows(file);
  std::unique_ptr<libdeflate_decompressor, void (*)(libdeflate_decompressor*)> unpacker(
      libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
  auto result =
      libdeflate_zlib_decompress(unpacker.get(), file.data(), packed, pixels.rgba.get(), size, nullptr);
  if (result != LIBDEFLATE_SUCCESS || !AddUp(pixels.rgba.get(), row, size_t(height))) return {};
  pixels.width = width, pixels.height = height;
  return pixels;
}

}  // namespace engine
