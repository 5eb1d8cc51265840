#pragma once
#include <filesystem>
#include <vector>

// Writes samples from -1 to 1, one list for each channel, as an Ogg Vorbis file of 48,000 frames a second.
void WriteOgg(const std::filesystem::path& file, const std::vector<std::vector<float>>& channels, float quality = 0.4f);
