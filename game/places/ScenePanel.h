#pragma once
#include <map>
#include <string>

#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"

namespace game {

// The panel of a scene that only has to show and hide parts of it: ScenePanel = { parts = { window = "CloseUps/Window" } }.
class ScenePanel : public UILogicBase {
 public:
  std::map<std::string, engine::Ref<engine::Object>> parts;

  void Show(std::string part, bool isShown) {
    auto found = parts.find(part);
    if (found == parts.end()) return Warning("has no part " + part);
    if (found->second) found->second->SetActive(isShown);
  }
  // The part of the scene that runs now; empty when it has none of that name.
  static engine::Ref<engine::Object> Part(const std::string& name) {
    auto parts = UIProxy::Get(&ScenePanel::parts);
    return parts[name];
  }

  template <class V> static void Describe(V& v) { FIELDS(parts); }
};

// Shows or hides a part of the scene that runs now.
inline void ShowPart(const std::string& part, bool isShown) { UIProxy::Call(&ScenePanel::Show, part, isShown); }

}  // namespace game
