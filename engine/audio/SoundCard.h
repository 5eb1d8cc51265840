#pragma once
#include <chrono>
#include <functional>
#include <memory>
#include <string>
#include <thread>

#include "engine/audio/SoundFile.h"

namespace engine {

// The sound card or sound server of the machine. It may come after the game, go and come back, or never answer: then
// SDL waits for it without an end. So nobody but a thread of this class, the keeper, speaks with SDL about sound, and
// the game never waits for the keeper.
class SoundCard {
 public:
  static constexpr int kRate = 48000;
  // Fills in the next frames. Called by one thread at a time, but not always by the same.
  using Source = std::function<void(StereoFrame* out, int frames)>;

  explicit SoundCard(Source source);
  // After this the source isn't called any more.
  ~SoundCard();

  // To be called all the time, by one thread: while no card asks for sound, the source goes on unheard.
  void StandIn();
  // What the log should know of the card since the last call; mostly nothing.
  std::string Report();

 private:
  struct Line;
  static void Keep(std::shared_ptr<Line> line);
  std::shared_ptr<Line> line_;
  std::thread keeper_;
  std::chrono::steady_clock::time_point stoodIn_;
};

}  // namespace engine
