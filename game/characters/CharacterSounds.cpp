/*
 * Makes the lasting sound once and remembers its first volume, so that each start undoes an
 * earlier loudening.
 */
#include "game/characters/CharacterSounds.h"

namespace game {

static const engine::Known<CharacterSounds> known("CharacterSounds");

void CharacterSounds::OnCreated() {
  if (loop.empty()) return;
  loop_ = engine::CreateInstance(loop);
  volume_ = loop_.Volume();
}

void CharacterSounds::StartLoop() {
  loop_.Start();
  loop_.SetVolume(volume_);
}

}  // namespace game
