#pragma once
#include <filesystem>
#include <string>

namespace engine {

// Writes a file so that at every moment either the old or the new one is whole on the disk. The old one stays beside it
// as `<name>.before`; one that can't be used doesn't take that place, but is set aside. Gives the reason when the file
// can't be written: then the old one is untouched.
enum class OldFile { Fine, Unusable };
std::string WriteSafely(const std::filesystem::path& path, const std::string& text, OldFile old = OldFile::Fine);
// Moves a file that can't be used to `<name>.damaged`, or `.damaged2` and so on, so that nothing is written over it.
void SetAside(const std::filesystem::path& path);
// The one before a file that can't be used.
std::filesystem::path BeforeOf(const std::filesystem::path& path);
// Sets such a file aside and gives its place to the one before it. Answers like `WriteSafely`.
std::string PutBack(const std::filesystem::path& path);
// Removes what games left half written that were stopped at it.
void RemoveUnfinished(const std::filesystem::path& folder);
// The whole text, or nothing when there is no such file.
std::string ReadWhole(const std::filesystem::path& path);

}  // namespace engine
