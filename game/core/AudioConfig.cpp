/*
 * Brings both ways of naming a sound to PlayOneShot: a member pointer is first looked up in the
 * config, a string goes as it is.
 */
#include "game/core/AudioConfig.h"

#include "engine/audio/Audio.h"
#include "game/core/Config.h"

namespace game {

static const KnownConfig<AudioConfig> known("AudioConfig");

void Play(std::string AudioConfig::*sound) { engine::PlayOneShot(Config<AudioConfig>().*sound); }
void Play(const std::string& sound) { engine::PlayOneShot(sound); }

}  // namespace game
