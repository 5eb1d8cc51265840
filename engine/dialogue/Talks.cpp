#include "engine/dialogue/Talks.h"

#include <algorithm>
#include <sstream>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/Problems.h"
#include "engine/text/Texts.h"

namespace engine {

static std::vector<std::string> Lines(const std::string& text) {
  std::vector<std::string> lines;
  std::istringstream in(text);
  for (std::string line; std::getline(in, line);) {
    if (line.ends_with('\r')) line.pop_back();
    lines.push_back(line);
  }
  return lines;
}

// Only the titles are read at the start; a conversation is read when somebody begins it.
Talks::Talks() {
  auto isTranslation = [](const std::string& file) {
    auto isIn = [&](auto& language) { return file.ends_with("." + language.code + ".talk"); };
    return std::any_of(Texts::Languages().begin(), Texts::Languages().end(), isIn);
  };
  for (auto& file : Files::Ending(".talk"))
    if (!isTranslation(file)) FindTalks(file);
}

void Talks::FindTalks(const std::string& file) {
  Source* open = nullptr;
  int number = 0;
  for (auto& line : Lines(Files::Read(file))) {
    ++number;
    auto wrong = [&](const std::string& text) { Problems::Report({Text(file, ":", number), "", text}); };
    if (line.starts_with("conversation")) {
      size_t from = line.find('"'), to = line.rfind('"');
      if (from == to) wrong("a conversation has a title in quotes");
      std::string title = from == to ? line.substr(12) : line.substr(from + 1, to - from - 1);
      if (sources_.count(title)) wrong("there are two conversations \"" + title + "\"");
      open = &(sources_[title] = {file, size_t(number), size_t(number), number + 1});
    } else if (open) {
      open->to = size_t(number);
    } else if (line.find_first_not_of(" \r") != line.npos && !line.starts_with("--")) {
      wrong("stands before the first conversation");
    }
  }
}

std::vector<std::string> Talks::Titles() const {
  std::vector<std::string> titles;
  for (auto& [title, source] : sources_) titles.push_back(title);
  return titles;
}

std::shared_ptr<const Script> Talks::Read(const std::string& title, std::vector<ScriptError>* errors) {
  auto source = sources_.find(title);
  if (source == sources_.end()) return nullptr;
  auto& known = scripts_[title];
  if (known && !errors) return known;
  auto all = Lines(Files::Read(source->second.file));
  std::vector<std::string> lines(all.begin() + long(source->second.from),
                                 all.begin() + long(std::min(source->second.to, all.size())));
  std::vector<ScriptError> found;
  known = std::make_shared<Script>(ParseScript(title, source->second.file, lines, source->second.line, found));
  if (errors) *errors = found;
  else for (auto& error : found) Problems::Report({Text(source->second.file, ":", error.line), "", error.text});
  return known;
}

// Translations stand beside the talks: `dungeon.zh.talk` has a line "#a1 words" for each id.
const Talks::Translations& Talks::TranslationsOf(const std::string& file, const std::string& language) {
  std::string translated = file.substr(0, file.size() - 4) + language + ".talk";
  auto [found, isNew] = translations_.try_emplace(translated);
  if (!isNew) return found->second;
  int number = 0;
  for (auto& line : Lines(Files::Read(translated))) {
    ++number;
    size_t blank = line.find(' ');
    if (line.empty() || line.starts_with("--")) continue;
    if (line[0] != '#' || blank == line.npos ||
        !found->second.emplace(line.substr(1, blank - 1), line.substr(blank + 1)).second)
      Problems::Report({Text(translated, ":", number), "", "is not written as #id and its words, or comes twice"});
  }
  return found->second;
}

std::string Talks::Translated(const std::string& file, const std::string& id, const std::string& text) {
  if (Texts::Language() == "en" || id.empty()) return text;
  auto& translations = TranslationsOf(file, Texts::Language());
  auto words = translations.find(id);
  return words == translations.end() ? text : words->second;
}

}  // namespace engine
