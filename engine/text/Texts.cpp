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
  auto text = found->second.find(self.language_);
  return text != found->second.end() ? text->second : found->second["en"];
}

bool Texts::Has(const std::string& key) { return Use<Texts>().texts_.count(key); }
const std::string& Texts::Language() { return Use<Texts>().language_; }
int Texts::Version() { return Use<Texts>().version_; }
void Texts::SetLanguage(const std::string& language) {
  if (std::find(Languages().begin(), Languages().end(), language) == Languages().end()) return;
  Use<Texts>().language_ = language;
  ++Use<Texts>().version_;
}

const std::vector<std::string>& Texts::Languages() {
  static const std::vector<std::string> languages = {"en", "zh", "zh_CN"};
  return languages;
}

}  // namespace engine
