#pragma once
#include <filesystem>
#include <map>
#include <string>

namespace engine {

// Where the fonts lie on this machine. They are known by short names, since one file may hold many.
class FontFiles {
 public:
  FontFiles();
  // An empty path when the machine doesn't have it.
  struct Place {
    std::filesystem::path file;
    int face = 0;
    float bolder = 0;  // in parts of the size: some fonts are too light beside the others
  };
  Place Find(const std::string& name) const;

 private:
  std::map<std::string, std::filesystem::path> files_;
};

}  // namespace engine
