/*
 * Loads the rules of every glossary file once, sorted by language, then holds translations against
 * them. The constructor turns each forbidden word into a rule of its own, and Check reports each
 * rule whose wrong word occurs. Chinese texts get a second test for punctuation.
 */
#include "engine/writing/Glossary.h"

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"

namespace engine {
namespace {

// Chinese has marks of its own, as wide as its letters.
bool HasWesternMark(const std::string& words) {
  for (size_t i = words.find_first_of(",.!?;:"); i != std::string::npos; i = words.find_first_of(",.!?;:", i + 1)) {
    // In UTF-8, bytes from 0x80 up belong to characters beyond ASCII. So a comma right behind 店 is
    // found, while the point in "3.5" is not.
    bool isBehindALetter = i > 0 && static_cast<unsigned char>(words[i - 1]) >= 0x80;
    if (isBehindALetter) return true;
  }
  return false;
}

}  // namespace

Glossary::Glossary() {
  for (auto& file : Files::Ending("glossary.lua")) {
    Data terms = LoadLua(file);
    for (auto& term : terms.Items())
      for (auto& [language, words] : term["never"].Named())
        for (auto& wrong : words.Items()) rules_[language].push_back({wrong.Text(), term[language].Text()});
  }
}

void Glossary::Check(const std::string& words, const std::string& language, const std::string& file,
                     const std::string& place) const {
  if (auto found = rules_.find(language); found != rules_.end())
    for (auto& rule : found->second) {
      // A plain search, so the word also counts inside a longer one.
      if (words.find(rule.wrong) == std::string::npos) continue;
      std::string advice = rule.right.empty() ? " has no place in this language" : " is called " + rule.right + " here";
      Problems::Report({file, place, rule.wrong + advice});
    }
  if (language.starts_with("zh") && HasWesternMark(words))
    Problems::Report({file, place, "has a western mark behind a Chinese letter"});
}

}  // namespace engine
