#pragma once
#include <map>
#include <string>

#include "engine/audio/Audio.h"
#include "engine/data/NameIn.h"
#include "engine/tweens/Sequence.h"
#include "game/core/AreaSounds.h"
#include "game/core/CompanionConfig.h"
#include "game/core/Singleton.h"

namespace game {

// A sound that data names.
using SoundName = engine::NameIn<&engine::Audio::Knows>;

#define HIT_SOUNDS(_) \
  _(none, 0) _(hit, 1) _(normalHit, 2) _(strongAttack, 3) _(Sharp, 4) _(DeepPunch, 5) _(Club, 6) _(Axe, 7) \
  _(HeavyAxe, 8)
NAMED_ENUM(GetHitSoundType, HIT_SOUNDS)

enum class BlockSoundType { none, spell, physics };

// Chooses the music and the ambience of each scene, and plays the sounds that have kinds or last. All others: Play.h.
class AudioManager : public Singleton<AudioManager>, public engine::Referable {
 public:
  using GetHitSoundType = game::GetHitSoundType;
  using BlockSoundType = game::BlockSoundType;
  using CompanionAttackSound = game::CompanionAttackSound;

  // Once, when the game starts: listens to scenes and fights from then on.
  void Init();

  void PlayHitSound(GetHitSoundType type);
  void PlayBlockSound(BlockSoundType type);
  void PlayCompanionAttackSound(CompanionAttackSound sound);
  void PlayFootStep(const std::string& ground);  // "Stone" or "Grass"

  // Sounds that last as long as a skill does.
  void PlayLightningShieldLoop(bool isActive) { Turn(lightningShieldLoop_, isActive); }
  void ActiveLightningStrikeCast(bool isActive) { Turn(castingState_, isActive); }
  void ActiveHealingAura(bool isActive) { Turn(healingAuraState_, isActive); }
  void ActivateKillerVisionLoop(bool isActive) { Turn(killerVisionLoop_, isActive); }
  void ActiveFortification(bool isActive) { Turn(fortificationState_, isActive); }
  void PlayPressureSound(float pressure) { pressureMeterIncreasing_.Set("Pressure", pressure); }

  // A track over the area's own, until it is removed or the next scene brings its music. Talks have names for some.
  static bool KnowsTrack(const std::string& track);
  void InsertBGM(const std::string& track);
  // The area's own comes back: at once, or after the track's last bars, the sound that is called like it with "End".
  void RemoveInsertedBGM();
  // The music of a fight has several phases. This one begins with the next bar.
  void SetBGMPhase(int phase);
  // Stops the inserted track, or starts it from its beginning.
  void SetInsertedBGM(bool isOn) { Turn(currentInsertedBGM_, isOn); }
  void StopAllBGM();
  void StopAllInsertBGM();
  // Rooms of the shrine have music that grows with what happens in them.
  void SetBGMIntensity(const std::string& track, float value);

  void StopAll();
  // For a loaded game and for the way back to the title.
  void Reset() { StopAll(); }

  void SetMasterVolume(float volume);
  void SetMusicVolume(float volume);
  void SetSFXVolume(float volume);
  void SetAmbienceVolume(float volume);
  // Everything sounds so many half tones higher, until the reset: for slow motion.
  void SetMasterPitch(float pitch);
  void ResetMasterPitch();

  // What the scene machine and the fight report.
  void PlayBGM(FSMState state);
  void StopBGM(FSMState state);
  void PlayAmbience(FSMState state);
  void StopAmbience(FSMState state);
  // For those who leave a place without leaving its scene.
  void SetAmbience(bool isOn) { Turn(currentAmb_, isOn); }
  void PlayGearSound(bool isBattle);

 private:
  using Sound = engine::SoundInstance;
  static void Turn(Sound& loop, bool on) { on ? loop.Start() : loop.Stop(); }
  using Sounds = std::map<std::string, Sound>;  // by path, made when first wanted
  static Sound& Take(Sounds& sounds, const std::string& path);
  Sound& TrackOf(const std::string& path);
  void Carry(const MusicChoice& choice);
  void PlayBGMIfNotPlaying(Sound& track);
  void EndInserted();
  void FindCurrentBGM();
  void StopEnding();

  Sound castingState_, healingAuraState_, killerVisionLoop_;
  Sound fortificationState_, pressureMeterIncreasing_, lightningShieldLoop_;
  Sound slowTimeScriptInstance_;
  Sounds tracks_, ambiences_, inserted_;
  Sound ending_;
  engine::Sequence afterEnding_;
  Sound currentBGM_;  // remembered while a track is inserted
  Sound currentInsertedBGM_, currentAmb_;
  bool isInserting_ = false;
};

}  // namespace game
