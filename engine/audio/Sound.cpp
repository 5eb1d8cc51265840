#include "engine/audio/Sound.h"

#include <cmath>

namespace engine {

float SoundInstance::Sound::Value(const std::string& parameter) const {
  if (auto set = values.find(parameter); set != values.end()) return set->second;
  auto known = event.parameters.find(parameter);
  return known == event.parameters.end() ? 0 : known->second.start;
}

float SoundInstance::Sound::LayerVolume(size_t layer) const {
  float result = volume * event.volume;
  for (auto& [name, parameter] : event.parameters) {
    float at = parameter.At(Value(name));
    if (parameter.changes == SoundChange::Volume) result *= at;
    if (parameter.changes == SoundChange::Phase && layer > 0) result *= std::lround(at) == long(layer) ? 1 : 0;
    // Layers come in one after the other; the first is always there.
    float reached = at * float(event.layers.size() - 1);
    if (parameter.changes == SoundChange::Layers && layer > 0) result *= Clamp01(reached - float(layer - 1));
  }
  return result;
}

float SoundInstance::Sound::Pitch(SoundChange which) const {
  float halfTones = 0;
  for (auto& [name, parameter] : event.parameters)
    if (parameter.changes == which) halfTones += parameter.At(Value(name));
  return std::exp2(halfTones / 12);
}

void SoundInstance::Sound::Begin(Mixer& mixer) {
  if (!mixer.IsOpen() || !event.IsReady()) return;
  Mixer::Sound sound;
  sound.loop = event.loop, sound.bus = int(event.bus), sound.pitch = Pitch();
  if (event.layers.empty()) sound.layers[0] = event.NextFile();
  for (size_t i = 0; i < event.layers.size() && i < sound.layers.size(); ++i) sound.layers[i] = &event.paths[i];
  for (size_t i = 0; i < sound.volumes.size(); ++i) sound.volumes[i] = LayerVolume(i);
  id = mixer.Play(sound);
}

void SoundInstance::Sound::Apply(Mixer& mixer) const {
  for (size_t i = 0; i < std::max(size_t(1), event.layers.size()); ++i) mixer.SetVolume(id, int(i), LayerVolume(i));
  mixer.SetPitch(id, Pitch());
}

}  // namespace engine
