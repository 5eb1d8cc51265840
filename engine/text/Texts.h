#pragma once
#include <map>
#include <string>
#include <vector>

namespace engine {

// A language that the game speaks.
struct Language {
  std::string code;     // in texts and in names of files
  std::string ownName;  // as those who speak it write it
  std::string letters;  // the font for its Chinese letters: many look different in China and Taiwan
  std::vector<std::string> desktops;  // whose desktop begins like one of these reads it from the first start
};

// All words that the player reads outside of talks, by key: `<area>/texts.lua` holds, for each key, the text in every
// language. A missing translation gives English; a missing key gives itself, with a line in the log.
class Texts {
 public:
  Texts();
  static const std::string& Localize(const std::string& key);
  static bool Has(const std::string& key);
  // The code of the one that is read now.
  static const std::string& Language();
  static void SetLanguage(const std::string& code);
  static const engine::Language& LanguageNow();
  // All of them, in the order in which the settings offer them. The first is what others fall back on.
  static const std::vector<engine::Language>& Languages();
  // The neighbour of the one that is read now: the next, or with -1 the one before.
  static const std::string& Next(int by);
  // What somebody reads who has never chosen, by what his desktop speaks: "zh_TW".
  static const std::string& LanguageFor(const std::string& desktop);
  // Goes up with each change of the language.
  static int Version();

 private:
  std::map<std::string, std::map<std::string, std::string>> texts_;
  size_t language_ = 0;  // its place among all
  int version_ = 0;
};

inline const std::string& Localize(const std::string& key) { return Texts::Localize(key); }

}  // namespace engine
