#include "game/core/Config.h"

#include <vector>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"

namespace game {
namespace {

std::vector<std::function<void()>>& Loads() {
  static std::vector<std::function<void()>> loads;
  return loads;
}

}  // namespace

void Configs::Register(std::function<void()> load) { Loads().push_back(std::move(load)); }

void Configs::LoadAll() {
  for (auto& load : Loads()) load();
}

void Configs::Fill(const std::string& name, const engine::Type& type, void* record) {
  std::string file = engine::Files::Named(name + ".lua");
  engine::Reading reading(file.empty() ? name + ".lua" : file);
  if (file.empty()) return reading.Problem("is missing; its defaults are used");
  for (auto& other : engine::Files::AllNamed(name + ".lua"))
    if (other != file) reading.Problem("has the same name as " + other + ", which nobody reads");
  type.Read(engine::LoadLua(file), record, reading);
  reading.Finish();
}

}  // namespace game
