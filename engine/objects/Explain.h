#pragma once
#include <string>
#include <vector>

namespace engine {

// The names of all components that scene data may use, in alphabetical order.
std::vector<std::string> ComponentNames();
// Prints the fields of one with their first values, and the operations that calls may reach. Gives the exit code.
int PrintComponent(const std::string& name);

}  // namespace engine
