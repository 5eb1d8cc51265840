#pragma once
#include <unistd.h>

#include <filesystem>
#include <fstream>

// An empty folder that goes with its test: use it like the path it is. Tests that run at the same time have one each.
class ScratchFolder : public std::filesystem::path {
 public:
  ScratchFolder() : path(std::filesystem::temp_directory_path() / ("vazev-test-" + std::to_string(getpid()))) {
    create_directories(*this);
  }
  ~ScratchFolder() { remove_all(*this); }
  ScratchFolder(const ScratchFolder&) = delete;

  // Also makes the folder in which the file lies.
  void Write(const std::string& name, const std::string& text) const {
    create_directories((*this / name).parent_path());
    std::ofstream(*this / name) << text;
  }
};
