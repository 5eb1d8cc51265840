#pragma once
#include <map>
#include <string>
#include <vector>

namespace engine {

// The words that translators have agreed on. Any `glossary.lua` lists them, each with what must not stand in its place:
// { en = "Inn", zh = "旅店", never = { zh = { "客棧" } } }.
class Glossary {
 public:
  Glossary();
  // Reports what is wrong with the wording of a translation: another word for a term, western marks in Chinese.
  void Check(const std::string& words, const std::string& language, const std::string& file,
             const std::string& place) const;

 private:
  struct Rule { std::string wrong, right; };
  std::map<std::string, std::vector<Rule>> rules_;  // by language
};

}  // namespace engine
