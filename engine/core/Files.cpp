/*
 * Maps content names to paths on disk, and bare file names to all content names that share them.
 * `AddRoot` fills both maps through `Add`, and the lookups read them. Readers share the lock and
 * writers hold it alone, so files can be added while other threads look names up.
 */
#include "engine/core/Files.h"

#include <algorithm>
#include <fstream>
#include <mutex>
#include <sstream>

#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {
namespace fs = std::filesystem;

// A link with an ending leads to a file: asking the disk about each of thousands would delay every start.
static bool IsFile(const fs::directory_entry& entry) {
  std::error_code none;
  return (entry.is_symlink(none) && entry.path().has_extension()) || entry.is_regular_file(none);
}

static void Collect(const fs::path& folder, std::vector<fs::path>& found) {
  std::error_code none;
  // A folder that can't be opened gives an empty range here, so it adds nothing.
  for (auto& entry : fs::directory_iterator(folder, none)) {
    if (IsFile(entry)) found.push_back(entry.path());
    else if (entry.is_directory(none)) Collect(entry.path(), found);
  }
}

void Files::AddRoot(const fs::path& folder) {
  std::vector<fs::path> found;
  Collect(folder, found);
  // The order also decides which name `Named` returns, as it takes the first that was added.
  std::sort(found.begin(), found.end());  // disks list their files in any order
  for (auto& path : found) Add(path.lexically_relative(folder).generic_string(), path);
}

void Files::Add(const std::string& name, const fs::path& path) {
  auto& files = Use<Files>();
  std::unique_lock lock(files.mutex_);
  // A name added again leads to the newer path, so a later root overrides an earlier one.
  files.paths_[name] = path;
  auto& alike = files.names_[path.filename().string()];
  if (std::find(alike.begin(), alike.end(), name) == alike.end()) alike.push_back(name);
}

fs::path Files::Find(const std::string& name) {
  auto& files = Use<Files>();
  std::shared_lock lock(files.mutex_);
  auto found = files.paths_.find(name);
  return found == files.paths_.end() ? fs::path() : found->second;
}

std::string Files::Read(const std::string& name) {
  // `Find` returns a copy and has let go of the lock by now, so slow reading holds up nobody who
  // adds files.
  std::ifstream in(Find(name), std::ios::binary);
  std::ostringstream text;
  if (in) text << in.rdbuf();
  return text.str();
}

std::string Files::Made(const std::string& name, const std::string& text) {
  auto& files = Use<Files>();
  std::shared_lock lock(files.mutex_);
  auto found = files.kept_.find(name);
  // The whole text is compared, so what was made of an older text counts as missing.
  return found == files.kept_.end() || found->second.text != text ? "" : found->second.made;
}

void Files::KeepMade(const std::string& name, const std::string& text, const std::string& made) {
  auto& files = Use<Files>();
  std::unique_lock lock(files.mutex_);
  files.kept_[name] = {text, made};
}

std::vector<std::string> Files::Ending(const std::string& suffix) {
  auto& files = Use<Files>();
  std::shared_lock lock(files.mutex_);
  std::vector<std::string> names;
  for (auto& [name, path] : files.paths_)
    if (name.ends_with(suffix)) names.push_back(name);
  return names;
}

std::vector<std::string> Files::AllNamed(const std::string& file) {
  auto& files = Use<Files>();
  std::shared_lock lock(files.mutex_);
  auto found = files.names_.find(file);
  return found == files.names_.end() ? std::vector<std::string>() : found->second;
}

std::string Files::Named(const std::string& file) {
  auto& files = Use<Files>();
  std::shared_lock lock(files.mutex_);
  auto found = files.names_.find(file);
  // `Add` creates a list and puts a name into it under one lock, so a list that is found has a
  // first entry.
  return found == files.names_.end() ? "" : found->second.front();
}

}  // namespace engine
