#include "engine/writing/StoryNumbers.h"

#include <cstdio>
#include <regex>

#include "engine/core/Log.h"
#include "engine/saves/SafeFile.h"
#include "engine/writing/CodeWords.h"
#include "engine/writing/EachCode.h"

namespace engine {
namespace {

namespace fs = std::filesystem;

class NumberReader {
 public:
  explicit NumberReader(const std::string& variable)
      : variable_(variable),
        sets_(Call("Set") + R"(,\s*(\d+))"),
        compares_(Call("Int") + R"(\)\s*[<>=~]=?\s*(\d+))"),
        within_(Call("Within") + R"(,\s*(\d+),\s*(\d+))") {}

  void Read(const std::string& code, const std::string& place) {
    if (code.find(variable_) == code.npos) return;
    auto each = [&](const std::regex& pattern, std::set<std::string> NumberUse::*who) {
      for (std::sregex_iterator found(code.begin(), code.end(), pattern), end; found != end; ++found)
        for (size_t i = 1; i < found->size(); ++i) (numbers[NumberOf((*found)[i])].*who).insert(place);
    };
    each(sets_, &NumberUse::set);
    each(compares_, &NumberUse::asked);
    each(within_, &NumberUse::asked);
  }

  std::map<int, NumberUse> numbers;

 private:
  std::string Call(const char* function) const {
    return Text("\\b", function, R"(\(\s*["'])", std::regex_replace(variable_, std::regex("\\W"), "\\$&"), R"(["'])");
  }

  std::string variable_;
  std::regex sets_, compares_, within_;
};

// Code often gives the numbers names of its own.
std::set<std::string> FilesThatName(const std::string& variable, const fs::path& folder) {
  std::set<std::string> files;
  std::error_code none;
  for (auto& entry : fs::recursive_directory_iterator(folder, none))
    if (entry.is_regular_file() && ReadWhole(entry.path()).find('"' + variable + '"') != std::string::npos)
      files.insert(entry.path().filename());
  return files;
}

void Print(const char* what, const std::set<std::string>& files) {
  if (!files.empty()) printf("  %s", what);
  for (auto& file : files) printf(" %s", file.c_str());
}

}  // namespace

std::map<int, NumberUse> ReadStoryNumbers(const std::string& variable) {
  NumberReader reader(variable);
  EachCode([&](auto& code, auto& place) { reader.Read(code, place); });
  return reader.numbers;
}

int PrintStoryNumbers(const std::string& variable, const fs::path& code) {
  auto numbers = ReadStoryNumbers(variable);
  auto files = FilesThatName(variable, code);
  for (auto& [number, use] : numbers) {
    printf("%6d", number);
    Print("set", use.set);
    Print("asked", use.asked);
    puts("");
  }
  Print("named in", files);
  if (!files.empty()) puts("");
  if (!numbers.empty() || !files.empty()) return 0;
  fprintf(stderr, "Nobody sets %s to a number or compares it with one.\n", variable.c_str());
  return 2;
}

}  // namespace engine
