#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "game/core/NPCType.h"
#include "game/core/Singleton.h"

namespace engine { struct Drawing; }

namespace game {

// Keeps the characters of the last scenes, because the story often brings them back at once. They hang below this
// component's object, as the companions do, and so outlive the scenes; the oldest goes when a new one comes. Their
// pictures go with the scene, and come again for one that asks for them.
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
  // Somebody is wanted again: his pictures are read while the screen is black.
  void Recall(NPCType type);
  bool AreAllRecalled() const;

 private:
  static constexpr size_t CACHED_NPC_SIZE = 5;
  struct Kept { NPCType type; engine::Ref<engine::Object> character; };
  std::deque<Kept> kept_;  // the oldest first
  std::vector<std::shared_ptr<engine::Drawing>> recalled_;
};

}  // namespace game
