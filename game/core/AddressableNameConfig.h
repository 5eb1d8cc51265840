#pragma once
#include <map>
#include <string>

#include "engine/data/Describe.h"
#include "game/core/NPCType.h"

namespace game {

// The address of everybody who can be brought into a scene, by the name that scenes and talks use. An address is the
// name of a prefab.
struct AddressableNameConfig {
  std::map<NPCType, std::string> characters;
  std::map<MinionSpawnerType, std::string> spawners;
  std::map<BossType, std::string> bosses;

  // Empty when there is no row.
  std::string Of(NPCType type) const { return In(characters, type); }
  std::string Of(MinionSpawnerType type) const { return In(spawners, type); }
  std::string Of(BossType type) const { return In(bosses, type); }

  template <class V> static void Describe(V& v) { FIELDS(characters, spawners, bosses); }

 private:
  template <class E> static std::string In(const std::map<E, std::string>& rows, E type) {
    auto row = rows.find(type);
    return row == rows.end() ? "" : row->second;
  }
};

}  // namespace game
