#include "game/characters/CachedNPC.h"

#include "engine/scenes/Addresses.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/UIProxy.h"

namespace game {

static const engine::Known<CachedNPC> known("CachedNPC");

static bool IsCompanion(NPCType type) { return UIProxy::Call(&UILogicCompanion::IsThisCompanionExist, type); }

void CachedNPC::AddNPC(NPCType type, engine::Ref<engine::Object> character) {
  if (isNPCExistInCached(type)) return;
  if (kept_.size() >= CACHED_NPC_SIZE) {
    Kept oldest = kept_.front();
    kept_.pop_front();
    if (IsCompanion(oldest.type)) kept_.push_back(oldest);
    else engine::Addresses::Release(oldest.character);
  }
  if (IsCompanion(type)) return;
  kept_.push_back({type, character});
  ParentHere(character);
}

engine::Ref<engine::Object> CachedNPC::GetNPC(NPCType type) const {
  for (auto& kept : kept_)
    if (kept.type == type) return kept.character;
  return nullptr;
}

void CachedNPC::RemoveNPCFromCache(NPCType type) {
  std::erase_if(kept_, [&](auto& kept) { return kept.type == type; });
}

void CachedNPC::ParentHere(engine::Ref<engine::Object> character) {
  if (character) character->SetParent(object);
}

void CachedNPC::TurnOffAllNPC() {
  for (engine::Object* character : object->Children()) character->SetActive(false);
}

void CachedNPC::RemoveAllCache() {
  for (auto& kept : std::exchange(kept_, {})) engine::Addresses::Release(kept.character);
}

}  // namespace game
