#pragma once
#include <string>

namespace engine {

// From now on, when the program falls over, this log says where in the code it was.
void TellOfCrashes(const std::string& log);

}  // namespace engine
