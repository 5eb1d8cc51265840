#include "engine/writing/TextCheck.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/text/Texts.h"
#include "engine/writing/Glossary.h"

namespace engine {
namespace {

using Keys = std::map<std::string, std::string>;  // with the file that has them

// `place` names the object whose data this is, with a dot behind it.
void CheckKeys(const Data& data, const std::string& file, std::string place, const Keys& keys,
               const KeyFields& fields) {
  if (!data.IsTable()) return;
  if (data["name"].IsText()) place += data["name"].Text() + ".";
  for (auto& item : data.Items()) CheckKeys(item, file, place, keys, fields);
  for (auto& [name, value] : data.Named()) {
    if (auto field = fields.find(name); field != fields.end()) {
      const std::string& key = value[field->second].Text();
      if (!key.empty() && !keys.count(key))
        Problems::Report({file, place + name + "." + field->second, "there is no text \"" + key + "\""});
    }
    CheckKeys(value, file, place, keys, fields);
  }
}

bool IsLanguage(const std::string& code) {
  auto isMeant = [&](auto& language) { return language.code == code; };
  return std::any_of(Texts::Languages().begin(), Texts::Languages().end(), isMeant);
}

}  // namespace

Unfinished CheckTexts(const KeyFields& fields) {
  Unfinished untranslated{"texts without a translation", {}};
  Keys keys;
  Glossary glossary;
  for (auto& file : Files::Ending("texts.lua")) {
    Data texts = LoadLua(file);
    for (auto& [key, words] : texts.Named()) {
      auto [other, isNew] = keys.emplace(key, file);
      if (!isNew) Problems::Report({file, key, "is also in " + other->second});
      if (!words["en"]) Problems::Report({file, key, "has no English text"});
      for (auto& [language, text] : words.Named())
        if (!IsLanguage(language)) Problems::Report({file, key, "there is no language " + language});
      for (auto& language : Texts::Languages()) {
        const std::string& code = language.code;
        if (words[code]) glossary.Check(words[code].Text(), code, file, key + " " + code);
        else untranslated.names.push_back(key + " " + code);
      }
    }
  }
  for (const char* kind : {".prefab.lua", ".scene.lua"})
    for (auto& file : Files::Ending(kind)) CheckKeys(LoadLua(file), file, "", keys, fields);
  return untranslated;
}

}  // namespace engine
