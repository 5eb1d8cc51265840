#pragma once
#include <cstddef>
#include <filesystem>
#include <memory>

namespace engine {

struct StereoFrame { float left = 0, right = 0; };

// A sound on the disk, decoded piece by piece.
class SoundFile {
 public:
  SoundFile();
  ~SoundFile();
  bool Open(const std::filesystem::path& file);
  void Close();
  // Gives up to `count` frames, fewer only when the sound ends. A loop goes on without a gap, with its first frame or
  // with the one that the file names: what comes before that is heard once.
  size_t Read(StereoFrame* frames, size_t count, bool loop);
  // How long a sound lasts.
  static float SecondsOf(const std::filesystem::path& file);
  // Frames a second.
  int Rate() const;
  // Frames from one bar of music to the next; 0 when the file doesn't tell.
  long Bar() const { return bar_; }

 private:
  // One channel on its way from the end of a loop to its beginning. A file keeps the two a little differently, which
  // ticks in a quiet drone; so the difference fades out.
  struct Seam {
    float last = 0, slope = 0, gap = 0;
    float Cross(float sample, bool turns);
  };
  struct Vorbis;
  long loopFrom_ = 0, bar_ = 0;
  std::unique_ptr<Vorbis> vorbis_;
  Seam left_, right_;
};

}  // namespace engine
