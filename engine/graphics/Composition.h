#pragma once
#include <array>
#include <memory>
#include <string>

#include "engine/core/Math.h"
#include "engine/graphics/Picture.h"

namespace engine {

// What happens to the finished picture of the scene on its way to the screen. The game writes these values; neutral
// ones cost nothing.
struct Composition {
  bool blur = false, bloom = false, lut = false, filter = false, sharpen = false, chroma = false, distortion = false;

  int passes = 3;          // how small the copy for blur and bloom gets: 1 to 4
  float blurAmount = 0;    // 0..1 of the small copy
  Picture blurMask;        // white where the blur acts; without one it acts everywhere
  Color bloomColor;
  float bloomDiffuse = 1;
  Color bloomData{0, 0, 0, 0};  // threshold, threshold - knee, 2 knees, 0.25 / knee
  float lutAmount = 0;     // 0..1 of the colour table
  Color color;
  float contrast = 1, brightness = 0, saturation = 1;
  float centralFactor = 1, sideFactor = 0;
  float offset = 0, fishEye = 0;
  float lensDistortion = 0;
  Color vignetteColor{0, 0, 0, 1};
  float vignetteAmount = 1, vignetteSoftness = 0.999f;  // where the picture has ended, and where it begins to

  // The hole in the sky: bends what lies around it, and is black unless light comes through. Its size on the screen
  // grows with the root of radius / distance.
  struct Lens {
    bool on = false;
    Vec2 position{0.5f, 0.5f};
    float ratio = 1, radius = 0, distance = 1;
    bool isBlack = true;
  } lens;
  float blood = 0;         // 0..1, red paper that closes in from the edges; up to 2 in death

  bool enabled = true;     // of all but the hole and the blood, which their owners switch
  Composition Seen() const {
    if (enabled) return *this;
    Composition rest;
    rest.lens = lens, rest.blood = blood;
    return rest;
  }
  bool IsNeutral() const {
    return !blur && !bloom && !lut && !filter && !sharpen && !chroma && !distortion && !lens.on && blood <= 0 &&
           vignetteAmount >= 1;
  }
};

// A table of 16 x 16 x 16 colours: what a colour of the picture becomes. Red runs first, then green, then blue.
using ColorTable = std::array<std::array<unsigned char, 4>, 4096>;

// The running game's composition.
Composition& ScreenEffects();
// The table that `lut` uses from now on.
void SetColorTable(const ColorTable& table);

}  // namespace engine
