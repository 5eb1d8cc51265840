#include "engine/audio/SoundFile.h"

#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <string_view>

namespace engine {

struct SoundFile::Vorbis {
  OggVorbis_File file;
  ~Vorbis() { ov_clear(&file); }
};

SoundFile::SoundFile() = default;
SoundFile::~SoundFile() = default;

float SoundFile::Seam::Cross(float sample, bool turns) {
  constexpr float kMost = 0.02f;  // a larger step belongs to the sound
  if (turns) gap = std::clamp(last + slope - sample, -kMost, kMost);
  sample += gap, gap *= 0.98f;
  slope = sample - last, last = sample;
  return sample;
}

// A number that the file's comment gives a name.
static long Noted(OggVorbis_File& file, std::string_view name) {
  const vorbis_comment& comment = *ov_comment(&file, -1);
  for (int i = 0; i < comment.comments; ++i)
    if (std::string_view(comment.user_comments[i]).starts_with(name))
      return std::max(0l, std::atol(comment.user_comments[i] + name.size()));
  return 0;
}

bool SoundFile::Open(const std::filesystem::path& file) {
  left_ = right_ = {};
  loopFrom_ = bar_ = 0;
  vorbis_ = std::make_unique<Vorbis>();
  if (ov_fopen(file.c_str(), &vorbis_->file) != 0) {
    vorbis_ = nullptr;
    return false;
  }
  loopFrom_ = Noted(vorbis_->file, "LOOPSTART=");
  bar_ = Noted(vorbis_->file, "BAR=");
  return true;
}

float SoundFile::SecondsOf(const std::filesystem::path& file) {
  SoundFile sound;
  return sound.Open(file) ? std::max(0.f, float(ov_time_total(&sound.vorbis_->file, -1))) : 0;
}

void SoundFile::Close() { vorbis_ = nullptr; }

int SoundFile::Rate() const { return vorbis_ ? int(ov_info(&vorbis_->file, -1)->rate) : 0; }

size_t SoundFile::Read(StereoFrame* frames, size_t count, bool loop) {
  size_t done = 0;
  for (bool again = false; vorbis_ && done < count;) {
    float** channels = nullptr;
    long got = ov_read_float(&vorbis_->file, &channels, int(count - done), nullptr);
    if (got == OV_HOLE) continue;
    if (got <= 0) {  // the end, or a damaged file; one without a single frame must not turn for ever
      if (!loop || again || ov_pcm_seek(&vorbis_->file, loopFrom_) != 0) break;
      again = true;
      continue;
    }
    const float* right = channels[ov_info(&vorbis_->file, -1)->channels > 1 ? 1 : 0];
    for (long i = 0; i < got; ++i, again = false)
      frames[done++] = {left_.Cross(channels[0][i], again), right_.Cross(right[i], again)};
  }
  return done;
}

}  // namespace engine
