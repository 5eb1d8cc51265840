#pragma once
#include <map>
#include <vector>

#include "game/core/NPCType.h"
#include "game/core/UILogicBase.h"

namespace game {

// What a companion is worth now, with the player's level and the team's bonus in it.
struct CompanionInfo {
  Companion companionType = Companion::none;
  float maxHP = 0, damage = 0, blockRate = 0, defense = 0, ability = 0;
  float cd = 0;  // seconds between two attacks
};

// Those who travel with the player. Their characters belong to this panel, so they outlive the scenes.
class UILogicCompanion : public UILogicBase {
 public:
  // A companion is ready to strike; the battle hub does it for him.
  struct ActionMsg {
    float damage = 0, blockRate = 0, ability = 0;
    Companion attackType = Companion::none;
    bool aimMonster = true;
  };

  void AddCompanion(Companion companion);
  void RemoveCompanion(Companion companion);
  void RemoveAllCompanion();
  // Call it when the player's level or the team's bonus has changed.
  void FillCompanionInfo();

  // In the order in which they joined.
  std::vector<Companion> GetCurrentCompanionAry() const;
  const std::vector<CompanionInfo>& GetCompanionInfoList() const { return currentCompanionInfoList_; }
  // The character of a companion; empty for everybody else.
  engine::Ref<engine::Object> GetNPC(NPCType type) const;
  // Whether the character belongs to a companion, who then looks after it.
  bool IsThisCompanionExist(NPCType type) const { return bool(GetNPC(type)); }

  template <class V> static void Describe(V&) {}

 private:
  static constexpr size_t MAX_NUM_COMPANION = 4;

  void TakeCharacter(Companion companion);
  void ReleaseCharacter(Companion companion);

  std::vector<CompanionInfo> currentCompanionInfoList_;
  std::map<Companion, engine::Ref<engine::Object>> companionObjDic_;
};

}  // namespace game
