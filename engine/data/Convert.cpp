#include "engine/data/Convert.h"

#include <cstdlib>

namespace engine {

void Convert<Color>::Read(const Data& data, Color& value, Reading& reading) {
  if (!data.IsText()) return ConvertNumbers<Color, 4>::Read(data, value, reading);
  const std::string& text = data.Text();
  char* end = nullptr;
  unsigned long bits = text.size() > 1 ? std::strtoul(text.c_str() + 1, &end, 16) : 0;
  if (text[0] != '#' || (text.size() != 7 && text.size() != 9) || *end)
    return reading.Problem("is no colour like \"#c8283e\"");
  if (text.size() == 7) bits = bits << 8 | 0xff;
  auto part = [&](int shift) { return float(bits >> shift & 0xff) / 255; };
  value = {part(24), part(16), part(8), part(0)};
}

}  // namespace engine
