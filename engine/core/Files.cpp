#include "engine/core/Files.h"

#include <fstream>
#include <sstream>

#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {
namespace fs = std::filesystem;

void Files::AddRoot(const fs::path& folder) {
  auto& files = Use<Files>();
  std::error_code none;
  for (auto& entry : fs::recursive_directory_iterator(folder, fs::directory_options::follow_directory_symlink, none)) {
    if (!entry.is_regular_file(none)) continue;
    std::string name = entry.path().lexically_relative(folder).generic_string();
    files.paths_[name] = entry.path();
    files.names_.emplace(entry.path().filename().string(), name);
  }
}

fs::path Files::Find(const std::string& name) {
  auto& paths = Use<Files>().paths_;
  auto found = paths.find(name);
  return found == paths.end() ? fs::path() : found->second;
}

std::string Files::Read(const std::string& name) {
  std::ifstream in(Find(name), std::ios::binary);
  std::ostringstream text;
  if (in) text << in.rdbuf();
  return text.str();
}

std::vector<std::string> Files::Ending(const std::string& suffix) {
  std::vector<std::string> names;
  for (auto& [name, path] : Use<Files>().paths_)
    if (name.ends_with(suffix)) names.push_back(name);
  return names;
}

std::string Files::Named(const std::string& file) {
  auto& names = Use<Files>().names_;
  auto found = names.find(file);
  return found == names.end() ? "" : found->second;
}

}  // namespace engine
