#include "Raster.h"

#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <memory>
#include <stdexcept>

#pragma clang diagnostic push
#pragma clang diagnostic ignored "-Weverything"
#define STB_IMAGE_IMPLEMENTATION
#define STBI_ONLY_PNG
#include <stb/stb_image.h>
#define STB_IMAGE_WRITE_IMPLEMENTATION
#include <stb/stb_image_write.h>
#pragma clang diagnostic pop

namespace {

struct Box { double x, y, width, height; };

// Draws a part of a group with rsvg-convert.
Raster Render(const Group& group, Box box, double scale) {
  char name[] = "/tmp/vazev-drawing-XXXXXX";
  int file = mkstemp(name);
  if (file < 0) throw std::runtime_error("can't write to /tmp");
  close(file);
  std::string svg = name, png = svg + ".png";
  int width = std::max(1, int(std::lround(box.width * scale))), height = std::max(1, int(std::lround(box.height * scale)));
  {
    std::ofstream out(svg);
    out << "<svg xmlns=\"http://www.w3.org/2000/svg\" xmlns:xlink=\"http://www.w3.org/1999/xlink\" viewBox=\"" << box.x << ' ' << box.y << ' '
        << box.width << ' ' << box.height << "\" width=\"" << width << "\" height=\"" << height << "\" preserveAspectRatio=\"none\"><defs>"
        << group.defs << "</defs>" << group.svg << "</svg>";
  }
  std::string command = "rsvg-convert --unlimited -w " + std::to_string(width) + " -h " + std::to_string(height) + " -o " + png + " " + svg + " 2>" + svg + ".err";
  int status = std::system(command.c_str());
  Raster raster;
  int channels;
  std::unique_ptr<unsigned char, void (*)(void*)> pixels(status ? nullptr : stbi_load(png.c_str(), &raster.width, &raster.height, &channels, 4), stbi_image_free);
  std::ifstream complaint(svg + ".err");
  std::string why((std::istreambuf_iterator<char>(complaint)), {});
  for (const char* end : {"", ".png", ".err"}) std::filesystem::remove(svg + end);
  if (!pixels) throw std::runtime_error("group " + group.name + " can't be drawn: " + why);
  raster.rgba.assign(pixels.get(), pixels.get() + size_t(raster.width) * size_t(raster.height) * 4);
  raster.x = box.x, raster.y = box.y, raster.drawnWidth = box.width, raster.drawnHeight = box.height;
  return raster;
}

// The part of a raster that isn't empty, in its own pixels; false when all of it is.
bool Filled(const Raster& r, int& left, int& top, int& right, int& bottom) {
  left = r.width, top = r.height, right = bottom = -1;
  for (int y = 0; y < r.height; ++y)
    for (int x = 0; x < r.width; ++x)
      if (r.rgba[size_t(y * r.width + x) * 4 + 3] > 1) left = std::min(left, x), right = std::max(right, x), top = std::min(top, y), bottom = std::max(bottom, y);
  return right >= 0;
}

float Hash(int x, int y, int seed) {
  unsigned h = unsigned(x) * 374761393u + unsigned(y) * 668265263u + unsigned(seed) * 2246822519u;
  h = (h ^ (h >> 13)) * 1274126177u;
  return float((h ^ (h >> 16)) & 0xffff) / 65535;
}

float Noise(float x, float y, int seed) {
  int i = int(std::floor(x)), j = int(std::floor(y));
  float u = x - float(i), v = y - float(j);
  u = u * u * (3 - 2 * u), v = v * v * (3 - 2 * v);
  return (Hash(i, j, seed) * (1 - u) + Hash(i + 1, j, seed) * u) * (1 - v) + (Hash(i, j + 1, seed) * (1 - u) + Hash(i + 1, j + 1, seed) * u) * v;
}

// Paper fibre, lit from the upper left, and large pale spots: 512 pixels that repeat.
const std::vector<float>& Fibre() {
  static const std::vector<float> tile = [] {
    constexpr int n = 512;
    std::vector<float> height(n * n), lit(n * n);
    for (int y = 0; y < n; ++y)
      for (int x = 0; x < n; ++x) {
        float h = 0, strength = 1, fx = float(x) * 0.18f, fy = float(y) * 0.23f;
        for (int octave = 0; octave < 4; ++octave, fx *= 2, fy *= 2, strength *= 0.5f) h += Noise(fx, fy, octave) * strength;
        height[size_t(y * n + x)] = h;
      }
    for (int y = 0; y < n; ++y)
      for (int x = 0; x < n; ++x) {
        auto at = [&](int a, int b) { return height[size_t(((b + n) % n) * n + (a + n) % n)]; };
        float slope = (at(x + 1, y) - at(x - 1, y)) + (at(x, y + 1) - at(x, y - 1));
        float spots = 0.89f + 0.22f * (Noise(float(x) * 0.0117f, float(y) * 0.0117f, 9) * 0.6f + Noise(float(x) * 0.03f, float(y) * 0.03f, 10) * 0.4f);
        lit[size_t(y * n + x)] = std::clamp((0.9f + slope * 0.30f) * spots, 0.f, 1.12f);
      }
    return lit;
  }();
  return tile;
}

void AddGrain(Raster& r, double scale, double share) {
  if (share <= 0) return;
  auto& fibre = Fibre();
  for (int y = 0; y < r.height; ++y)
    for (int x = 0; x < r.width; ++x) {
      int u = int((r.x + x / scale) * 1.25 + 51200) & 511, v = int((r.y + y / scale) * 1.25 + 51200) & 511;
      float k = 1 + (fibre[size_t(v * 512 + u)] - 1) * float(share);
      for (int c = 0; c < 3; ++c) {
        auto& byte = r.rgba[size_t(y * r.width + x) * 4 + size_t(c)];
        byte = static_cast<unsigned char>(std::clamp(float(byte) * k + 0.5f, 0.f, 255.f));
      }
    }
}

// Colours run a little beyond the edge into what can't be seen, or dark fringes would show where pixels are mixed.
void Bleed(Raster& r) {
  for (int round = 0; round < 2; ++round) {
    std::vector<unsigned char> before = r.rgba;
    for (int y = 0; y < r.height; ++y)
      for (int x = 0; x < r.width; ++x) {
        auto at = [&](int a, int b) { return &before[size_t(b * r.width + a) * 4]; };
        if (at(x, y)[3] || at(x, y)[0] || at(x, y)[1] || at(x, y)[2]) continue;
        int sum[3] = {}, count = 0;
        for (int b = std::max(0, y - 1); b <= std::min(r.height - 1, y + 1); ++b)
          for (int a = std::max(0, x - 1); a <= std::min(r.width - 1, x + 1); ++a)
            if (auto* p = at(a, b); p[3] || p[0] || p[1] || p[2]) sum[0] += p[0], sum[1] += p[1], sum[2] += p[2], ++count;
        for (int c = 0; c < 3 && count; ++c) r.rgba[size_t(y * r.width + x) * 4 + size_t(c)] = static_cast<unsigned char>(sum[c] / count);
      }
  }
}

}  // namespace

