#include "Shelf.h"

#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <cerrno>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <fstream>
#include <stdexcept>
#include <vector>

namespace fs = std::filesystem;

namespace {

constexpr const char* kList = "whole";  // names the files of a folder with their sizes

// A name beside a path that no other thread or process uses.
fs::path Unfinished(const fs::path& path) {
  static std::atomic<int> count = 0;
  return path.string() + "." + std::to_string(getpid()) + "." + std::to_string(++count);
}

std::uintmax_t SizeOf(const fs::path& path) {
  constexpr std::uintmax_t kBlock = 4096;  // the least that anything takes
  std::error_code none;
  std::uintmax_t size = kBlock;
  for (auto& entry : fs::directory_iterator(path, none))
    size += entry.is_regular_file(none) ? entry.file_size(none) + kBlock : 0;
  return size;
}

std::string ListFiles(const fs::path& folder) {
  std::string list;
  for (auto& entry : fs::directory_iterator(folder)) {
    if (!entry.file_size()) throw std::runtime_error("can't write " + entry.path().string());
    list += std::to_string(entry.file_size()) + ' ' + entry.path().filename().string() + '\n';
  }
  return list;
}

// Whether a folder is there, or can be made, and takes files.
bool IsUsable(const fs::path& folder) {
  std::error_code none;
  fs::create_directories(folder, none);
  return access(folder.c_str(), W_OK | X_OK) == 0;
}

}  // namespace

// Where the cache can't be written, things are kept beside the tools, for this checkout alone.
Shelf::Shelf(const std::string& kind, int version) : version_(version) {
  const char *cache = std::getenv("XDG_CACHE_HOME"), *home = std::getenv("HOME");
  folder_ = (cache && *cache ? fs::path(cache)
             : home && *home ? fs::path(home) / ".cache"
                             : fs::temp_directory_path()) /
            "vazev" / kind;
  if (IsUsable(folder_)) return;
  folder_ = fs::read_symlink("/proc/self/exe").parent_path().parent_path() / "kept" / kind;
  fs::create_directories(folder_);
}

std::string Shelf::HashOf(const std::string& source) const {
  // Two streams: long enough that no two sources ever meet.
  uint64_t a = 14695981039346656037ull + uint64_t(version_), b = 1099511628211ull;
  for (unsigned char c : source) {
    a = (a ^ c) * 1099511628211ull;
    b = (b + c) * 6364136223846793005ull + 1442695040888963407ull;
  }
  char name[40];
  snprintf(name, sizeof name, "%016llx%016llx", static_cast<unsigned long long>(a), static_cast<unsigned long long>(b));
  return name;
}

bool Shelf::Has(const fs::path& folder) {
  std::ifstream list(folder / kList);
  std::error_code none;
  std::uintmax_t size = 0;
  std::string name;
  int files = 0;
  for (; list >> size >> name; ++files)
    if (fs::file_size(folder / name, none) != size) return false;
  return files > 0;
}

void Shelf::Fill(const fs::path& folder, const std::function<void(const fs::path&)>& make) {
  fs::path unfinished = Unfinished(folder);
  std::error_code none;
  try {
    fs::create_directories(unfinished);
    make(unfinished);
    WriteWhole(unfinished / kList, ListFiles(unfinished));
  } catch (...) {
    fs::remove_all(unfinished, none);
    throw;
  }
  std::error_code taken;
  fs::rename(unfinished, folder, taken);
  if (!taken) return;
  if (!Has(folder)) {
    fs::remove_all(folder, none);
    fs::rename(unfinished, folder, taken);
  }
  fs::remove_all(unfinished, none);  // somebody else has finished it meanwhile
}

void Shelf::Touch(const fs::path& path) {
  std::error_code ignored;
  fs::last_write_time(path, fs::file_time_type::clock::now(), ignored);
}

void Shelf::Tidy(const fs::path& folder, std::uintmax_t most) {
  struct Kept { fs::file_time_type used; std::uintmax_t size; fs::path path; };
  std::vector<Kept> all;
  std::uintmax_t sum = 0;
  std::error_code none;
  for (auto& entry : fs::directory_iterator(folder, none)) {
    all.push_back({entry.last_write_time(none), SizeOf(entry.path()), entry.path()});
    sum += all.back().size;
  }
  std::sort(all.begin(), all.end(), [](auto& a, auto& b) { return a.used < b.used; });
  auto recent = fs::file_time_type::clock::now() - std::chrono::hours(3);
  for (auto& kept : all) {
    if (sum <= most || kept.used > recent) return;
    fs::remove_all(kept.path, none);
    sum -= kept.size;
  }
}

void WriteWhole(const fs::path& file, std::string_view bytes) {
  fs::path unfinished = Unfinished(file);
  errno = 0;
  std::ofstream out(unfinished, std::ios::binary);
  out.write(bytes.data(), std::streamsize(bytes.size()));
  out.close();
  std::error_code error(out ? 0 : errno ? errno : EIO, std::generic_category());
  if (!error) fs::rename(unfinished, file, error);
  if (!error) return;
  std::error_code none;
  fs::remove(unfinished, none);
  throw std::runtime_error("can't write " + file.string() + ": " + error.message());
}

void Link(const fs::path& target, const fs::path& link) {
  std::error_code none;
  if (fs::read_symlink(link, none) == target) return;
  fs::path fresh = Unfinished(link);
  fs::create_symlink(target, fresh);
  fs::rename(fresh, link);
}
