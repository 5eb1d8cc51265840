#pragma once
#include <map>
#include <string>
#include <vector>

namespace engine {

// All words that the player reads outside of talks, by key: `<area>/texts.lua` holds, for each key, the text in every
// language. A missing translation gives English; a missing key gives itself, with a line in the log.
class Texts {
 public:
  Texts();
  static const std::string& Localize(const std::string& key);
  static bool Has(const std::string& key);
  // "en", "zh" or "zh_CN".
  static const std::string& Language();
  static void SetLanguage(const std::string& language);
  static const std::vector<std::string>& Languages();
  // Goes up with each change of the language.
  static int Version();

 private:
  std::map<std::string, std::map<std::string, std::string>> texts_;
  std::string language_ = "en";
  int version_ = 0;
};

inline const std::string& Localize(const std::string& key) { return Texts::Localize(key); }

}  // namespace engine
