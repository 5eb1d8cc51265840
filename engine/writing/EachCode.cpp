/*
 * Hands pieces of code to one callback from two sources. Scripts of conversations give their steps
 * and the conditions of their responses, placed by file and line. Lua content files are loaded and
 * walked to any depth, and each text value in them is passed on with the bare file name, but the
 * names of fields are not.
 */
#include "engine/writing/EachCode.h"

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/Talks.h"

namespace engine {
namespace {

using Read = std::function<void(const std::string& code, const std::string& place)>;

// Without a slash, rfind gives npos, and adding 1 wraps to 0, so the whole name stays.
std::string NameOf(const std::string& file) { return file.substr(file.rfind('/') + 1); }

void ReadTalks(const Read& read) {
  for (auto& title : Use<Talks>().Titles()) {
    auto script = Use<Talks>().Read(title);
    const std::string file = NameOf(script->file);
    for (auto& step : script->steps) {
      if (step.kind != ScriptStep::Say) read(step.text, Text(file, ":", step.line));
      for (auto& response : step.responses) read(response.condition, Text(file, ":", response.line));
    }
  }
}

// Read as data, in which a condition is whole that its file puts together of pieces.
void ReadTable(const Data& data, const std::string& file, const Read& read) {
  if (data.IsText()) read(data.Text(), file);
  if (!data.IsTable()) return;
  for (auto& item : data.Items()) ReadTable(item, file, read);
  for (auto& [name, value] : data.Named()) ReadTable(value, file, read);
}

}  // namespace

void EachCode(const Read& read) {
  ReadTalks(read);
  for (const char* kind : {".scene.lua", ".prefab.lua", "AreaSounds.lua"})
    for (auto& file : Files::Ending(kind)) ReadTable(LoadLua(file), NameOf(file), read);
}

}  // namespace engine
