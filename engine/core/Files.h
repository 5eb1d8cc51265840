#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace engine {

// The files that designers and tools made, found by name. Content has several roots (the sources, and what the
// build made of them) that look like one folder: "castle/hall.0.png", "core/audio.lua".
class Files {
 public:
  // Makes a folder part of the content; call once for each before anything is loaded.
  static void AddRoot(const std::filesystem::path& folder);
  // Where a file of the content lies, or an empty path.
  static std::filesystem::path Find(const std::string& name);
  // The whole text of a file of the content; empty when there is none.
  static std::string Read(const std::string& name);
  // All names that end so (".scene.lua"), in alphabetical order.
  static std::vector<std::string> Ending(const std::string& suffix);
  // The full name of the one file called so in whatever folder: "Dungeon1_1.scene.lua".
  static std::string Named(const std::string& file);

 private:
  std::map<std::string, std::filesystem::path> paths_;
  std::map<std::string, std::string> names_;
};

}  // namespace engine
