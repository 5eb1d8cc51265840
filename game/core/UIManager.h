#pragma once
#include <unordered_map>

#include "game/core/Singleton.h"
#include "game/core/UILogicBase.h"

namespace game {

// Knows the living panels, one of each class.
class UIManager : public Singleton<UIManager> {
 public:
  // A second panel of a class takes the place of the first.
  void RegLogic(const engine::Type& type, UILogicBase* panel);
  // Withdraws a panel; one that was replaced meanwhile changes nothing.
  void UnregLogic(const engine::Type& type, UILogicBase* panel);
  UILogicBase* GetUI(const engine::Type& type) const;

 private:
  std::unordered_map<const engine::Type*, engine::Ref<UILogicBase>> panels_;
};

}  // namespace game
