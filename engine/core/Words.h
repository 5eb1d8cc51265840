#pragma once
#include <iterator>
#include <sstream>
#include <string>
#include <vector>

// Where data names several things, it does so in one text: "door lamp".
namespace engine {

inline std::vector<std::string> Words(const std::string& list) {
  std::istringstream words(list);
  return {std::istream_iterator<std::string>(words), {}};
}

inline bool HasWord(const std::string& list, const std::string& word) {
  return (" " + list + " ").find(" " + word + " ") != list.npos;
}

}  // namespace engine
