#pragma once
#include <string>

namespace engine {

// A number as players read it: at most seven digits that count, and no zeros at the end. 0.5, 12, 33.33333.
std::string PlainNumber(double value);

}  // namespace engine
