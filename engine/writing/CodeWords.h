#pragma once
#include <string>
#include <vector>

namespace engine {

// What a piece of a conversation's Lua mentions, as far as it can be told without running it.
struct CodeWords {
  struct Call {
    std::string name;
    std::string text;  // its first argument, when that stands there in quotes
  };
  std::vector<Call> calls;
  std::vector<std::string> texts;  // all that stands in quotes
  std::vector<double> numbers;
  bool compares = false;           // whether it compares, assigns or says `not`
};

CodeWords ReadCode(const std::string& code);
// Reads digits as an int; INT_MAX when they don't fit.
int NumberOf(const std::string& digits);

}  // namespace engine
