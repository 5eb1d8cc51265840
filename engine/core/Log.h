#pragma once
#include <sstream>
#include <string>

#include "engine/core/Event.h"

namespace engine {

// Puts texts and numbers together: Text("wave ", 3, " of ", 5).
template <class... Parts> std::string Text(const Parts&... parts) {
  std::ostringstream out;
  (out << ... << parts);
  return out.str();
}

// What the game says about itself. Lines go to the log file and, from warnings on, to the terminal at once.
class Log {
 public:
  enum Level { kInfo, kWarning, kError };

  template <class... Parts> static void Info(const Parts&... parts) { Write(kInfo, Text(parts...)); }
  template <class... Parts> static void Warning(const Parts&... parts) { Write(kWarning, Text(parts...)); }
  template <class... Parts> static void Error(const Parts&... parts) { Write(kError, Text(parts...)); }
  static void Write(Level level, const std::string& line);
  // Raised for every line; the on-screen log and tests listen to it.
  static Event<Level, const std::string&>& Written();
  // Lines go to this file too, from now on. The one of the run before stays beside it, as `<path>.before`.
  static void ToFile(const std::string& path);
};

}  // namespace engine
