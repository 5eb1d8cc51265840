#include "game/characters/LoadPrefabManager.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/graphics/SpriteRenderer.h"
#include "game/characters/CachedNPC.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/PrefabOf.h"
#include "game/core/UIProxy.h"

namespace game {
namespace {

template <class Requests, class Type> auto* FindIn(Requests& requests, Type type) {
  auto found = std::find_if(requests.begin(), requests.end(), [&](auto& request) { return request.type == type; });
  return found == requests.end() ? nullptr : &*found;
}

// Nobody is asked for twice, and `none` not at all.
template <class Requests, class Type> void Ask(Requests& requests, Type type) {
  if (type == Type{} || FindIn(requests, type)) return;
  requests.push_back({type, engine::Addresses::Create(PrefabOf(type))});
}

template <class Requests> bool IsDone(const Requests& requests) {
  return std::all_of(requests.begin(), requests.end(), [](auto& request) { return request.arrival->settled; });
}

template <class Requests, class Type> engine::Ref<engine::Object> Get(Requests& requests, Type type) {
  auto* found = FindIn(requests, type);
  return found ? found->arrival->object : nullptr;
}

// He is left over from the last scenes, or goes with the player.
bool IsKept(NPCType type) {
  return CachedNPC::Instance().isNPCExistInCached(type) || UIProxy::Call(&UILogicCompanion::IsThisCompanionExist, type);
}

// Characters wait in the wings, hidden and transparent, until a talk fades them in.
void Hide(engine::Object& character) {
  for (auto& sprite : character.All<engine::SpriteRenderer>()) sprite->color = {1, 1, 1, 0};
  character.SetActive(false);
}

}  // namespace

void LoadPrefabManager::LoadNPC(const std::vector<NPCType>& types) {
  for (NPCType type : types) {
    if (IsKept(type)) CachedNPC::Instance().Recall(type);
    else Ask(npcs_, type);
  }
}

void LoadPrefabManager::LoadSpawner(const std::vector<MinionSpawnerType>& types) {
  for (MinionSpawnerType type : types) Ask(spawners_, type);
}

void LoadPrefabManager::LoadBoss(BossType type) { Ask(bosses_, type); }

bool LoadPrefabManager::IsDoneLoading() const {
  return IsDone(npcs_) && IsDone(spawners_) && IsDone(bosses_) && CachedNPC::Instance().AreAllRecalled();
}

engine::Ref<engine::Object> LoadPrefabManager::GetNPC(NPCType type) const {
  auto here = Get(npcs_, type);
  return here ? here : CachedNPC::Instance().GetNPC(type);
}

engine::Ref<engine::Object> LoadPrefabManager::GetSpawner(MinionSpawnerType type) const { return Get(spawners_, type); }
engine::Ref<engine::Object> LoadPrefabManager::GetBoss(BossType type) const { return Get(bosses_, type); }

void LoadPrefabManager::RemoveCreatedNPC(NPCType type) {
  std::erase_if(npcs_, [&](auto& request) { return request.type == type; });
}

void LoadPrefabManager::AddCreatedNPC(NPCType type, engine::Ref<engine::Object> character) {
  if (!character || GetNPC(type)) return;
  auto arrival = std::make_shared<engine::Arrival>();
  arrival->settled = true;
  arrival->object = character;
  npcs_.push_back({type, arrival, true});
}

void LoadPrefabManager::Update() {
  for (auto& request : npcs_)
    if (!request.isReady && request.arrival->settled) {
      request.isReady = true;
      if (request.arrival->object) Hide(*request.arrival->object);
    }
  std::erase_if(late_, [](auto& arrival) {
    if (arrival->settled) engine::Addresses::Release(arrival->object);
    return arrival->settled;
  });
}

void LoadPrefabManager::ResetAll() {
  for (auto& request : npcs_)
    if (request.arrival->object) CachedNPC::Instance().AddNPC(request.type, request.arrival->object);
  auto forget = [this](auto& requests) {
    for (auto& request : requests)
      if (!request.arrival->settled) late_.push_back(request.arrival);
    requests.clear();
  };
  forget(npcs_), forget(spawners_), forget(bosses_);
}

}  // namespace game
