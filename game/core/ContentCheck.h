#pragma once
#include <string>
#include <vector>

namespace game {

// Things that scenes and talks name and that nobody has made yet. They don't stop the game.
struct Unfinished {
  std::string what;
  std::vector<std::string> names;
};

// Reads all configuration and tests what belongs together: mistakes go to `engine::Problems`, what is merely
// unfinished is the answer.
std::vector<Unfinished> CheckContent();

}  // namespace game
