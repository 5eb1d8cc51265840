#include "Store.h"

#include <unistd.h>

#include <chrono>
#include <cstdint>
#include <cstdio>
#include <cstdlib>
#include <fstream>

#include "Atlas.h"

namespace fs = std::filesystem;

namespace {

constexpr int kVersion = 9;  // goes up when the same script would give other pictures

std::string HashOf(const std::string& text) {
  // Two streams: long enough that no two drawings ever meet.
  uint64_t a = 14695981039346656037ull + kVersion, b = 1099511628211ull;
  for (unsigned char c : text) a = (a ^ c) * 1099511628211ull, b = (b + c) * 6364136223846793005ull + 1442695040888963407ull;
  char name[40];
  snprintf(name, sizeof name, "%016llx%016llx", static_cast<unsigned long long>(a), static_cast<unsigned long long>(b));
  return name;
}

// Writes a folder under another name first, so that nobody finds half a drawing.
void Finish(const fs::path& folder, const Script& script) {
  fs::path unfinished = folder.string() + "." + std::to_string(getpid());
  fs::create_directories(unfinished);
  std::vector<Raster> rasters;
  for (auto& group : script.groups) rasters.push_back(DrawGroup(script, group));
  WriteAtlas(unfinished, script, rasters);
  std::error_code taken;  // somebody else may have finished it meanwhile
  fs::rename(unfinished, folder, taken);
  if (taken) fs::remove_all(unfinished);
}

void Touch(const fs::path& path) {
  std::error_code ignored;
  fs::last_write_time(path, fs::file_time_type::clock::now(), ignored);
}

}  // namespace

Store::Store() {
  const char *cache = std::getenv("XDG_CACHE_HOME"), *home = std::getenv("HOME");
  folder_ = (cache && *cache ? fs::path(cache) : home && *home ? fs::path(home) / ".cache" : fs::temp_directory_path()) / "vazev/pictures";
  fs::create_directories(folder_ / "scripts");
}

fs::path Store::Get(const std::string& content, const std::string& file, bool& drew) const {
  // Unchanged texts need not even be run; changed ones often describe the same drawing as before.
  fs::path known = folder_ / "scripts" / HashOf(SourcesOf(content, file));
  std::string name;
  std::ifstream(known) >> name;
  drew = false;
  if (!name.empty() && fs::exists(folder_ / name / "atlas.lua")) return Touch(known), Touch(folder_ / name), folder_ / name;
  fs::path folder = Draw(content, file, drew);
  std::ofstream(known) << folder.filename().string();
  return folder;
}

fs::path Store::Draw(const std::string& content, const std::string& file, bool& drew) const {
  Script script = RunScript(content, file);
  fs::path folder = folder_ / HashOf(script.everything);
  if (!fs::exists(folder / "atlas.lua")) {
    drew = true;
    try {
      Finish(folder, script);
    } catch (const std::exception& e) {
      throw std::runtime_error(file + ": " + e.what());
    }
  }
  return folder;
}

void Store::Tidy() const {
  auto old = fs::file_time_type::clock::now() - std::chrono::hours(24 * 30);
  std::error_code ignored;
  for (const fs::path& in : {folder_, folder_ / "scripts"})
    for (auto& entry : fs::directory_iterator(in, ignored))
      if (entry.path().filename() != "scripts" && entry.last_write_time(ignored) < old) fs::remove_all(entry.path(), ignored);
}
