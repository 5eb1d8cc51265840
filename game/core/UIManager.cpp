#include "game/core/UIManager.h"

#include "engine/core/Log.h"

namespace game {

void UIManager::RegLogic(UILogicBase* panel) {
  Known& known = panels_[typeid(*panel)];
  if (known.isItself && known.panel && known.panel != panel)
    engine::Log::Error("[RegLogic] UI has already exist: ", panel->GetType().name, ", The new one is replace old");
  known = {panel, true};
  // Whoever answered for a base class may be the older one now.
  std::erase_if(panels_, [](auto& entry) { return !entry.second.isItself; });
}

void UIManager::UnregLogic(UILogicBase* panel) {
  auto known = panels_.find(typeid(*panel));
  if (known == panels_.end()) return engine::Log::Error("[UnRegLogic] UI is not exist: ", panel->GetType().name);
  if (known->second.panel == panel) panels_.erase(known);
}

// Most calls go to panels that are there, or to one that this scene doesn't have: both are answered without a search.
engine::Component* UIManager::Find(engine::Kind wanted) {
  Known& known = panels_[wanted.type];
  auto& world = engine::Use<engine::World>();
  if (known.panel || known.searched == world.ComponentsMade()) return known.panel.Get();
  auto all = world.AllOf(wanted);
  known = {all.empty() ? nullptr : all.back(), false, world.ComponentsMade()};
  return known.panel.Get();
}

}  // namespace game
