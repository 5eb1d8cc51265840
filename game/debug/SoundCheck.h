#pragma once
#include <string>

#include "engine/audio/Audio.h"
#include "engine/data/Problems.h"

namespace game {

// Reports a sound that somebody asks for and nobody has made. An empty name is allowed: no sound.
inline void ExpectSound(const std::string& sound, const std::string& file, const std::string& place) {
  if (!sound.empty() && !engine::Audio::Knows(sound))
    engine::Problems::ReportOnce({file, place, "there is no sound " + sound});
}

}  // namespace game
