#include "game/core/UIManager.h"

#include "engine/core/Log.h"

namespace game {

void UIManager::RegLogic(const engine::Type& type, UILogicBase* panel) {
  auto& known = panels_[&type];
  if (known) engine::Log::Error("[RegLogic] UI has already exist: ", type.name, ", The new one is replace old");
  known = panel;
}

void UIManager::UnregLogic(const engine::Type& type, UILogicBase* panel) {
  auto known = panels_.find(&type);
  if (known == panels_.end()) return engine::Log::Error("[UnRegLogic] UI is not exist: ", type.name);
  if (known->second == panel) panels_.erase(known);
}

UILogicBase* UIManager::GetUI(const engine::Type& type) const {
  auto known = panels_.find(&type);
  return known == panels_.end() ? nullptr : known->second.Get();
}

}  // namespace game
