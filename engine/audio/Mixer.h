#pragma once
#include <array>
#include <atomic>
#include <condition_variable>
#include <filesystem>
#include <memory>
#include <mutex>
#include <string>
#include <thread>

#include "engine/audio/SoundCard.h"
#include "engine/audio/SoundQueue.h"

namespace engine {

// Adds up all that sounds and hands it to the sound card. Three threads share the work: the game's orders, a
// second one reads and decodes files ahead, the sound card's own mixes. While a card plays, the one that mixes
// never waits for the others, so neither a slow disk nor a slow frame is heard. While there is none the second one
// mixes, too: what plays goes on unheard, and is where it belongs when a card comes.
class Mixer {
 public:
  static constexpr int kRate = SoundCard::kRate, kVoices = 64, kLayers = 4, kBuses = 4;
  using Id = unsigned;  // of one playing sound; 0 and those long over are ignored everywhere

  struct Sound {
    std::array<const std::filesystem::path*, kLayers> layers{};  // all in step, each with its own volume
    bool loop = false;
    int bus = 0;
    float left = 1, right = 1, pitch = 1;
    std::array<float, kLayers> volumes{1, 1, 1, 1};
  };

  Mixer();
  ~Mixer();

  // From now on a sound card may be heard whenever there is one. Without this call nothing plays.
  void Open();
  bool IsOpen() const { return card_ != nullptr; }
  // Everything stops where it is, and goes on from there.
  void Pause(bool paused) { paused_ = paused; }
  // What the log should know of the sound card since the last call; mostly nothing.
  std::string Report() { return card_ ? card_->Report() : ""; }

  // Begins a sound; 0 when too many play. Effects leave some voices to music.
  Id Play(const Sound& sound);
  void Stop(Id id, float fadeSeconds);
  void SetPaused(Id id, bool paused);
  void SetVolume(Id id, int layer, float volume);
  void SetPitch(Id id, float pitch);
  void SetBus(int bus, float volume) { buses_[size_t(bus)] = volume; }
  // Slows or speeds up everything, gliding like a tape.
  void SetPitchOfAll(float pitch) { pitchOfAll_ = pitch; }

  // A file that couldn't be read, told once.
  const std::filesystem::path* Unreadable() { return unreadable_.exchange(nullptr); }

  // Both run on threads of their own after `Open`; without it a test calls them.
  bool ReadAhead();
  void Mix(StereoFrame* out, int frames);

 private:
  struct Voice;
  Voice* Find(Id id);
  void Read();

  std::unique_ptr<std::array<Voice, kVoices>> voices_;
  std::array<std::atomic<float>, kBuses> buses_;
  std::atomic<float> pitchOfAll_ = 1;
  std::atomic<const std::filesystem::path*> unreadable_ = nullptr;
  std::atomic<bool> paused_ = false;
  float glidingPitch_ = 1;
  float open_ = 1;  // how loud all is: a pause turns it down to 0 within a hundredth of a second
  Id last_ = 0;

  std::unique_ptr<SoundCard> card_;
  std::thread reader_;
  std::mutex mutex_;
  std::condition_variable news_;
  bool ending_ = false, asked_ = false;
};

}  // namespace engine
