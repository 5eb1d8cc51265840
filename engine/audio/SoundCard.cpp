#include "engine/audio/SoundCard.h"

#include <SDL.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <condition_variable>
#include <mutex>
#include <utility>

namespace engine {

using Clock = std::chrono::steady_clock;
constexpr auto kMoment = std::chrono::seconds(1);

// What the keeper and SDL's thread share with the game. The keeper owns it, too: if SDL still waits for an answer when
// the game ends, he stays behind with it.
struct SoundCard::Line {
  std::mutex asking;  // held by whoever calls the source
  Source source;      // none after the end of the game
  std::atomic<Clock::time_point> asked{};  // when the card last wanted sound
  Clock::duration pause = kMoment;  // until the keeper looks again; only his thread uses it

  std::mutex mutex;  // of all that follows
  std::condition_variable changed;
  bool ending = false;  // the game wants the keeper to close the card
  bool ended = false;   // he has done so
  std::string news;

  unsigned Open();
  void Tell(const std::string& trouble);

 private:
  void Ask(StereoFrame* out, int frames);
  std::string told_;  // why there is no sound; the keeper's own
};

void SoundCard::Line::Ask(StereoFrame* out, int frames) {
  asked = Clock::now();
  std::lock_guard lock(asking);
  if (source) source(out, frames);
  else std::fill_n(out, frames, StereoFrame{});
}

// Says once why there is no sound, and once that there is some.
void SoundCard::Line::Tell(const std::string& trouble) {
  if (std::exchange(told_, trouble) == trouble) return;
  std::lock_guard lock(mutex);
  news = trouble.empty() ? "There is sound now" : "No sound: " + trouble;
}

// Gives 0 where there is none. Each time that a card refuses, as one that another program holds, the sound library
// complains in the terminal: so it is asked more and more rarely.
unsigned SoundCard::Line::Open() {
  constexpr Clock::duration kLongest = std::chrono::minutes(1);
  // Not by SDL_InitSubSystem: that counts its calls, and the game's own thread may call it at the same time.
  if (SDL_AudioInit(nullptr) != 0) {
    Tell(SDL_GetError());
    return 0;
  }
  SDL_AudioSpec wanted{};
  wanted.freq = kRate;
  wanted.format = AUDIO_F32SYS;
  wanted.channels = 2;
  wanted.samples = 512;
  wanted.userdata = this;
  wanted.callback = [](void* line, Uint8* out, int bytes) {
    static_cast<Line*>(line)->Ask(reinterpret_cast<StereoFrame*>(out), bytes / int(sizeof(StereoFrame)));
  };
  bool any = SDL_GetNumAudioDevices(0) != 0;  // to try all the same would fill the terminal with complaints
  unsigned card = any ? SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0) : 0;
  if (card) {
    SDL_PauseAudioDevice(card, 0);
    Tell("");
  } else {
    Tell(any ? SDL_GetError() : "there is no sound card");
    SDL_AudioQuit();
  }
  pause = any && !card ? std::min(2 * pause, kLongest) : kMoment;
  return card;
}

static void Close(unsigned card) {
  SDL_CloseAudioDevice(card);
  SDL_AudioQuit();
}

// The keeper's whole life: he looks for a card until there is one, and when that goes, for another. He leaves a moment
// between, since a server that starts again wants the card for itself.
void SoundCard::Keep(std::shared_ptr<Line> line) {
  unsigned card = 0;
  std::unique_lock lock(line->mutex);
  while (!line->ending) {
    lock.unlock();
    if (!card) {
      card = line->Open();
    } else if (SDL_GetAudioDeviceStatus(card) == SDL_AUDIO_STOPPED ||
               SDL_GetNumAudioDevices(0) == 0) {  // newer versions of SDL say no more than this
      line->Tell("the sound card has gone");
      Close(std::exchange(card, 0));
    }
    lock.lock();
    line->changed.wait_for(lock, line->pause, [&] { return line->ending; });
  }
  lock.unlock();
  if (card) Close(card);
  SDL_TLSCleanup();  // what SDL keeps for each thread, as its last error
  lock.lock();
  line->ended = true;
  line->changed.notify_all();
}

SoundCard::SoundCard(Source source) : line_(std::make_shared<Line>()) {
  line_->source = std::move(source);
  keeper_ = std::thread(Keep, line_);
}

SoundCard::~SoundCard() {
  constexpr auto kPatience = std::chrono::seconds(1);
  { std::lock_guard lock(line_->asking); line_->source = nullptr; }
  std::unique_lock lock(line_->mutex);
  line_->ending = true;
  line_->changed.notify_all();
  bool ended = line_->changed.wait_for(lock, kPatience, [&] { return line_->ended; });
  lock.unlock();
  if (ended) keeper_.join();
  else keeper_.detach();
}

std::string SoundCard::Report() {
  std::lock_guard lock(line_->mutex);
  return std::exchange(line_->news, {});
}

void SoundCard::StandIn() {
  constexpr auto kDeaf = std::chrono::milliseconds(500);
  auto now = Clock::now();
  double passed = std::chrono::duration<double>(now - std::exchange(stoodIn_, now)).count();
  if (now - line_->asked.load() < kDeaf) return;
  StereoFrame unheard[4096];
  int frames = int(std::min(passed * kRate, double(std::size(unheard))));
  std::lock_guard lock(line_->asking);
  if (frames > 0) line_->source(unheard, frames);
}

}  // namespace engine
