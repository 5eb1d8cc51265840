#include "game/core/UILogicBase.h"

#include "engine/core/Log.h"
#include "game/core/UIManager.h"

namespace game {

void UILogicBase::OnCreated() {
  UIManager::Instance().RegLogic(this);
  AwakeInit();
}

void UILogicBase::OnDestroyed() {
  Release();
  // When the whole game ends, the registry may be gone before the panels.
  if (engine::Services::Current().Has<UIManager>()) UIManager::Instance().UnregLogic(this);
}

void UILogicBase::Warning(const std::string& text) const {
  engine::Log::Warning("[ ", GetType().name, " ] :", text);
}

}  // namespace game
