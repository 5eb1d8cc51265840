/*
 * Keeps the list of those who travel with the player and, beside it, a map of the characters
 * loaded for them. The list decides who is in the team, and the map may lack somebody who is in
 * the list. Joining and leaving change both, then compute the whole list anew, because its values
 * are copies that don't follow the player's level or the team's bonus by themselves.
 */
#include "game/combat/UILogicCompanion.h"

#include <algorithm>

#include "engine/scenes/Addresses.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/CachedNPC.h"
#include "game/characters/NPCController.h"
#include "game/core/CompanionConfig.h"
#include "game/core/Config.h"
#include "game/core/PlayerData.h"
#include "game/flow/LoadPrefabManager.h"

namespace game {

static const engine::Known<UILogicCompanion> known("UILogicCompanion");

// The bonus is a share on top of one: with a `teamBonus` of 0.2, a row of 100 HP and 10 per level
// gives 1.2 * (100 + 10 * 5) = 180 at level 5. `cd` is taken as it stands.
static CompanionInfo InfoOf(Companion companion) {
  const CompanionConfig::Row& row = Config<CompanionConfig>().Of(companion);
  const PlayerData& player = PlayerData::Instance();
  float team = 1 + player.teamBonus, level = float(player.GetPlayerLevel());
  return {
      .companionType = companion,
      .maxHP = team * (row.maxHP + row.hpPerLevel * level),
      .damage = team * (row.damage + row.damagePerLevel * level),
      .blockRate = team * (row.blockRate + row.blockPerLevel * level),
      .defense = team * (row.defense + row.defensePerLevel * level),
      .ability = team * row.ability,
      .cd = row.cd,
  };
}

void UILogicCompanion::AddCompanion(Companion companion) {
  auto& team = currentCompanionInfoList_;
  bool isHere = std::any_of(team.begin(), team.end(), [=](auto& info) { return info.companionType == companion; });
  // Only a newcomer is turned away. Somebody who is here already goes on to `TakeCharacter`, and
  // so gets another try at a character that wasn't loaded before.
  if (!isHere && team.size() == MAX_NUM_COMPANION) return Warning("The team is full");
  if (!isHere) team.push_back({companion});
  TakeCharacter(companion);
  FillCompanionInfo();
}

void UILogicCompanion::RemoveCompanion(Companion companion) {
  std::erase_if(currentCompanionInfoList_, [=](auto& info) { return info.companionType == companion; });
  ReleaseCharacter(companion);
  FillCompanionInfo();
}

void UILogicCompanion::RemoveAllCompanion() {
  // The loop runs over a copy of the types, since each removal erases from the list itself.
  for (Companion companion : GetCurrentCompanionAry()) RemoveCompanion(companion);
}

void UILogicCompanion::FillCompanionInfo() {
  for (auto& info : currentCompanionInfoList_) info = InfoOf(info.companionType);
}

std::vector<Companion> UILogicCompanion::GetCurrentCompanionAry() const {
  std::vector<Companion> companions;
  for (auto& info : currentCompanionInfoList_) companions.push_back(info.companionType);
  return companions;
}

engine::Ref<engine::Object> UILogicCompanion::GetNPC(NPCType type) const {
  auto character = companionObjDic_.find(CompanionOf(type));
  return character == companionObjDic_.end() ? nullptr : character->second;
}

// Somebody whose character isn't loaded travels along all the same.
void UILogicCompanion::TakeCharacter(Companion companion) {
  NPCType type = CharacterOf(companion);
  if (IsThisCompanionExist(type)) return;
  auto character = LoadPrefabManager::Instance().GetNPC(type);
  if (!character) return;
  CachedNPC::Instance().ParentHere(character);
  companionObjDic_[companion] = character;
  LoadPrefabManager::Instance().RemoveCreatedNPC(type);
}

void UILogicCompanion::ReleaseCharacter(Companion companion) {
  auto character = companionObjDic_.find(companion);
  if (character == companionObjDic_.end()) return;
  // Taken out of the map first: the entry is erased below, while the delayed release still needs
  // the reference.
  engine::Ref<engine::Object> figure = character->second;
  NPCType type = CharacterOf(companion);
  if (NPCController::Instance().IsOnStage(type)) {
    NPCController::Instance().NPCFadeOut(type);
    engine::Sequence().Wait(NPCController::FADE_DURATION).Call([figure] { engine::Addresses::Release(figure); });
  } else {
    engine::Addresses::Release(figure);
  }
  // Erased at once, so `GetNPC` no longer finds a figure that is still fading.
  companionObjDic_.erase(character);
  CachedNPC::Instance().RemoveNPCFromCache(type);
}

}  // namespace game