Raster DrawGroup(const Script& script, const Group& group) {
  constexpr double kSmall = 0.125;
  // Cameras move and windows are wide: sheets reach a quarter beyond the frame at the sides, a tenth above and below.
  Box all{-script.width * 0.25, -script.height * 0.1, script.width * 1.5, script.height * 1.2};
  Raster small = Render(group, all, kSmall);
  int left, top, right, bottom;
  if (!Filled(small, left, top, right, bottom)) throw std::runtime_error("group " + group.name + " is empty");
  double x0 = std::max(all.x, all.x + (left - 1) / kSmall), y0 = std::max(all.y, all.y + (top - 1) / kSmall);
  double x1 = std::min(all.x + all.width, all.x + (right + 2) / kSmall), y1 = std::min(all.y + all.height, all.y + (bottom + 2) / kSmall);
  Raster full = Render(group, {x0, y0, x1 - x0, y1 - y0}, group.scale);
  if (!group.light) AddGrain(full, group.scale, group.grain);
  Bleed(full);
  return full;
}

void WritePng(const std::string& path, int width, int height, const unsigned char* rgba) {
  stbi_write_png_compression_level = 5;
  if (!stbi_write_png(path.c_str(), width, height, 4, rgba, width * 4)) throw std::runtime_error("can't write " + path);
}
