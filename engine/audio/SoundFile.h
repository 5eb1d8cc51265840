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
  // Gives up to `count` frames, fewer only when the sound ends. A loop goes on with its first frame, without a gap.
  size_t Read(StereoFrame* frames, size_t count, bool loop);
  // How long a sound lasts.
  static float SecondsOf(const std::filesystem::path& file);
  // Frames a second.
  int Rate() const;

 private:
  // One channel on its way from the end of a loop to its beginning. A file keeps the two a little differently, which
  // ticks in a quiet drone; so the difference fades out.
  struct Seam {
    float last = 0, slope = 0, gap = 0;
    float Cross(float sample, bool turns);
  };
  struct Vorbis;
  std::unique_ptr<Vorbis> vorbis_;
  Seam left_, right_;
};

}  // namespace engine
