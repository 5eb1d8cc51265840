#pragma once
#include <set>
#include <string>

namespace engine {

// Gives every line and answer of a file of conversations that has none an id, "#c12": the letters of its neighbours
// and the next free number. `lines` are the numbers of those that need one.
std::string WithLineIds(const std::string& text, const std::set<int>& lines);

// Does so in all files of the content, and says how many lines it named.
int NameAllLines();

}  // namespace engine
