#include "engine/audio/SoundEmitter.h"

#include "engine/audio/Audio.h"

namespace engine {

static const Known<SoundEmitter> known("SoundEmitter");

SoundInstance& SoundEmitter::Instance() {
  if (!instance_) instance_ = CreateInstance(event);
  return instance_;
}

void SoundEmitter::Play() { Instance().Start(); }

}  // namespace engine
