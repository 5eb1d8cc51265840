#include "Raster.h"

#include <zlib.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <memory>
#include <stdexcept>

#include "../Shelf.h"
#include "Layers.h"

static unsigned char* Compress(unsigned char* data, int count, int* size, int quality) {
  uLongf room = compressBound(uLong(count));
  auto* packed = static_cast<unsigned char*>(std::malloc(room));
  compress2(packed, &room, data, uLong(count), quality);
  *size = int(room);
  return packed;
}

#define STBIW_ZLIB_COMPRESS Compress
#define STB_IMAGE_WRITE_IMPLEMENTATION
#include <stb/stb_image_write.h>

namespace {

// ---- grain: one tile of paper fibre that repeats without a seam, lit from the upper left

constexpr int kTile = 768;        // pixels
constexpr double kDrawn = 512;    // of the drawing that a tile covers

const std::array<std::array<float, 2>, 256>& Directions() {
  static const auto all = [] {
    std::array<std::array<float, 2>, 256> d;
    for (size_t i = 0; i < d.size(); ++i)
      d[i] = {std::cos(float(i) * 6.2831853f / 256), std::sin(float(i) * 6.2831853f / 256)};
    return d;
  }();
  return all;
}

float Lattice(int x, int y, int period, int seed, float u, float v) {
  unsigned h = unsigned((x % period + period) % period) * 374761393u +
               unsigned((y % period + period) % period) * 668265263u + unsigned(seed) * 2246822519u;
  h = (h ^ (h >> 13)) * 1274126177u;
  static const auto& directions = Directions();
  auto& way = directions[(h ^ (h >> 16)) & 0xff];
  return way[0] * u + way[1] * v;
}

// Smooth noise with `across` bumps from edge to edge of the tile, finer and fainter in each further octave.
float Noise(float x, float y, int across, int octaves, int seed) {
  float sum = 0, strength = 1;
  for (int o = 0; o < octaves; ++o, across *= 2, strength /= 2) {
    float u = x * float(across), v = y * float(across);
    int i = int(u), j = int(v);
    u -= float(i), v -= float(j);
    float a = u * u * (3 - 2 * u), b = v * v * (3 - 2 * v);
    auto at = [&](int p, int q) { return Lattice(i + p, j + q, across, seed + o, u - float(p), v - float(q)); };
    sum += strength * ((at(0, 0) * (1 - a) + at(1, 0) * a) * (1 - b) + (at(0, 1) * (1 - a) + at(1, 1) * a) * b);
  }
  return sum;
}

const std::vector<float>& Fibre() {
  static const std::vector<float> tile = [] {
    std::vector<float> height(kTile * kTile), lit(kTile * kTile);
    for (int y = 0; y < kTile; ++y)
      for (int x = 0; x < kTile; ++x)
        height[size_t(y * kTile + x)] = Noise(float(x) / kTile, float(y) / kTile, 104, 3, 11);
    for (int y = 0; y < kTile; ++y)
      for (int x = 0; x < kTile; ++x) {
        auto at = [&](int a, int b) { return height[size_t((b + kTile) % kTile * kTile + (a + kTile) % kTile)]; };
        float slope = at(x + 1, y) - at(x - 1, y) + at(x, y + 1) - at(x, y - 1);
        float spots = 0.95f + 0.11f * Noise(float(x) / kTile, float(y) / kTile, 6, 4, 5);
        lit[size_t(y * kTile + x)] = std::clamp((0.88f + slope * 0.24f) * spots, 0.f, 1.15f);
      }
    return lit;
  }();
  return tile;
}

void AddGrain(Raster& r, double scale, double share) {
  if (share <= 0) return;
  auto& fibre = Fibre();
  auto along = [&](double from, int i) { return int(std::floor((from + i / scale) * kTile / kDrawn)) % kTile; };
  for (int y = 0; y < r.height; ++y) {
    const float* row = &fibre[size_t((along(r.y, y) + kTile) % kTile) * kTile];
    for (int x = 0; x < r.width; ++x) {
      float k = 1 + (row[(along(r.x, x) + kTile) % kTile] - 1) * float(share);
      unsigned char* pixel = &r.rgba[size_t(y * r.width + x) * 4];
      for (int c = 0; c < 3; ++c) pixel[c] = static_cast<unsigned char>(std::min(float(pixel[c]) * k + 0.5f, 255.f));
    }
  }
}

// ---- from layers to a picture

// The part of a surface that isn't empty: left, top, right, bottom.
std::array<int, 4> Filled(const Surface& s) {
  std::array<int, 4> box{s.Width(), s.Height(), -1, -1};
  for (int y = 0; y < s.Height(); ++y) {
    const uint8_t* row = s.Row(y);
    int first = 0, last = s.Width() - 1;
    while (first <= last && row[first * 4 + 3] < 2) ++first;
    while (last > first && row[last * 4 + 3] < 2) --last;
    if (first <= last) box = {std::min(box[0], first), std::min(box[1], y), std::max(box[2], last), y};
  }
  return box;
}

// Cairo's colours have their alpha multiplied in and begin with blue.
Raster Straight(const Surface& s) {
  auto [left, top, right, bottom] = Filled(s);
  if (right < 0) throw std::runtime_error("nothing can be seen of it");
  Raster r;
  r.width = right - left + 1, r.height = bottom - top + 1, r.x = left, r.y = top;
  r.rgba.resize(size_t(r.width) * size_t(r.height) * 4);
  unsigned char* to = r.rgba.data();
  for (int y = top; y <= bottom; ++y) {
    const uint8_t* from = s.Row(y) + left * 4;
    for (int x = left; x <= right; ++x, from += 4, to += 4) {
      unsigned a = from[3];
      to[3] = from[3];
      for (int c = 0; c < 3 && a; ++c)
        to[c] = static_cast<unsigned char>(std::min(255u, (from[2 - c] * 255u + a / 2) / a));
    }
  }
  return r;
}

// Colours run a little beyond the edge into what can't be seen, or dark fringes would show where pixels are mixed.
void Bleed(Raster& r) {
  const int width = r.width;
  for (int round = 0; round < 2; ++round) {
    const std::vector<unsigned char> before = r.rgba;
    auto filled = [&](const unsigned char* p) { return p[3] || p[0] || p[1] || p[2]; };
    for (int y = 0; y < r.height; ++y)
      for (int x = 0; x < width; ++x) {
        const size_t here = size_t(y * width + x) * 4;
        if (filled(&before[here])) continue;
        int sum[3] = {}, count = 0;
        for (int b = std::max(0, y - 1); b <= std::min(r.height - 1, y + 1); ++b)
          for (int a = std::max(0, x - 1); a <= std::min(width - 1, x + 1); ++a)
            if (auto* p = &before[size_t(b * width + a) * 4]; filled(p))
              sum[0] += p[0], sum[1] += p[1], sum[2] += p[2], ++count;
        for (int c = 0; c < 3 && count; ++c) r.rgba[here + size_t(c)] = static_cast<unsigned char>(sum[c] / count);
      }
  }
}

}  // namespace

Raster DrawGroup(const Script& script, const Group& group) {
  Pile pile = DrawLayers(script, group);
  Raster r = Straight(pile.surface);
  r.x = pile.box.left + r.x / group.scale, r.y = pile.box.top + r.y / group.scale;
  r.drawnWidth = r.width / group.scale, r.drawnHeight = r.height / group.scale;
  if (!group.light) AddGrain(r, group.scale, group.grain);
  Bleed(r);
  return r;
}

void WritePng(const std::string& path, int width, int height, const unsigned char* rgba) {
  // The filter that is quickest to undo: the game reads a picture far more often than it is drawn.
  constexpr int kDifferenceToRowAbove = 2;
  stbi_write_png_compression_level = 2;
  stbi_write_force_png_filter = kDifferenceToRowAbove;
  int size = 0;
  std::unique_ptr<unsigned char, void (*)(void*)> png(stbi_write_png_to_mem(rgba, width * 4, width, height, 4, &size),
                                                      std::free);
  if (!png) throw std::runtime_error("there is no room for " + path);
  WriteWhole(path, {reinterpret_cast<const char*>(png.get()), size_t(size)});
}
