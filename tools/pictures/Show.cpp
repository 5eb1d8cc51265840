#include "Show.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "Parallel.h"
#include "Raster.h"

namespace {

struct Canvas {
  int width, height;
  std::vector<unsigned char> rgba;
  Canvas(int w, int h) : width(w), height(h), rgba(size_t(w) * size_t(h) * 4, 255) {
    for (size_t i = 0; i < rgba.size(); i += 4) rgba[i] = 90, rgba[i + 1] = 122, rgba[i + 2] = 122;
  }
  unsigned char* At(int x, int y) { return &rgba[(size_t(y) * size_t(width) + size_t(x)) * 4]; }
};

void Lay(const Raster& r, bool light, Canvas& on) {
  int left = int(std::lround(r.x)), top = int(std::lround(r.y));
  for (int y = std::max(0, -top); y < r.height && top + y < on.height; ++y)
    for (int x = std::max(0, -left); x < r.width && left + x < on.width; ++x) {
      const unsigned char* from = &r.rgba[(size_t(y) * size_t(r.width) + size_t(x)) * 4];
      unsigned char* to = on.At(left + x, top + y);
      for (int c = 0; c < 3; ++c) {
        int under = light ? to[c] : to[c] * (255 - from[3]) / 255;
        to[c] = static_cast<unsigned char>(std::min(255, under + from[c] * from[3] / 255));
      }
    }
}

// Which groups are there when some of the hidden ones are shown.
std::vector<bool> Shown(const Script& script, const std::vector<std::string>& states) {
  auto asked = [&](const std::string& name) { return std::find(states.begin(), states.end(), name) != states.end(); };
  bool apart = std::any_of(script.groups.begin(), script.groups.end(),
                           [&](auto& group) { return group.apart && asked(group.name); });
  std::vector<bool> shown;
  for (auto& group : script.groups) {
    bool replaced = std::any_of(script.groups.begin(), script.groups.end(),
                                [&](auto& other) { return other.instead == group.name && asked(other.name); });
    bool expected = apart ? asked(group.parent) : !group.hidden;
    shown.push_back(asked(group.name) || (expected && group.instead.empty() && !replaced));
  }
  return shown;
}

Canvas Compose(const Script& script, const std::vector<Raster>& rasters, const std::vector<std::string>& states) {
  Canvas canvas(int(script.width), int(script.height));
  auto shown = Shown(script, states);
  for (size_t i = 0; i < rasters.size(); ++i)
    if (shown[i]) Lay(rasters[i], script.groups[i].light, canvas);
  return canvas;
}

struct Part { int left, top, width, height; };

// The part of the frame in which there is anything, so that small things are seen large.
Part Used(const Script& script, const std::vector<Raster>& rasters) {
  double left = script.width, top = script.height, right = 0, bottom = 0;
  for (auto& r : rasters)
    left = std::min(left, r.x), top = std::min(top, r.y), right = std::max(right, r.x + r.width),
    bottom = std::max(bottom, r.y + r.height);
  left = std::max(0., left), top = std::max(0., top);
  return {int(left), int(top), int(std::min(right, script.width) - left), int(std::min(bottom, script.height) - top)};
}

// All states beside each other, at half their size.
Canvas Sheet(const Script& script, const std::vector<Raster>& rasters) {
  std::vector<Canvas> states{Compose(script, rasters, {})};
  for (auto& group : script.groups)
    if (group.hidden || !group.instead.empty()) states.push_back(Compose(script, rasters, {group.name}));
  Part part = Used(script, rasters);
  int w = part.width / 2, h = part.height / 2, count = int(states.size());
  int columns = std::clamp(int(std::ceil(std::sqrt(double(count) * h / w * 1.6))), 1, count);
  Canvas sheet(w * columns, h * ((count + columns - 1) / columns));
  for (int i = 0; i < count; ++i)
    for (int y = 0; y < h; ++y)
      for (int x = 0; x < w; ++x)
        for (int c = 0; c < 3; ++c) {
          auto at = [&](int a, int b) {
            return int(states[size_t(i)].At(part.left + 2 * x + a, part.top + 2 * y + b)[c]);
          };
          sheet.At(i % columns * w + x, i / columns * h + y)[c] =
              static_cast<unsigned char>((at(0, 0) + at(1, 0) + at(0, 1) + at(1, 1)) / 4);
        }
  return sheet;
}

}  // namespace

void Show(const std::string& content, const std::string& name, const std::string& png,
          const std::vector<std::string>& states) {
  Script script = RunScript(content, name + ".drawing.lua");
  for (auto& state : states)
    if (state != "all" &&
        std::none_of(script.groups.begin(), script.groups.end(), [&](auto& group) { return group.name == state; }))
      throw std::runtime_error(name + " has no group " + state);
  bool all = !states.empty() && states[0] == "all";
  std::vector<Raster> rasters(script.groups.size());
  auto shown = Shown(script, states);
  InParallel(rasters.size(), [&](size_t i) {
    script.groups[i].scale = 1;
    if (all || shown[i]) rasters[i] = DrawGroup(script, script.groups[i]);
  });
  Canvas canvas = all ? Sheet(script, rasters) : Compose(script, rasters, states);
  WritePng(png, canvas.width, canvas.height, canvas.rgba.data());
}
