#pragma once
#include <string>

#include "game/core/NPCType.h"

namespace game {

// The prefab of somebody whom scenes and talks call by name. For a character it has the same name; for spawners and
// bosses "Spawner" or "Boss" is added, because some share a name with a character.
inline std::string PrefabOf(NPCType type) { return engine::NameOf(type); }
inline std::string PrefabOf(BossType type) {
  std::string name = engine::NameOf(type);
  return name.ends_with("Boss") ? name : name + "Boss";
}
inline std::string PrefabOf(MinionSpawnerType type) {
  std::string name = engine::NameOf(type);
  return name.ends_with("Spawner") ? name : name + "Spawner";
}

}  // namespace game
