#pragma once
#include <vector>

#include "game/core/NPCType.h"
#include "game/core/UILogicBase.h"

namespace game {

// Those who travel with the player.
class UILogicCompanion : public UILogicBase {
 public:
  virtual void AddCompanion(Companion companion) = 0;
  virtual void RemoveCompanion(Companion companion) = 0;
  virtual void RemoveAllCompanion() = 0;
  virtual std::vector<Companion> GetCurrentCompanionAry() = 0;
  // Whether the character belongs to a companion, who then looks after it.
  virtual bool IsThisCompanionExist(NPCType type) = 0;
};

}  // namespace game
