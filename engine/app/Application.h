#pragma once
#include <filesystem>
#include <functional>
#include <string>

namespace engine {

// Where a program finds its content and keeps what it writes.
struct Folders {
  std::filesystem::path program;  // beside the executable: what the build made
  std::filesystem::path content;  // what designers wrote
  std::filesystem::path saves;    // of this player
  // The folders of the desktop standard; with `apart` a new empty one, so that a test starts like a new player.
  static Folders Standard(const std::string& name, bool apart);
};

// The outer loop: runs the steps that are due and draws, until the window is closed or the game says so.
class Application {
 public:
  static void Run();
  // Ends the program after this frame.
  static void Quit();
  static bool IsQuitting();

 private:
  bool quitting_ = false;
};

}  // namespace engine
