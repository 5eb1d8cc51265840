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
  // Frames a second.
  int Rate() const;

 private:
  struct Vorbis;
  std::unique_ptr<Vorbis> vorbis_;
};

}  // namespace engine
