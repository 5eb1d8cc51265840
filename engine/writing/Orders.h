#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace engine {

// An order that conversations and scenes may give everywhere: what it takes, and what its code says about it.
struct Order { std::string takes, about; };

// All that are registered, by their names, as far as the C++ files of a folder explain them.
std::map<std::string, Order> ReadOrders(const std::filesystem::path& code);
// Prints all of them, a line each. Gives the exit code.
int PrintOrders(const std::filesystem::path& code);
// Prints what one takes and does, and how talks and scenes write it. False when there is no such order.
bool PrintOrder(const std::string& name, const std::filesystem::path& code);
// The same of a function that only some places or characters offer: the classes of `places`, or tables of content.
bool PrintOffered(const std::string& name, std::vector<std::string> places);

}  // namespace engine
