#pragma once
#include <filesystem>
#include <string>
#include <vector>

// Writes samples from -1 to 1, one list for each channel, as an Ogg Vorbis file of 48,000 frames a second. The `notes`
// ("LOOPSTART=48000") lie in its comment.
void WriteOgg(const std::filesystem::path& file, const std::vector<std::vector<float>>& channels, float quality = 0.4f,
              const std::vector<std::string>& notes = {});
