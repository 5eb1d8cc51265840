#pragma once
#include <string>

#include "engine/data/Type.h"
#include "engine/graphics/Composition.h"

namespace game {

// A recipe for the colours of a whole picture, from `screen/grades.lua`: what its shadows, middle tones and lights
// turn to, and how strong and how bright everything gets.
struct Grade {
  engine::Color shadows{0, 0, 0, 1}, middle{0.5f, 0.5f, 0.5f, 1}, lights{1, 1, 1, 1};
  float tint = 1;  // 0 keeps the picture's own hues, 1 takes only those three
  float saturation = 1, contrast = 1, brightness = 0;

  engine::ColorTable Table() const;

  template <class V> static void Describe(V& v) {
    FIELDS(shadows, middle, lights, tint, saturation, contrast, brightness);
  }
};

// An unknown name gives a recipe that changes nothing.
const Grade& GradeNamed(const std::string& name);

}  // namespace game
