#pragma once
#include <unistd.h>

#include <filesystem>
#include <fstream>

// An empty folder of one test, which goes with it. Tests that run at the same time have one each.
class ScratchFolder {
 public:
  ScratchFolder() { std::filesystem::create_directories(path); }
  ~ScratchFolder() { std::filesystem::remove_all(path); }
  ScratchFolder(const ScratchFolder&) = delete;

  // Also makes the folders on the way to the file.
  void Write(const std::string& name, const std::string& text) const {
    std::filesystem::create_directories((path / name).parent_path());
    std::ofstream(path / name) << text;
  }
  std::string Read(const std::string& name) const {
    std::ifstream in(path / name);
    return {std::istreambuf_iterator<char>(in), {}};
  }

  const std::filesystem::path path = std::filesystem::temp_directory_path() / ("vazev-test-" + std::to_string(getpid()));
};
