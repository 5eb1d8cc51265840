#pragma once
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "engine/core/Event.h"
#include "engine/core/Services.h"

namespace engine {

// Where a program finds its content and keeps what it writes.
struct Folders {
  std::filesystem::path program;  // beside the executable: what the build made
  std::filesystem::path content;  // what designers wrote
  std::filesystem::path saves, settings, logs;  // of this player
  std::shared_ptr<void> alone;  // for a test with folders of its own: removes them at the end
  static std::filesystem::path Program();
  // The folders of the desktop standard; with `apart` one of its own, so that a test starts like a new player.
  static Folders Standard(const std::string& name, bool apart);
};

// The program as a whole: whether it goes on, stands still or ends, its version, and what the player's system tells it.
class Application {
 public:
  // Ends the program after this frame; `main` gives the status to whoever started it.
  static void Quit(int status = 0);
  static int Status();
  static bool IsQuitting();
  // The player closes the window. Whoever sets `stays` keeps it open, to ask him first.
  static Event<bool&>& Closing() { return Use<Application>().closing_; }
  // The player presses the keys that change between window and full screen everywhere.
  static Event<>& SwitchScreen() { return Use<Application>().switchScreen_; }
  // Why the game and its sounds stand still: it goes on when no reason is left.
  enum Reason { kUnfocused = 1, kHidden = 2 };
  static void Pause(Reason why, bool paused);
  static bool IsPaused();
  static bool IsHidden();
  static const std::string& Version();
  static void SetVersion(const std::string& version);
  // What the player's desktop speaks, with the country if it says so: "zh_TW". Nothing when it doesn't tell.
  static std::string SystemLanguage();
  // "2031/05/09 21:40:00", by the clock on the player's wall.
  static std::string LocalTime();

 private:
  Event<bool&> closing_;
  Event<> switchScreen_;
  bool quitting_ = false;
  int status_ = 0;
  int pauses_ = 0;
  std::string version_;
};

}  // namespace engine
