#include "game/core/AudioManager.h"

#include "engine/core/Log.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

namespace game {
namespace {

using engine::CreateInstance;

const KnownConfig<AreaSounds> areas("AreaSounds");

// In the order of their enumerations.
constexpr const char* kHitSounds[] = {"", "hit", "normalHit", "strongAttack", "sharpAttack",
                                      "deepPunchAttack", "clubAttack", "axeAttack", "heavyAxeAttack"};
constexpr const char* kBlockSounds[] = {"", "blockRange", "blockMelee"};
constexpr const char* kCompanionSounds[] = {"", "companion_PunchMedium", "companion_HealOnce", "companion_GunFire",
                                            "companion_LanceAttack", "companion_PunchLight"};

template <class Rows> auto Find(const Rows& rows, FSMState state) {
  return std::find_if(rows.begin(), rows.end(), [state](auto& row) {
    return std::find(row.scenes.begin(), row.scenes.end(), state) != row.scenes.end();
  });
}

}  // namespace

void AudioManager::Init() {
  PlayerData::Instance().OnBattle.Subscribe(this, &AudioManager::PlayGearSound);
  FSM& fsm = FSM::Instance();
  fsm.StateIn.Subscribe(this, &AudioManager::PlayBGM);
  fsm.StateIn.Subscribe(this, &AudioManager::PlayAmbience);
  fsm.StateOut.Subscribe(this, &AudioManager::StopBGM);
  fsm.StateOut.Subscribe(this, &AudioManager::StopAmbience);
  slowTimeScriptInstance_ = CreateInstance("snapShot:/SlowTimeScript");
  castingState_ = CreateInstance("lightningStrikeCast");
  healingAuraState_ = CreateInstance("healingAura");
  killerVisionLoop_ = CreateInstance("killerVisionLoop");
  fortificationState_ = CreateInstance("fortification");
  pressureMeterIncreasing_ = CreateInstance("pressureMeterIncreasing");
  lightningShieldLoop_ = CreateInstance("lightningShieldLoop");
}

void AudioManager::PlayHitSound(GetHitSoundType type) { Play(kHitSounds[size_t(type)]); }
void AudioManager::PlayBlockSound(BlockSoundType type) { Play(kBlockSounds[size_t(type)]); }
void AudioManager::PlayCompanionAttackSound(CompanionAttackSound sound) { Play(kCompanionSounds[size_t(sound)]); }

void AudioManager::PlayFootStep(const std::string& ground) {
  if (ground == "Stone") Play("stepStone");
  if (ground == "Grass") Play("stepGrass");
}

void AudioManager::PlayGearSound(bool) {
  if (FSM::Instance().curStateEnum != FSMState::Entry) Play("gearTurn");
}

// ---- music

AudioManager::Sound& AudioManager::Take(Sounds& sounds, const std::string& path) {
  Sound& sound = sounds[path];
  if (!sound) sound = CreateInstance(path);
  return sound;
}

// Two tracks are at home in some areas and inserted in others, as one and the same sound.
AudioManager::Sound& AudioManager::TrackOf(const std::string& path) {
  return Take(path == "sad" || path == "bloodMoonSellsword" ? inserted_ : tracks_, path);
}

void AudioManager::PlayBGM(FSMState state) {
  auto& rows = Config<AreaSounds>().music;
  auto row = Find(rows, state);
  if (row == rows.end()) return;
  auto holds = [](const MusicChoice& choice) {
    return engine::Use<engine::Dialogue>().Lua().Holds(choice.when, "core/AreaSounds.lua");
  };
  auto choice = std::find_if(row->choices.begin(), row->choices.end(), holds);
  if (choice != row->choices.end()) Carry(*choice);
}

void AudioManager::Carry(const MusicChoice& choice) {
  if (choice.stop == "all") StopAllBGM();
  else if (choice.stop == "inserted") {
    EndInserted();
    currentBGM_.Stop();
  } else if (choice.stop == "current") currentBGM_.Stop();
  else if (!choice.stop.empty()) TrackOf(choice.stop).Stop();
  if (!choice.remember.empty()) currentBGM_ = TrackOf(choice.remember);
  if (!choice.play.empty()) PlayBGMIfNotPlaying(TrackOf(choice.play));
}

void AudioManager::StopBGM(FSMState state) {
  auto& rows = Config<AreaSounds>().music;
  auto row = Find(rows, state);
  if (row != rows.end() && !row->stopOnLeaving.empty()) TrackOf(row->stopOnLeaving).Stop();
}

void AudioManager::EndInserted() {
  if (isInserting_) currentInsertedBGM_.Stop();
}

void AudioManager::PlayBGMIfNotPlaying(Sound& track) {
  StopEnding();
  EndInserted();
  isInserting_ = false;
  if (track.IsPlaying()) return;
  currentBGM_.Stop();
  track.Start();
  currentBGM_ = track;
}

bool AudioManager::KnowsTrack(const std::string& track) {
  return Config<AreaSounds>().inserted.contains(track) || engine::Audio::Knows(track);
}

void AudioManager::InsertBGM(const std::string& name) {
  auto& names = Config<AreaSounds>().inserted;
  auto named = names.find(name);
  const std::string& track = named == names.end() ? name : named->second;
  if (track.empty() || Take(inserted_, track).IsPlaying()) return;
  if (isInserting_) engine::Log::Warning("New BGM replace the old one");
  EndInserted();
  isInserting_ = true;
  FindCurrentBGM();
  StopAllBGM();
  currentBGM_.Stop();
  currentInsertedBGM_ = Take(inserted_, track);
  currentInsertedBGM_.Set("Phase", 1);
  currentInsertedBGM_.Start();
}

void AudioManager::RemoveInsertedBGM() {
  std::string last = currentInsertedBGM_.IsPlaying() ? currentInsertedBGM_.Path() + "End" : "";
  StopAllInsertBGM();
  auto goOn = [this] {
    if (!currentBGM_.IsPlaying()) currentBGM_.Start();
  };
  if (engine::Audio::Knows(last)) {
    ending_ = CreateInstance(last);
    ending_.Start();
    afterEnding_ = engine::Sequence().Wait(ending_.Seconds()).Call(goOn);
  } else if (!ending_.IsPlaying()) {
    goOn();
  }
}

void AudioManager::StopEnding() {
  afterEnding_.Kill();
  ending_.Stop();
}

void AudioManager::SetBGMPhase(int phase) { currentInsertedBGM_.Set("Phase", float(phase)); }

void AudioManager::FindCurrentBGM() {
  for (auto& [path, track] : tracks_)
    if (track.IsPlaying()) currentBGM_ = track;
  for (auto& [type, track] : inserted_)
    if (track.IsPlaying()) currentBGM_ = track;
}

void AudioManager::StopAllBGM() {
  StopEnding();
  for (auto& [path, track] : tracks_) track.Stop();
  for (auto& [type, track] : inserted_) track.Stop();
}

void AudioManager::StopAllInsertBGM() {
  isInserting_ = false;
  for (auto& [type, track] : inserted_) track.Stop();
}

void AudioManager::SetBGMIntensity(const std::string& track, float value) {
  Sound music = TrackOf(track);
  double time = track == "murderRoom" ? 3 : 2;
  auto set = [music](float intensity) mutable { music.Set("Intensity", intensity); };
  engine::Value(music.Get("Intensity"), value, time, set);
}

// ---- ambience

// Where none belongs the last one ends, too: no sewer drips in the menu.
void AudioManager::PlayAmbience(FSMState state) {
  auto& rows = Config<AreaSounds>().ambience;
  auto row = Find(rows, state);
  if (row != rows.end() && Take(ambiences_, row->start).IsPlaying()) return;
  currentAmb_.Stop();
  if (row == rows.end()) return;
  currentAmb_ = Take(ambiences_, row->start);
  currentAmb_.Start();
}

void AudioManager::StopAmbience(FSMState state) {
  auto& rows = Config<AreaSounds>().ambience;
  if (auto row = Find(rows, state); row != rows.end() && !row->stop.empty()) Take(ambiences_, row->stop).Stop();
}

// ---- everything

void AudioManager::StopAll() {
  for (Sound* loop : {&castingState_, &healingAuraState_, &killerVisionLoop_, &fortificationState_,
                      &pressureMeterIncreasing_, &lightningShieldLoop_})
    loop->Stop();
  for (auto& [path, ambience] : ambiences_) ambience.Stop();
  StopAllBGM();
  isInserting_ = false;
}

void AudioManager::SetMasterVolume(float volume) { engine::Audio::SetVolume("bus:/Master", volume); }
void AudioManager::SetMusicVolume(float volume) { engine::Audio::SetVolume("bus:/Master/Music", volume); }
void AudioManager::SetSFXVolume(float volume) { engine::Audio::SetVolume("bus:/Master/SFX", volume); }
void AudioManager::SetAmbienceVolume(float volume) { engine::Audio::SetVolume("bus:/Master/Ambience", volume); }

void AudioManager::SetMasterPitch(float pitch) {
  slowTimeScriptInstance_.Start();
  slowTimeScriptInstance_.Set("SlowTimeIntensity", pitch);
}
void AudioManager::ResetMasterPitch() { slowTimeScriptInstance_.Stop(engine::AtOnce); }

}  // namespace game
