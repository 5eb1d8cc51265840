/*
 * Turns data into plain values and reports what doesn't fit to the Reading. Numbers pass through
 * NumberIn, whole ones through WholeNumberIn as well, and enumerations through MemberIn, which
 * looks them up with FindMember. A refused value leaves its own target as it was, so what was set
 * there beforehand stays.
 */
#include "engine/data/Convert.h"

#include <algorithm>
#include <climits>
#include <cmath>
#include <cstdlib>

namespace engine {

const EnumName* FindMember(std::span<const EnumName> names, long number) {
  auto found = std::ranges::find(names, number, &EnumName::value);
  return found == names.end() ? nullptr : &*found;
}

const EnumName* FindMember(std::span<const EnumName> names, const std::string& name) {
  auto found = std::ranges::find(names, name, &EnumName::name);
  return found == names.end() ? nullptr : &*found;
}

// A number loses its fraction before the search, so 2.7 finds the member with value 2.
const EnumName* MemberIn(const Data& data, std::span<const EnumName> names, Reading& reading) {
  if (!data.IsNumber()) {
    const EnumName* named = data.IsText() ? FindMember(names, data.Text()) : nullptr;
    if (!named) reading.Problem("knows no \"" + data.Text() + "\"");
    return named;
  }
  std::optional<double> number = WholeNumberIn(data, INT_MIN, INT_MAX, reading);
  if (!number) return nullptr;
  const EnumName* numbered = FindMember(names, long(*number));
  if (!numbered) reading.Problem("knows no " + std::to_string(long(*number)));
  return numbered;
}

void Convert<bool>::Read(const Data& data, bool& value, Reading& reading) {
  if (data.IsBool()) value = data.Bool();
  else reading.Problem("is neither true nor false");
}

void Convert<std::string>::Read(const Data& data, std::string& value, Reading& reading) {
  if (data.IsText()) value = data.Text();
  else reading.Problem("is no text");
}

std::optional<double> NumberIn(const Data& data, Reading& reading) {
  // The NAN fallback makes anything that is no number fail the same test as infinity does.
  if (std::isfinite(data.Number(NAN))) return data.Number();
  reading.Problem(data.IsNumber() ? "is a number out of range" : "is no number");
  return {};
}

std::optional<double> WholeNumberIn(const Data& data, double least, double most, Reading& reading) {
  std::optional<double> number = NumberIn(data, reading);
  if (!number) return {};
  double whole = std::trunc(*number);
  // With a most of 255, 255.9 has become 255 and passes, while 256 fails. For 64-bit types the
  // limit as a double is already rounded up to a power of two and adding 1 changes nothing, so the
  // comparison must stay "less than".
  if (whole >= least && whole < most + 1) return whole;
  reading.Problem("is a number out of range");
  return {};
}

// A shorter list of at least two is taken, too: three numbers for a colour leave its fourth as it
// was.
void ReadNumbers(const Data& data, std::span<float> numbers, Reading& reading) {
  auto& items = data.Items();
  if (items.size() < 2 || items.size() > numbers.size())
    return reading.Problem("is not a list of " + std::to_string(numbers.size()) + " numbers");
  for (size_t i = 0; i < items.size(); ++i) ReadValue(items[i], numbers[i], reading);
}

Data WriteNumbers(std::span<const float> numbers) {
  Data list = Data::Table();
  for (float number : numbers) list.Add(double(number));
  return list;
}

void Convert<Color>::Read(const Data& data, Color& value, Reading& reading) {
  if (!data.IsText()) return ConvertNumbers<Color, 4>::Read(data, value, reading);
  const std::string& text = data.Text();
  char* end = nullptr;
  unsigned long bits = text.size() > 1 ? std::strtoul(text.c_str() + 1, &end, 16) : 0;
  // The order matters: end is still null for texts of fewer than two characters, and the tests
  // before *end turn those away.
  if (text[0] != '#' || (text.size() != 7 && text.size() != 9) || *end)
    return reading.Problem("is no colour like \"#c8283e\"");
  // Six digits get full alpha: c8283e becomes c8283eff, and part(24) then gives 200 / 255.
  if (text.size() == 7) bits = bits << 8 | 0xff;
  auto part = [&](int shift) { return float(bits >> shift & 0xff) / 255; };
  value = {part(24), part(16), part(8), part(0)};
}

}  // namespace engine
