/*
 * Encodes lists of samples as Ogg Vorbis and writes them to disk piece by piece. WriteOgg opens an
 * OggFile, which puts the headers out at once, then calls Add for each piece and End after the
 * last. Both go through Encode, which turns samples into packets, and Write, which moves finished
 * pages into the file. Without End the last sound stays in the encoder.
 */
#include "WriteOgg.h"

#include <vorbis/vorbisenc.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

namespace {

constexpr long kRate = 48000;

class OggFile {
 public:
  OggFile(const std::filesystem::path& file, int channels, float quality, const std::vector<std::string>& notes)
      : file_(file), out_(file, std::ios::binary) {
    vorbis_info_init(&info_);
    if (!out_ || vorbis_encode_init_vbr(&info_, channels, kRate, quality) != 0)
      throw std::runtime_error("can't write " + file.string());
    vorbis_comment_init(&comment_);
    for (auto& note : notes) vorbis_comment_add(&comment_, note.c_str());
    vorbis_analysis_init(&analysis_, &info_), vorbis_block_init(&analysis_, &block_);
    ogg_stream_init(&stream_, 1);
    ogg_packet headers[3];
    vorbis_analysis_headerout(&analysis_, &comment_, &headers[0], &headers[1], &headers[2]);
    for (auto& header : headers) ogg_stream_packetin(&stream_, &header);
    // Flushing ends the page here, so that sound begins on a page of its own, as Vorbis demands.
    Write(ogg_stream_flush);
  }
  ~OggFile() {
    // The block and the analysis lean on info_, so it goes last.
    ogg_stream_clear(&stream_), vorbis_block_clear(&block_), vorbis_dsp_clear(&analysis_);
    vorbis_comment_clear(&comment_), vorbis_info_clear(&info_);
  }

  void Add(const std::vector<std::vector<float>>& channels, size_t start, size_t count) {
    float** buffer = vorbis_analysis_buffer(&analysis_, int(count));
    for (size_t c = 0; c < channels.size(); ++c) std::copy_n(&channels[c][start], count, buffer[c]);
    Encode(int(count));
  }
  // Throws when not all of it could be written.
  void End() {
    // A count of 0 tells the encoder that the sound is over, and it hands out what it held back.
    Encode(0);
    Write(ogg_stream_flush);
    // Closing comes before the check, since the last bytes may fail only when they leave the
    // stream's buffer.
    out_.close();
    if (!out_) throw std::runtime_error("can't write " + file_.string());
  }

 private:
  void Encode(int count) {
    vorbis_analysis_wrote(&analysis_, count);
    ogg_packet packet;
    // One piece may give no block or several, as the encoder waits for enough samples to fill one.
    while (vorbis_analysis_blockout(&analysis_, &block_) == 1) {
      vorbis_analysis(&block_, nullptr), vorbis_bitrate_addblock(&block_);
      while (vorbis_bitrate_flushpacket(&analysis_, &packet))
        ogg_stream_packetin(&stream_, &packet), Write(ogg_stream_pageout);
    }
  }
  // The caller picks how pages come: ogg_stream_pageout gives only well-filled ones,
  // ogg_stream_flush also a half-empty rest.
  void Write(int (*next)(ogg_stream_state*, ogg_page*)) {
    for (ogg_page page; next(&stream_, &page);)
      out_.write(reinterpret_cast<char*>(page.header), page.header_len)
          .write(reinterpret_cast<char*>(page.body), page.body_len);
  }

  std::filesystem::path file_;
  std::ofstream out_;
  vorbis_info info_;
  vorbis_comment comment_;
  vorbis_dsp_state analysis_;
  vorbis_block block_;
  ogg_stream_state stream_;
};

}  // namespace

void WriteOgg(const std::filesystem::path& file, const std::vector<std::vector<float>>& channels, float quality,
              const std::vector<std::string>& notes) {
  constexpr size_t kPiece = 4096;
  OggFile ogg(file, int(channels.size()), quality, notes);
  // The first channel sets the length, so there must be one, and no other may be shorter. 10000
  // frames go as 4096, 4096 and 1808.
  for (size_t at = 0; at < channels[0].size(); at += kPiece)
    ogg.Add(channels, at, std::min(kPiece, channels[0].size() - at));
  ogg.End();
}
