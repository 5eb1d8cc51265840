#include "game/core/Play.h"

#include "engine/audio/Audio.h"
#include "engine/tweens/Sequence.h"

namespace game {

void Play(const std::string& sound, double delay) {
  if (delay <= 0) return engine::PlayOneShot(sound);
  engine::Sequence().Wait(delay).Call([sound] { engine::PlayOneShot(sound); });
}

}  // namespace game
