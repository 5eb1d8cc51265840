#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/scenes/Addresses.h"
#include "game/core/NPCType.h"
#include "game/core/Singleton.h"

namespace game {

// Brings the characters, minion spawners and bosses of a scene by address, while the screen is black. Ask in
// `LoadOthers`; fetch them by name later. What can't be had is logged and not waited for.
class LoadPrefabManager : public Singleton<LoadPrefabManager> {
 public:
  void LoadNPC(NPCType type) { LoadNPC(std::vector<NPCType>{type}); }
  void LoadNPC(const std::vector<NPCType>& types);
  void LoadSpawner(MinionSpawnerType type) { LoadSpawner(std::vector<MinionSpawnerType>{type}); }
  void LoadSpawner(const std::vector<MinionSpawnerType>& types);
  void LoadBoss(BossType type);
  // True when everything asked for has come or turned out to be missing.
  bool IsDoneLoading() const;

  // A character of this scene, or one that is kept from before; empty when nobody asked for it.
  engine::Ref<engine::Object> GetNPC(NPCType type) const;
  engine::Ref<engine::Object> GetSpawner(MinionSpawnerType type) const;
  engine::Ref<engine::Object> GetBoss(BossType type) const;
  // The character belongs to somebody else now (it joined the player), so the next scene doesn't keep it.
  void RemoveCreatedNPC(NPCType type);
  // The other way round: he has left the player, and is a character of this scene again.
  void AddCreatedNPC(NPCType type, engine::Ref<engine::Object> character);

  // Each frame: those who arrived get ready.
  void Update();
  // Each change of scene: the characters are kept for later, the rest goes with the old scene.
  void ResetAll();

 private:
  template <class Type> struct Request {
    Type type;
    std::shared_ptr<const engine::Arrival> arrival;
    bool isReady = false;
  };
  template <class Type> using Requests = std::vector<Request<Type>>;

  Requests<NPCType> npcs_;
  Requests<MinionSpawnerType> spawners_;
  Requests<BossType> bosses_;
  std::vector<std::shared_ptr<const engine::Arrival>> late_;  // asked for by a scene that is gone
};

}  // namespace game
