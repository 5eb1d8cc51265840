/*
 * Collects names from C++ sources and designers' data, and answers whether a name is among them or
 * which known one it resembles. Near narrows the candidates by length and first letter, then
 * IsSlip compares what is left. The sets are sorted, so of several near names the first in that
 * order is given.
 */
#include "engine/writing/KnownNames.h"

#include <cctype>

#include "engine/saves/SafeFile.h"

namespace engine {
namespace fs = std::filesystem;

void KnownNames::AddCode(const fs::path& folder) {
  // With an error code, a folder that can't be opened yields no entries instead of an exception.
  std::error_code none;
  for (auto& entry : fs::recursive_directory_iterator(folder, none)) {
    if (entry.path().extension() != ".cpp" && entry.path().extension() != ".h") continue;
    const std::string text = ReadWhole(entry.path());
    for (size_t from = text.find('"'); from != text.npos; from = text.find('"', from + 1)) {
      // A line's end closes a quote too, so a single one can't upset the pairing on the lines
      // below.
      size_t to = text.find_first_of("\"\n", from + 1);
      if (to == text.npos) break;
      names_.insert(text.substr(from + 1, to - from - 1));
      from = to;
    }
  }
}

void KnownNames::AddData(const Data& data) {
  if (data.IsText()) names_.insert(data.Text());
  if (!data.IsTable()) return;
  for (auto& item : data.Items()) AddData(item);
  for (auto& [name, value] : data.Named()) {
    names_.insert(name);
    AddData(value);
  }
}

bool KnownNames::Has(const std::string& name) const {
  if (names_.count(name)) return true;
  // For "Attributes.Strength.Max" it tries "Attributes." and then "Attributes.Strength.", each
  // with its dot.
  for (size_t dot = name.find('.'); dot != name.npos; dot = name.find('.', dot + 1))
    if (names_.count(name.substr(0, dot + 1))) return true;
  return false;
}

// Numbers and capitals count: Day1 is no slip for Day2, nor KnightA for KnightB.
static bool IsSlip(const std::string& a, const std::string& b) {
  auto same = [](char x, char y) {
    return std::tolower(static_cast<unsigned char>(x)) == std::tolower(static_cast<unsigned char>(y));
  };
  // Strips what both share at the front and the back, so only the difference is judged. AddQuest
  // and AddQeust leave "ue" and "eu", which are swapped. The back stops where the front ended, so
  // no letter is used twice.
  size_t front = 0, back = 0;
  while (front < std::min(a.size(), b.size()) && same(a[front], b[front])) ++front;
  while (back < std::min(a.size(), b.size()) - front && same(a[a.size() - 1 - back], b[b.size() - 1 - back])) ++back;
  std::string mine = a.substr(front, a.size() - front - back), other = b.substr(front, b.size() - front - back);
  auto counts = [](const std::string& text) {
    return !text.empty() && !std::islower(static_cast<unsigned char>(text[0]));
  };
  bool isSwapped = mine.size() == 2 && other == std::string{mine[1], mine[0]};
  return (isSwapped || (mine.size() <= 1 && other.size() <= 1)) && !counts(mine) && !counts(other);
}

std::string KnownNames::Near(const std::set<std::string>& names, const std::string& name) {
  if (name.size() < 6) return "";
  for (auto& known : names) {
    // Adding on both sides avoids a subtraction that would wrap for an empty name.
    bool isAsLong = known.size() + 1 >= name.size() && known.size() <= name.size() + 1;
    if (known != name && known[0] == name[0] && isAsLong && IsSlip(name, known)) return known;
  }
  return "";
}

}  // namespace engine
