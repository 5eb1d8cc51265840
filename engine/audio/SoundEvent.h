#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/core/Math.h"
#include "engine/data/Convert.h"
#include "engine/data/Describe.h"

namespace engine {

// The groups of sounds that have a volume of their own; all go through the master.
enum class Bus { Master, Music, SFX, Ambience };
inline std::span<const EnumName> Names(Bus) {
  static constexpr EnumName names[] = {{"Master", 0}, {"Music", 1}, {"SFX", 2}, {"Ambience", 3}};
  return names;
}

// What a named number of a sound changes while it plays. `Phase` picks one of the layers to go with the first one;
// `PitchOfAll` slows down everything that is heard.
enum class SoundChange { Volume, Pitch, Layers, Phase, PitchOfAll };
inline std::span<const EnumName> Names(SoundChange) {
  static constexpr EnumName names[] = {{"Volume", 0}, {"Pitch", 1}, {"Layers", 2}, {"Phase", 3}, {"PitchOfAll", 4}};
  return names;
}

struct SoundParameter {
  SoundChange changes = SoundChange::Volume;
  Vec2 from{0, 1};  // the range of the number itself
  Vec2 to{0, 1};    // what its ends mean: a volume, half tones, the share of layers that is heard
  float start = 0;

  float At(float value) const { return Lerp(to.x, to.y, (value - from.x) / (from.y - from.x)); }

  template <class V> static void Describe(V& v) { FIELDS(changes, from, to, start); }
};

// A sound as the game knows it, by its path: what is heard, and how.
struct SoundEvent {
  std::vector<std::string> files;   // taken in turn
  std::vector<std::string> layers;  // or played together: the first always, the others as a parameter says
  Bus bus = Bus::SFX;
  bool loop = false;
  float volume = 1;
  float fade = 0.1f;   // seconds that a stop takes
  float vary = 0;      // half tones between the highest and the lowest start
  float seconds = 0;   // how long it lasts
  bool isLate = false;  // the build hasn't played it into its files yet
  std::map<std::string, SoundParameter> parameters;

  template <class V> static void Describe(V& v) {
    FIELDS(files, layers, bus, loop, volume, fade, vary, seconds, isLate, parameters);
  }
};

}  // namespace engine
