#pragma once
#include "engine/core/Random.h"
#include "engine/data/Type.h"

namespace engine {

// Anything between two numbers; in data one number or { least, most }.
struct Range {
  float least = 0, most = 0;
  constexpr Range(float value = 0) : least(value), most(value) {}
  constexpr Range(float least, float most) : least(least), most(most) {}
  float At(float share) const { return least + (most - least) * share; }
};
template <> struct Convert<Range> {
  static void Read(const Data& data, Range& value, Reading& reading) {
    Vec2 both{float(data.Number()), float(data.Number())};
    if (!data.IsNumber()) ReadValue(data, both, reading);
    value = {both.x, both.y};
  }
  static Data Write(const Range& value) { return WriteValue(Vec2{value.least, value.most}); }
};

// Values at even distances along a life: { 0, 1, 0 } grows and shrinks again. None is 1 all along.
template <class V> struct Course {
  std::vector<V> values;
  V At(float share, V whole) const {
    if (values.empty()) return whole;
    float place = Clamp01(share) * float(values.size() - 1);
    size_t i = std::min(size_t(place), values.size() - 1), next = std::min(i + 1, values.size() - 1);
    return values[i] + (values[next] - values[i]) * (place - float(i));
  }
};
template <class V> struct Convert<Course<V>> {
  static void Read(const Data& data, Course<V>& value, Reading& reading) { ReadValue(data, value.values, reading); }
  static Data Write(const Course<V>& value) { return WriteValue(value.values); }
};

// Where particles are born and which way they go.
enum class EmitterShape { Point, Circle, Ring, Box, Line };
inline std::span<const EnumName> Names(EmitterShape) {
  static const EnumName names[] = {{"point", 0}, {"circle", 1}, {"ring", 2}, {"box", 3}, {"line", 4}};
  return names;
}

}  // namespace engine
