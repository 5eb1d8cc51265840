#pragma once
#include <memory>
#include <string>

namespace engine {

enum StopMode { FadeOut, AtOnce };

// One sound that can be started, changed and stopped: music, rain, a spell that is being cast. Copies speak of the
// same sound; when the last copy goes, it fades out. Every call on an empty, stopped or released one is harmless.
class SoundInstance {
 public:
  SoundInstance() = default;

  // From the beginning, also during a fade-out.
  void Start();
  void Stop(StopMode mode = FadeOut);
  void Pause(bool paused);
  // Numbers that the sound's data gives a meaning: Set("Intensity", 0.5f).
  void Set(const std::string& parameter, float value);
  float Get(const std::string& parameter) const;
  void SetVolume(float volume);
  float Volume() const;
  // From `Start` until it ends or is stopped; not while it fades out. Counted in frames of the game.
  bool IsPlaying() const;
  bool IsPaused() const;
  // How long it lasts from its start to its end.
  float Seconds() const;
  std::string Path() const;
  // Gives it up for good; one that still plays fades out.
  void Release();

  explicit operator bool() const { return sound_ != nullptr; }
  bool operator==(const SoundInstance& other) const = default;

 private:
  friend class Audio;
  friend SoundInstance CreateInstance(const std::string& path);
  struct Sound;
  std::shared_ptr<Sound> sound_;
};

}  // namespace engine
