#include "engine/text/Texts.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"

namespace engine {

Texts::Texts() {
  for (auto& file : Files::Ending("texts.lua")) {
    Data texts = LoadLua(file);
    for (auto& [key, languages] : texts.Named())
      for (auto& [language, text] : languages.Named()) texts_[key][language] = text.Text();
  }
}

const std::string& Texts::Localize(const std::string& key) {
  auto& self = Use<Texts>();
  auto found = self.texts_.find(key);
  if (found == self.texts_.end()) {
    Log::Warning("There is no text \"", key, "\"");
    return self.texts_[key]["en"] = key;  // said once
  }
  auto text = found->second.find(Language());
  return text != found->second.end() ? text->second : found->second["en"];
}

bool Texts::Has(const std::string& key) { return Use<Texts>().texts_.count(key); }
int Texts::Version() { return Use<Texts>().version_; }
const Language& Texts::LanguageNow() { return Languages()[Use<Texts>().language_]; }
const std::string& Texts::Language() { return LanguageNow().code; }

void Texts::SetLanguage(const std::string& code) {
  auto isMeant = [&](auto& language) { return language.code == code; };
  auto found = std::find_if(Languages().begin(), Languages().end(), isMeant);
  if (found == Languages().end()) return;
  Use<Texts>().language_ = size_t(found - Languages().begin());
  ++Use<Texts>().version_;
}

const std::string& Texts::Next(int by) {
  size_t all = Languages().size(), steps = by > 0 ? 1 : all - 1;
  return Languages()[(Use<Texts>().language_ + steps) % all].code;
}

const std::vector<Language>& Texts::Languages() {
  static const std::vector<engine::Language> languages = {
      {"en", "English", "Noto Serif CJK TC", {"en"}},
      {"zh", "繁體中文", "Noto Serif CJK TC", {"zh_TW", "zh_HK", "zh_MO"}},
      {"zh_CN", "简体中文", "Noto Serif CJK SC", {"zh"}},
  };
  return languages;
}

const std::string& Texts::LanguageFor(const std::string& desktop) {
  for (auto& language : Languages())
    for (auto& beginning : language.desktops)
      if (desktop.starts_with(beginning)) return language.code;
  return Languages().front().code;
}

}  // namespace engine
