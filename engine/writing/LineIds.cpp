#include "engine/writing/LineIds.h"

#include <fstream>
#include <sstream>

#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/dialogue/Talks.h"

namespace engine {
namespace {

constexpr size_t kColumn = 100;  // where ids stand, out of the reader's way

// The letters and the number of an id at the end of a line; no letters when there is none.
std::pair<std::string, int> IdOf(const std::string& line) {
  size_t mark = line.rfind('#'), digits = line.find_first_of("0123456789", mark == line.npos ? 0 : mark);
  if (mark == line.npos || digits == line.npos || line.find(' ', mark) != line.npos) return {};
  return {line.substr(mark + 1, digits - mark - 1), std::atoi(line.c_str() + digits)};
}

// "a" to "z", then "aa" to "az": the first letters that nobody uses.
std::string FreshLetters(const std::map<std::string, int>& used) {
  std::string letters = "a";
  while (used.count(letters)) {
    if (letters.back() == 'z') letters = std::string(letters.size() + 1, 'a');
    else ++letters.back();
  }
  return letters;
}

// Letters go with a conversation: those that stand in it already, else fresh ones.
std::string LettersAt(size_t at, const std::vector<std::string>& lines, const std::map<std::string, int>& used) {
  for (int step : {-1, 1})
    for (size_t i = at; i < lines.size() && !lines[i].starts_with("conversation"); i += size_t(step))
      if (auto letters = IdOf(lines[i]).first; !letters.empty()) return letters;
  return FreshLetters(used);
}

}  // namespace

std::string WithLineIds(const std::string& text, const std::set<int>& wanted) {
  std::vector<std::string> lines;
  std::istringstream in(text);
  std::map<std::string, int> last;  // the highest number of each letters
  for (std::string line; std::getline(in, line);) {
    if (auto [letters, number] = IdOf(line); !letters.empty()) last[letters] = std::max(last[letters], number);
    lines.push_back(line);
  }
  std::string result;
  for (size_t i = 0; i < lines.size(); ++i) {
    if (wanted.count(int(i) + 1)) {
      std::string letters = LettersAt(i, lines, last);
      lines[i].resize(lines[i].find_last_not_of(" \r") + 1);
      lines[i].append(lines[i].size() + 2 < kColumn ? kColumn - 1 - lines[i].size() : 2, ' ');
      lines[i] += "#" + letters + std::to_string(++last[letters]);
    }
    result += lines[i] + "\n";
  }
  return result;
}

int NameAllLines() {
  std::map<std::string, std::set<int>> wanted;
  auto& talks = Use<Talks>();
  for (auto& title : talks.Titles()) {
    auto script = talks.Read(title);
    for (auto& step : script->steps) {
      if (step.kind == ScriptStep::Say && step.id.empty()) wanted[script->file].insert(step.line);
      for (auto& response : step.responses)
        if (response.id.empty()) wanted[script->file].insert(response.line);
    }
  }
  int count = 0;
  for (auto& [file, lines] : wanted) {
    std::string text = WithLineIds(Files::Read(file), lines);
    std::ofstream(Files::Find(file), std::ios::binary) << text;
    count += int(lines.size());
  }
  return count;
}

}  // namespace engine
