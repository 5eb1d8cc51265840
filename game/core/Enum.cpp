/*
 * Lets enumerations made with OPEN_ENUM go on in `core/names.lua` with members that the compiled
 * code doesn't list. `WithMoreNames` starts a list from the compiled members the first time a type
 * is asked for, and `Add` appends those entries of the file that clash with nothing. The finished
 * list stays in the shared `OpenEnums`, so later calls for the same type neither read nor check
 * anything again. Calls before the services run get just the compiled members.
 */
#include "game/core/Enum.h"

#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"

namespace game {
namespace {

constexpr char kFile[] = "core/names.lua";

using Members = std::vector<engine::EnumName>;

// The enumerations as this game's content has them.
struct OpenEnums {
  // Without the file this is an empty `Data`, so a game that adds no names needs no file. It
  // stands before `all` for two reasons: `WithMoreNames` unpacks the two by position, and members
  // are destroyed in reverse order, so the lists in `all` go before the data that their names come
  // from.
  engine::Data more = engine::Files::Find(kFile).empty() ? engine::Data() : engine::LoadLua(kFile);
  std::map<std::string_view, Members> all;
};

// The entry that came first wins, whether it was compiled or read from the file. With Calm 0 and
// Angry 1 listed, an entry Sad 1 is reported and left out because its number is taken, while Sad 2
// is appended. A repeated name is refused even with a new number, since lookups go both ways.
void Add(Members& members, const std::string& name, long number) {
  for (auto& other : members)
    if (name == other.name || number == other.value)
      return engine::Problems::Report({kFile, name, std::string("has the name or the number of ") + other.name});
  // The list gets the pointer from `c_str()`, not a copy of the letters, so `name` has to live
  // unchanged for as long as the list does.
  members.push_back({name.c_str(), number});
}

}  // namespace

// The span points into a vector held by the map. Adding other types doesn't move it, because map
// nodes stay where they are, and the vector itself no longer grows once its first call is done.
// The map's key is a view too, so `type` must outlive the map; OPEN_ENUM passes a string literal,
// which does.
std::span<const engine::EnumName> WithMoreNames(std::string_view type, std::span<const engine::EnumName> listed) {
  // This answer isn't stored, so the first call after the services have started still builds the
  // full list.
  if (!engine::Services::Running()) return listed;  // before `main`
  auto& [more, all] = engine::Use<OpenEnums>();
  // An existing list is left as it is and `listed` is then ignored; only a new type copies the
  // compiled members, which puts them ahead of those from the file.
  auto [members, isNew] = all.try_emplace(type, listed.begin(), listed.end());
  if (isNew)
    for (auto& [name, number] : more[type].Named()) Add(members->second, name, long(number.Number()));
  return members->second;
}

}  // namespace game
