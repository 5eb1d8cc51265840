#include "game/core/AudioManager.h"

#include "engine/audio/Audio.h"
#include "engine/core/Log.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/tweens/Sequence.h"
#include "game/core/AudioConfig.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"

namespace game {
namespace {

using engine::CreateInstance;
using Path = std::string AudioConfig::*;
using A = AudioConfig;

const KnownConfig<AreaSounds> areas("AreaSounds");

// Which sound each track is.
using T = InsertableBGM;
constexpr std::pair<T, Path> kInsertable[] = {
    {T::NewPigWarrior, &A::bossFightBGM}, {T::Ninja, &A::ninjaBoss}, {T::DungeonMinion, &A::dungeonMinion},
    {T::IslandMinion, &A::islandMinion}, {T::Suspicious, &A::suspicious}, {T::BeforeDying, &A::beforeDying},
    {T::Mystery, &A::mysteryBGM}, {T::MushroomForestBattle, &A::mushroomForestBattle},
    {T::BloodMoonSellsword, &A::bloodMoonSellsword}, {T::Suspicious2, &A::suspicious2}, {T::Sad, &A::sad},
    {T::Deseperate, &A::deseperate}, {T::Warm, &A::warm}, {T::buddhism, &A::buddhism},
    {T::Destinies, &A::destinies}, {T::LabMonitorGun, &A::labMonitorGun},
    {T::MistForestBattle, &A::mistForestBattle}, {T::TreeMan, &A::treeManBGM}, {T::LandingBGM, &A::landing},
    {T::CentaurBattleBGM, &A::centaurBattleBGM}, {T::SewerBattleBGM, &A::sewerBattle},
    {T::BloodMoonCityOutside, &A::bloodMoonCityOutside}, {T::TibetSadInsertedBGM, &A::tibetSad},
};

std::string SoundOf(const std::string& track) {
  InsertableBGM wanted;
  if (!engine::FromName(track, wanted)) return track;
  for (auto& [known, path] : kInsertable)
    if (known == wanted) return Config<AudioConfig>().*path;
  return "";
}

// In the order of their enumerations, after `none`.
constexpr Path kHits[] = {&A::hit, &A::normalHit, &A::strongAttack, &A::sharpAttack,
                          &A::deepPunchAttack, &A::clubAttack, &A::axeAttack, &A::heavyAxeAttack};
constexpr Path kBlocks[] = {&A::blockRange, &A::blockMelee};
constexpr Path kCompanions[] = {&A::companion_PunchMedium, &A::companion_HealOnce, &A::companion_GunFire,
                                &A::companion_LanceAttack, &A::companion_PunchLight};
constexpr Path kRooms[] = {&A::loopRoom, &A::murderRoom, &A::demonRoom};

template <size_t count, class E> void PlayOneOf(const Path (&paths)[count], E which) {
  if (which > E::none && size_t(which) <= count) Play(paths[size_t(which) - 1]);
}

template <class Rows> auto Find(const Rows& rows, FSMState state) {
  return std::find_if(rows.begin(), rows.end(), [state](auto& row) {
    return std::find(row.scenes.begin(), row.scenes.end(), state) != row.scenes.end();
  });
}

}  // namespace

bool IsTrack(const std::string& name) {
  InsertableBGM known;
  return engine::FromName(name, known) || engine::Audio::Knows(name);
}

void AudioManager::Init() {
  PlayerData::Instance().OnBattle.Subscribe(this, &AudioManager::PlayGearSound);
  FSM& fsm = FSM::Instance();
  fsm.StateIn.Subscribe(this, &AudioManager::PlayBGM);
  fsm.StateIn.Subscribe(this, &AudioManager::PlayAmbience);
  fsm.StateOut.Subscribe(this, &AudioManager::StopBGM);
  fsm.StateOut.Subscribe(this, &AudioManager::StopAmbience);
  auto& config = Config<AudioConfig>();
  slowTimeScriptInstance_ = CreateInstance("snapShot:/SlowTimeScript");
  castingState_ = CreateInstance(config.lightningStrikeCast);
  healingAuraState_ = CreateInstance(config.healingAura);
  killerVisionLoop_ = CreateInstance(config.killerVisionLoop);
  fortificationState_ = CreateInstance(config.fortification);
  pressureMeterIncreasing_ = CreateInstance(config.pressureMeterIncreasing);
  lightningShieldLoop_ = CreateInstance(config.lightningShieldLoop);
}

void AudioManager::PlayOneShot(const std::string& name) { engine::PlayOneShot(name); }

void AudioManager::PlayOneShot(const std::string& name, float delay) {
  engine::Sequence().Wait(delay).Call([name] { engine::PlayOneShot(name); });
}

void AudioManager::PlayHitSound(GetHitSoundType type) { PlayOneOf(kHits, type); }
void AudioManager::PlayBlockSound(BlockSoundType type) { PlayOneOf(kBlocks, type); }
void AudioManager::PlayCompanionAttackSound(CompanionAttackSound sound) { PlayOneOf(kCompanions, sound); }

void AudioManager::PlayFootStep(const std::string& ground) {
  if (ground == "Stone") Play(&A::stepStone);
  if (ground == "Grass") Play(&A::stepGrass);
}

void AudioManager::PlayGearSound(bool) {
  if (FSM::Instance().curStateEnum != FSMState::Entry) Play(&A::gearTurn);
}

// ---- music

AudioManager::Sound& AudioManager::Take(Sounds& sounds, const std::string& path) {
  Sound& sound = sounds[path];
  if (!sound) sound = CreateInstance(path);
  return sound;
}

// Two tracks are at home in some areas and inserted in others, as one and the same sound.
AudioManager::Sound& AudioManager::TrackOf(const std::string& path) {
  auto& config = Config<AudioConfig>();
  return Take(path == config.sad || path == config.bloodMoonSellsword ? inserted_ : tracks_, path);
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

void AudioManager::InsertBGM(const std::string& track) {
  std::string sound = SoundOf(track);
  if (sound.empty() || Take(inserted_, sound).IsPlaying()) return;
  if (isInserting_) engine::Log::Warning("New BGM replace the old one");
  EndInserted();
  isInserting_ = true;
  FindCurrentBGM();
  StopAllBGM();
  currentBGM_.Stop();
  currentInsertedBGM_ = Take(inserted_, sound);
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

void AudioManager::SetBGMIntensity(BGMWithIntensityParm type, float value) {
  if (type == BGMWithIntensityParm::none) return;
  Sound track = TrackOf(Config<AudioConfig>().*kRooms[size_t(type) - 1]);
  double time = type == BGMWithIntensityParm::murderRoom ? 3 : 2;
  auto set = [track](float intensity) mutable { track.Set("Intensity", intensity); };
  engine::Value(track.Get("Intensity"), value, time, set);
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
