#pragma once
#include "engine/audio/Audio.h"

namespace engine {

// What the copies of a `SoundInstance` share.
struct SoundInstance::Sound {
  Sound(const std::string& name, SoundEvents::Entry& entry) : path(name), event(entry) {}

  std::string path;
  SoundEvents::Entry& event;
  std::map<std::string, float> values;  // of the parameters that were set
  float volume = 1;
  double elapsed = 0;  // seconds since the start
  bool playing = false, paused = false, released = false;
  Mixer::Id id = 0;

  float Value(const std::string& parameter) const;
  void Begin(Mixer& mixer);
  // Tells the mixer about changed numbers.
  void Apply(Mixer& mixer) const;
  // What all numbers together make of one layer, of the pitch (as a factor), of the pitch of everything.
  float LayerVolume(size_t layer) const;
  float Pitch(SoundChange which = SoundChange::Pitch) const;
};

}  // namespace engine
