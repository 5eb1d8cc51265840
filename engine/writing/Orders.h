#pragma once
#include <filesystem>
#include <map>
#include <string>

namespace engine {

// An order that conversations and scenes may give everywhere: what it takes, and what its code says about it.
struct Order { std::string takes, about; };

// Those that the C++ files of a folder register with command(...) or order(...), by their names.
std::map<std::string, Order> ReadOrders(const std::filesystem::path& code);
// Prints all of them, a line each. Gives the exit code.
int PrintOrders(const std::filesystem::path& code);
// Prints what one takes and does, and how talks and scenes write it. False when there is no such order.
bool PrintOrder(const std::string& name, const std::filesystem::path& code);

}  // namespace engine
