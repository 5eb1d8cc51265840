#pragma once
#include <algorithm>
#include <atomic>
#include <vector>

#include "engine/audio/SoundFile.h"

namespace engine {

// Decoded sound on its way from the thread that reads files to the one that mixes. One writes, one reads, and
// neither ever waits for the other.
class SoundQueue {
 public:
  // Only while nobody reads.
  void Clear() {
    if (frames_.empty()) frames_.resize(kSize);
    written_ = read_ = 0, ended_ = false;
  }

  // The reading thread: takes from the file what there is room for. True if it could take any.
  bool Fill(SoundFile& file, bool loop) {
    if (ended_) return false;
    size_t start = written_ % kSize, room = kSize - (written_ - read_), piece = std::min({room, kSize - start, kPiece});
    if (piece < kPiece && start + piece < kSize) return false;  // worth the trouble only in whole pieces
    size_t got = file.Read(&frames_[start], piece, loop);
    written_ += got;
    if (got < piece) ended_ = true;
    return got > 0;
  }

  // The mixing thread.
  bool Ended() const { return ended_; }
  size_t Ready() const { return written_ - read_; }
  const StereoFrame& operator[](size_t i) const { return frames_[(read_ + i) % kSize]; }
  void Skip(size_t count) { read_ += count; }

 private:
  static constexpr size_t kSize = 1 << 14, kPiece = 1 << 10;  // a third of a second
  std::vector<StereoFrame> frames_;
  std::atomic<size_t> written_ = 0, read_ = 0;
  std::atomic<bool> ended_ = false;
};

}  // namespace engine
