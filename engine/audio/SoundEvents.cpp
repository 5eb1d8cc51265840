#include "engine/audio/SoundEvents.h"

#include <filesystem>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Type.h"

namespace engine {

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
        entry.paths.push_back(Files::Find(name));
        if (entry.paths.back().empty()) reading.Problem("there is no file " + name);
      }
    }
  }
}

SoundEvents::Entry& SoundEvents::operator[](const std::string& path) {
  auto found = entries_.find(path);
  return found == entries_.end() ? silence_ : found->second;
}

const std::filesystem::path* SoundEvents::Entry::NextFile() {
  return paths.empty() ? nullptr : &paths[turn++ % paths.size()];
}

// Goes up and down in steps that never meet the turn of the files; chance would change the game's own.
float SoundEvents::Entry::NextPitch() const { return vary * (float(turn * 5 % 7) / 6 - 0.5f); }

}  // namespace engine
