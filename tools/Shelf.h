#pragma once
#include <filesystem>
#include <functional>
#include <string>

// Where finished pictures and sounds are kept: outside the build folder, for all checkouts of this machine, each under
// the hash of what it was made from.
class Shelf {
 public:
  // `version` goes up when the same source would give another result.
  Shelf(const std::string& kind, int version);
  const std::filesystem::path& Folder() const { return folder_; }
  std::string HashOf(const std::string& source) const;

  // Lets `make` fill a folder under another name first, so that nobody finds half of it.
  static void Fill(const std::filesystem::path& folder, const std::function<void(const std::filesystem::path&)>& make);
  // Says that somebody still uses this.
  static void Touch(const std::filesystem::path& path);
  // Throws away what lies in a folder and was not used for a month.
  static void Tidy(const std::filesystem::path& folder);

 private:
  std::filesystem::path folder_;
  int version_;
};
