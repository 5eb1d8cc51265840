#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/dialogue/Script.h"

namespace engine {

// All conversations that writers wrote, by title, and their translations. At the start only the titles are read, each
// conversation when somebody asks for it.
class Talks {
 public:
  Talks();
  std::vector<std::string> Titles() const;
  bool Has(const std::string& title) const { return sources_.count(title); }
  // Null when there is none of that title. Errors are reported, or go to the list.
  std::shared_ptr<const Script> Read(const std::string& title, std::vector<ScriptError>* errors = nullptr);

  // A line in the language of now; as it was written when nobody has translated it.
  std::string Translated(const std::string& file, const std::string& id, const std::string& text);
  // The lines of a file of conversations in another language, by id.
  using Translations = std::map<std::string, std::string>;
  const Translations& TranslationsOf(const std::string& file, const std::string& language);

 private:
  struct Source { std::string file; size_t from, to; int line; };
  void FindTalks(const std::string& file);

  std::map<std::string, Source> sources_;
  std::map<std::string, std::shared_ptr<const Script>> scripts_;
  std::map<std::string, Translations> translations_;  // by file and language
};

}  // namespace engine
