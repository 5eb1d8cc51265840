#pragma once
#include <string>

namespace engine {

// From now on, when the program falls over, this log file says where in the code it was.
void TellOfCrashes(const std::string& file);

}  // namespace engine
