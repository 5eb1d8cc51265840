/*
 * Keeps characters for reuse under its own object, in order of arrival, and releases from the
 * front when room is needed. TurnOffAllNPC hides them and lets their pictures go; before one is
 * shown again, Recall requests its pictures and AreAllRecalled reports when they are loaded.
 */
#include "game/characters/CachedNPC.h"

#include <algorithm>

#include "engine/graphics/Drawings.h"
#include "engine/graphics/ScenePictures.h"
#include "engine/scenes/Addresses.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/UIProxy.h"

namespace game {

static const engine::Known<CachedNPC> known("CachedNPC");

static bool IsCompanion(NPCType type) { return UIProxy::Call(&UILogicCompanion::IsThisCompanionExist, type); }

void CachedNPC::AddNPC(NPCType type, engine::Ref<engine::Object> character) {
  if (isNPCExistInCached(type)) return;
  if (kept_.size() >= CACHED_NPC_SIZE) {
    // A copy, since pop_front destroys the element that a reference would point to.
    Kept oldest = kept_.front();
    kept_.pop_front();
    // A current companion moves to the back of the queue instead of being released.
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
  // Only the entry is dropped; the character is neither released nor given another parent here.
  std::erase_if(kept_, [&](auto& kept) { return kept.type == type; });
}

void CachedNPC::ParentHere(engine::Ref<engine::Object> character) {
  if (character) character->SetParent(object);
}

void CachedNPC::TurnOffAllNPC() {
  for (engine::Object* character : object->Children()) character->SetActive(false);
  // With the list empty, AreAllRecalled returns true until Recall adds drawings.
  recalled_.clear();
  for (auto& [type, character] : kept_)
    if (character && !IsCompanion(type)) engine::Use<engine::Drawings>().LetGo(engine::PicturesOf(*character));
}

void CachedNPC::Recall(NPCType type) {
  engine::Ref<engine::Object> character = GetNPC(type);
  if (!character) return;
  auto drawings = engine::Use<engine::Drawings>().Prepare(engine::PicturesOf(*character));
  // Appended, so several Recall calls can be awaited together.
  recalled_.insert(recalled_.end(), drawings.begin(), drawings.end());
}

bool CachedNPC::AreAllRecalled() const {
  return std::all_of(recalled_.begin(), recalled_.end(), [](auto& drawing) { return drawing->IsLoaded(); });
}

void CachedNPC::RemoveAllCache() {
  // kept_ is emptied before the first release, and the loop runs over the detached list.
  for (auto& kept : std::exchange(kept_, {})) engine::Addresses::Release(kept.character);
}

}  // namespace game
