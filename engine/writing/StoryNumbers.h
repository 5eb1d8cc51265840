#pragma once
#include <filesystem>
#include <map>
#include <set>
#include <string>

namespace engine {

// Who sets a variable of the story to a number, and who compares it with that number.
struct NumberUse { std::set<std::string> set, asked; };

// What the numbers of one variable mean, in conversations, scenes and prefabs.
std::map<int, NumberUse> ReadStoryNumbers(const std::string& variable);
// Prints a line for each, and which files of the game's code name the variable. Gives the exit code.
int PrintStoryNumbers(const std::string& variable, const std::filesystem::path& code);

}  // namespace engine
