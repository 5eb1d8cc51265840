#include "game/characters/CharacterSounds.h"

#include "engine/audio/Audio.h"
#include "engine/core/Log.h"
#include "game/core/AudioConfig.h"
#include "game/core/Config.h"

namespace game {

static const engine::Known<CharacterSounds> known("CharacterSounds");

static std::string PathOf(const std::string& sound) {
  auto* field = engine::TypeOf<AudioConfig>().FindField(sound);
  if (!field && !engine::Audio::Knows(sound)) engine::Log::Warning("There is no sound called \"", sound, "\"");
  return field ? field->write(&Config<AudioConfig>()).Text() : sound;
}

void CharacterSounds::Play(const std::string& sound) { engine::PlayOneShot(PathOf(sound)); }

void CharacterSounds::OnCreated() {
  if (loop.empty()) return;
  loop_ = engine::CreateInstance(PathOf(loop));
  volume_ = loop_.Volume();
}

void CharacterSounds::StartLoop() {
  loop_.Start();
  loop_.SetVolume(volume_);
}

}  // namespace game
