#pragma once
#include <filesystem>
#include <string>

namespace engine {

// Writes a file so that at every moment either the old or the new one is whole on the disk; the old one stays beside it
// as `<name>.before`. Gives the reason when it can't: then the old file is untouched.
std::string WriteSafely(const std::filesystem::path& path, const std::string& text);
// Moves a file that can't be used to `<name>.damaged`, so that nothing is written over it.
void SetAside(const std::filesystem::path& path);
// The whole text, or nothing when there is no such file.
std::string ReadWhole(const std::filesystem::path& path);

}  // namespace engine
