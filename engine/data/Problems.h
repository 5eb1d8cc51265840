#pragma once
#include <string>
#include <vector>

namespace engine {

// Something in the data that can't be right. In play it is a line in the log; the content check collects all.
struct Problem {
  std::string file, place, text;
  std::string Line() const { return file + (place.empty() ? "" : ": " + place) + ": " + text; }
};

// Things that are named somewhere and that nobody has made yet. They don't stop the game.
struct Unfinished {
  std::string what;
  std::vector<std::string> names;
};

class Problems {
 public:
  static void Report(Problem problem);
  // For what is wrong in a file that may be read many times.
  static void ReportOnce(Problem problem);
  // All since the start of this game.
  static const std::vector<Problem>& All();

 private:
  std::vector<Problem> all_;
};

}  // namespace engine
