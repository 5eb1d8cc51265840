#pragma once
#include <filesystem>
#include <map>
#include <shared_mutex>
#include <string>
#include <vector>

namespace engine {

// The files that designers and tools made, found by name. Content has several roots (the sources, and what the
// build made of them) that look like one folder: "castle/hall.0.png", "core/audio.lua".
class Files {
 public:
  // Makes a folder part of the content; call once for each before anything is loaded.
  static void AddRoot(const std::filesystem::path& folder);
  // Tells of a file that was made while the game runs; safe on any thread.
  static void Add(const std::string& name, const std::filesystem::path& path);
  // Where a file of the content lies, or an empty path.
  static std::filesystem::path Find(const std::string& name);
  // The whole text of a file of the content; empty when there is none.
  static std::string Read(const std::string& name);
  // What `KeepMade` has kept for a file, such as its compiled form, which takes a while to make. Empty when there is
  // none, or when it was made of another text. Both are safe on any thread.
  static std::string Made(const std::string& name, const std::string& text);
  static void KeepMade(const std::string& name, const std::string& text, const std::string& made);
  // All names that end so (".scene.lua"), in alphabetical order.
  static std::vector<std::string> Ending(const std::string& suffix);
  // The full name of the one file called so in whatever folder: "Dungeon1_1.scene.lua".
  static std::string Named(const std::string& file);
  // All files of that name, in whatever folders. `Named` finds only the first.
  static std::vector<std::string> AllNamed(const std::string& file);

 private:
  mutable std::shared_mutex mutex_;  // background work looks names up too
  std::map<std::string, std::filesystem::path> paths_;
  std::map<std::string, std::vector<std::string>> names_;
  struct Kept { std::string text, made; };
  std::map<std::string, Kept> kept_;
};

}  // namespace engine
