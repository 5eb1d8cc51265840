#pragma once
#include <cstdint>
#include <filesystem>
#include <functional>
#include <string>
#include <string_view>

// Where finished pictures and sounds are kept: outside the build folder, for all checkouts of this machine, each under
// the hash of what it was made from.
class Shelf {
 public:
  // `version` goes up when the same source would give another result.
  Shelf(const std::string& kind, int version);
  const std::filesystem::path& Folder() const { return folder_; }
  std::string HashOf(const std::string& source) const;

  // Whether a folder holds all that it was filled with. A crash or a careless hand may have cut files short.
  static bool Has(const std::filesystem::path& folder);
  // Lets `make` fill a folder under another name first, so that nobody finds half of it. Nothing is left of one that
  // fails, on a full disk for example.
  static void Fill(const std::filesystem::path& folder, const std::function<void(const std::filesystem::path&)>& make);
  // Says that somebody still uses this.
  static void Touch(const std::filesystem::path& path);
  // Throws away what was not used for the longest time, until the rest takes no more than so many bytes. What was used
  // in the last hours stays in any case.
  static void Tidy(const std::filesystem::path& folder, std::uintmax_t most);

 private:
  std::filesystem::path folder_;
  int version_;
};

// Writes a whole file, or throws with the reason. Whoever reads it meanwhile finds the old one.
void WriteWhole(const std::filesystem::path& file, std::string_view bytes);
// Lays a link to a finished file; one that is right already stays untouched, since a game may be reading it.
void Link(const std::filesystem::path& target, const std::filesystem::path& link);
