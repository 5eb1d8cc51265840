#pragma once
#include <array>
#include <map>
#include <string>
#include <vector>

#include "engine/canvas/Label.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/CompanionSlot.h"
#include "game/combat/BattleManager.h"
#include "game/core/NPCType.h"
#include "game/core/UILogicBase.h"

namespace game {

// What a companion is worth now, with the player's level and the team's bonus in it.
struct CompanionInfo {
  Companion companionType = Companion::none;
  float maxHP = 0, damage = 0, blockRate = 0, defense = 0, ability = 0;
  float cd = 0;  // seconds between two attacks
  bool aimMonster = true;
  float currentHP = 0;
  bool IsAlive() const { return currentHP > 0; }
};

// Those who travel with the player. In a fight each strikes when he is ready, and whatever reaches the player reaches
// one of them too. Their characters belong to this panel, so they outlive the scenes.
class UILogicCompanion : public UILogicBase {
 public:
  using ActionMsg = BattleManager::ActionMsg;

  void AddCompanion(Companion companion);
  void RemoveCompanion(Companion companion);
  void RemoveAllCompanion();
  // Call it when the player's level or the team's bonus has changed; everybody is well again.
  void FillCompanionInfo();

  // Somebody speaks to one of them, not in a fight. Only Meelia and Vasco have an answer.
  void StartConverSation(Companion companion);

  // One of them says something over the fight, unless he lies there.
  void Say(Companion companion, const std::string& words);
  // Takes the words away again. Call it when the player leaves the place.
  void Hush();

  // In the order in which they joined.
  std::vector<Companion> GetCurrentCompanionAry() const;
  const std::vector<CompanionInfo>& GetCompanionInfoList() const { return currentCompanionInfoList_; }
  // The character of a companion; empty for everybody else.
  engine::Ref<engine::Object> GetNPC(NPCType type) const;
  // Whether the character belongs to a companion, who then looks after it.
  bool IsThisCompanionExist(NPCType type) const { return bool(GetNPC(type)); }

  // Hides their faces and health where nobody comes along, until the place is left. Otherwise they are there with the
  // rest of the display.
  void SetCanvas(bool isActive);

  // A scene may make them wait.
  void SetPause(bool isPause) { isPause_ = isPause; }

  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(companionPanel, companionCanvas, shout); }

 protected:
  void AwakeInit() override;

 private:
  static constexpr size_t MAX_NUM_COMPANION = 4;

  void ResetAll(bool isBattle);
  void NPCGetDamage(float damage, float blockDamage);
  void Arrange();
  // Puts the strip of faces below the lightning's button for a fight, and back after it.
  void StepAside(bool isBattle);

  void TakeCharacter(Companion companion);
  void ReleaseCharacter(Companion companion);

  std::vector<engine::Ref<CompanionSlot>> companionPanel;
  engine::Ref<engine::Canvas> companionCanvas;
  engine::Ref<engine::Label> shout;
  engine::Sequence silence_;  // puts the words of `shout` away
  engine::Vec2 place_;        // of the strip, while exploring
  std::vector<CompanionInfo> currentCompanionInfoList_;
  std::array<float, MAX_NUM_COMPANION> attackTimers_{};
  bool isPause_ = false;
  std::map<Companion, engine::Ref<engine::Object>> companionObjDic_;
};

}  // namespace game
