#include "engine/audio/SoundEvents.h"

#include <filesystem>

#include "engine/audio/SoundFile.h"
#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Type.h"

namespace engine {

// The folder in which names of the content begin.
static std::filesystem::path RootOf(const std::string& file) {
  std::string path = Files::Find(file).string();
  return path.substr(0, path.size() - file.size());
}

SoundEvents::SoundEvents() {
  silence_.loop = true;
  for (auto& file : Files::Ending(".events.lua")) {
    Reading reading(file);
    Data table = LoadLua(file);
    for (auto& [path, data] : table.Named()) {
      auto scope = reading.In(path);
      Entry& entry = entries_[path];
      TypeOf<SoundEvent>().Read(data, &entry, reading);
      for (auto& name : entry.layers.empty() ? entry.files : entry.layers) {
        entry.paths.push_back(entry.isLate ? RootOf(file) / name : Files::Find(name));
        if (entry.paths.back().empty()) reading.Problem("there is no file " + name);
      }
    }
  }
}

SoundEvents::Entry& SoundEvents::operator[](const std::string& path) {
  auto found = entries_.find(path);
  return found == entries_.end() ? silence_ : found->second;
}

bool SoundEvents::Entry::IsReady() {
  auto isThere = [](const std::filesystem::path& path) {
    std::error_code none;
    return std::filesystem::exists(path, none);
  };
  if (!isLate) return !paths.empty();
  if (!std::all_of(paths.begin(), paths.end(), isThere)) return false;
  for (auto& path : paths) seconds = std::max(seconds, SoundFile::SecondsOf(path));
  isLate = false;
  return true;
}

const std::filesystem::path* SoundEvents::Entry::NextFile() {
  return paths.empty() ? nullptr : &paths[turn++ % paths.size()];
}

// Follows the count of starts and not `Random`, which would change what the game draws next.
float SoundEvents::Entry::NextPitch() const { return vary * (float(turn * 5 % 7) / 6 - 0.5f); }

}  // namespace engine
