#pragma once
#include <deque>

#include "game/core/NPCType.h"
#include "game/core/Singleton.h"

namespace game {

// Keeps the characters of the last scenes, because the story often brings them back at once. They hang below this
// component's object, as the companions do, and so outlive the scenes; the oldest goes when a new one comes.
class CachedNPC : public engine::Component, public MonoSingleton<CachedNPC> {
 public:
  // Takes over a character of the scene that ends; companions are looked after by their own panel.
  void AddNPC(NPCType type, engine::Ref<engine::Object> character);
  bool isNPCExistInCached(NPCType type) const { return bool(GetNPC(type)); }
  engine::Ref<engine::Object> GetNPC(NPCType type) const;
  // Forgets a character that somebody else has released.
  void RemoveNPCFromCache(NPCType type);
  void ParentHere(engine::Ref<engine::Object> character);
  // Between scenes nobody is on stage.
  void TurnOffAllNPC();
  void RemoveAllCache();

 private:
  static constexpr size_t CACHED_NPC_SIZE = 5;
  struct Kept { NPCType type; engine::Ref<engine::Object> character; };
  std::deque<Kept> kept_;  // the oldest first
};

}  // namespace game
