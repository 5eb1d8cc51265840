#include "engine/text/Numbers.h"

#include <cmath>
#include <cstdio>

namespace engine {

std::string PlainNumber(double value) {
  char text[64];
  double size = std::fabs(value);
  snprintf(text, sizeof(text), size >= 1e7 && size < 1e18 ? "%.0f" : "%.7g", value);
  return text[0] == '-' && value == 0 ? "0" : text;
}

}  // namespace engine
