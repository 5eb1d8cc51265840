#include "engine/writing/TextCheck.h"

#include <map>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/text/Texts.h"

namespace engine {
namespace {

using Keys = std::map<std::string, std::string>;  // with the file that has them

void CheckLabels(const Data& data, const std::string& file, const Keys& keys) {
  if (!data.IsTable()) return;
  for (auto& item : data.Items()) CheckLabels(item, file, keys);
  for (auto& [name, value] : data.Named()) {
    const std::string& key = value["key"].Text();
    if (name == "Label" && !key.empty() && !keys.count(key)) Problems::Report({file, "Label.key", "there is no text \"" + key + "\""});
    CheckLabels(value, file, keys);
  }
}

}  // namespace

Unfinished CheckTexts() {
  Unfinished untranslated{"texts without a translation", {}};
  Keys keys;
  for (auto& file : Files::Ending("texts.lua")) {
    Data texts = LoadLua(file);
    for (auto& [key, words] : texts.Named()) {
      auto [other, isNew] = keys.emplace(key, file);
      if (!isNew) Problems::Report({file, key, "is also in " + other->second});
      if (!words["en"]) Problems::Report({file, key, "has no English text"});
      for (auto& language : Texts::Languages())
        if (!words[language]) untranslated.names.push_back(key + " " + language);
    }
  }
  for (const char* kind : {".prefab.lua", ".scene.lua"})
    for (auto& file : Files::Ending(kind)) CheckLabels(LoadLua(file), file, keys);
  return untranslated;
}

}  // namespace engine
