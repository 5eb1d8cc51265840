/*
 * Scans Lua text once from left to right and collects quoted texts, numbers, called names and
 * signs of comparison, without parsing it. Read picks a branch by the current character, and each
 * branch leaves `at` behind what it took. For `Int("gold") >= 5` the result is the call Int with
 * the text gold, the text gold once more, the number 5, and compares set.
 */
#include "engine/writing/CodeWords.h"

#include <cctype>
#include <charconv>
#include <climits>
#include <cstdlib>
#include <set>

namespace engine {
namespace {

struct Reader {
  const std::string& code;
  CodeWords words;
  size_t at = 0;

  char Now() const { return at < code.size() ? code[at] : '\0'; }
  bool IsWord() const { return std::isalnum(static_cast<unsigned char>(Now())) || Now() == '_'; }
  void Blanks() { while (std::isspace(static_cast<unsigned char>(Now()))) ++at; }

  std::string Quoted() {
    char quote = code[at++];
    std::string text;
    for (; at < code.size() && code[at] != quote; ++at) text += code[at];
    // Steps over the closing quote. Without one, `at` ends up one past the size, which Now and
    // Read both take as the end.
    ++at;
    return text;
  }

  void Name() {
    size_t from = at;
    while (IsWord()) ++at;
    std::string name = code.substr(from, at - from);
    if (name == "not") words.compares = true;
    bool isPart = from > 0 && (code[from - 1] == '.' || code[from - 1] == ':');  // math.floor
    Blanks();
    static const std::set<std::string> kWordsOfLua = {"not", "and", "or", "if", "return"};
    if (Now() != '(' || isPart || kWordsOfLua.contains(name)) return;
    ++at;
    Blanks();
    words.calls.push_back({name, ""});
    if (Now() == '"' || Now() == '\'') words.texts.push_back(words.calls.back().text = Quoted());
  }

  void Read() {
    while (at < code.size()) {
      if (Now() == '"' || Now() == '\'') words.texts.push_back(Quoted());
      else if (std::isdigit(static_cast<unsigned char>(Now()))) {
        char* end = nullptr;
        words.numbers.push_back(std::strtod(&code[at], &end));
        // A digit stands at the start, so strtod takes at least one character and the loop moves
        // on.
        at = size_t(end - code.data());
      } else if (IsWord()) Name();
      else {
        words.compares |= Now() == '<' || Now() == '>' || Now() == '=' || Now() == '~';
        ++at;
      }
    }
  }
};

}  // namespace

CodeWords ReadCode(const std::string& code) {
  Reader reader{code, {}};
  reader.Read();
  return std::move(reader.words);
}

int NumberOf(const std::string& digits) {
  int number = 0;
  // Text that doesn't begin with a number, or is empty, fails as well and gives INT_MAX.
  bool isTooLong = std::from_chars(digits.data(), digits.data() + digits.size(), number).ec != std::errc();
  return isTooLong ? INT_MAX : number;
}

}  // namespace engine
