#pragma once
#include <string>

namespace engine {

// From now on a crash writes into this log file where in the code it happened.
void TellOfCrashes(const std::string& file);

}  // namespace engine
