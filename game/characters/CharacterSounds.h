#pragma once
#include "engine/objects/Object.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"

namespace game {

// What is heard of a character, by the names of the sounds.
class CharacterSounds : public engine::Component {
 public:
  void Sound(const SoundName& sound) { Play(sound); }
  // The one sound that lasts, such as a burning fire; it ends when he leaves.
  void StartLoop();
  void StopLoop() { loop_.Stop(); }
  // So much louder than it was made.
  void LoudenLoop(float by) { loop_.SetVolume(volume_ + by); }

  void OnCreated() override;
  void OnDisabled() override { loop_.Stop(); }
  void OnDestroyed() override { loop_.Release(); }

  template <class V> static void Describe(V& v) {
    FIELDS(loop);
    OPERATIONS(Sound, StartLoop, StopLoop, LoudenLoop);
  }

 private:
  SoundName loop;
  engine::SoundInstance loop_;
  float volume_ = 1;
};

}  // namespace game
