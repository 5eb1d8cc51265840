#pragma once
#include <filesystem>
#include <string>

#include "engine/data/Data.h"

namespace engine {

// Small settings by key, written at once: the language, changed keys.
class Preferences {
 public:
  // Where their file lies; call it before the first use. Without a folder they last as long as the game.
  static void SetFolder(const std::filesystem::path& folder);
  static std::string Get(const std::string& key, const std::string& fallback = "");
  static void Set(const std::string& key, const std::string& value);

 private:
  std::filesystem::path file_;
  Data values_, changed_;  // all of them, and what this game has written
};

}  // namespace engine
