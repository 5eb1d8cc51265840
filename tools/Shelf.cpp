#include "Shelf.h"

#include <unistd.h>

#include <chrono>
#include <cstdint>
#include <cstdio>
#include <cstdlib>

namespace fs = std::filesystem;

Shelf::Shelf(const std::string& kind, int version) : version_(version) {
  const char *cache = std::getenv("XDG_CACHE_HOME"), *home = std::getenv("HOME");
  folder_ = (cache && *cache ? fs::path(cache) : home && *home ? fs::path(home) / ".cache" : fs::temp_directory_path()) / "vazev" / kind;
  fs::create_directories(folder_);
}

std::string Shelf::HashOf(const std::string& source) const {
  // Two streams: long enough that no two sources ever meet.
  uint64_t a = 14695981039346656037ull + uint64_t(version_), b = 1099511628211ull;
  for (unsigned char c : source) a = (a ^ c) * 1099511628211ull, b = (b + c) * 6364136223846793005ull + 1442695040888963407ull;
  char name[40];
  snprintf(name, sizeof name, "%016llx%016llx", static_cast<unsigned long long>(a), static_cast<unsigned long long>(b));
  return name;
}

void Shelf::Fill(const fs::path& folder, const std::function<void(const fs::path&)>& make) {
  fs::path unfinished = folder.string() + "." + std::to_string(getpid());
  fs::create_directories(unfinished);
  make(unfinished);
  std::error_code taken;  // somebody else may have finished it meanwhile
  fs::rename(unfinished, folder, taken);
  if (taken) fs::remove_all(unfinished);
}

void Shelf::Touch(const fs::path& path) {
  std::error_code ignored;
  fs::last_write_time(path, fs::file_time_type::clock::now(), ignored);
}

void Shelf::Tidy(const fs::path& folder) {
  auto old = fs::file_time_type::clock::now() - std::chrono::hours(24 * 30);
  std::error_code ignored;
  for (auto& entry : fs::directory_iterator(folder, ignored))
    if (entry.last_write_time(ignored) < old) fs::remove_all(entry.path(), ignored);
}
