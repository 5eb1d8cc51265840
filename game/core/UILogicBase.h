#pragma once
#include "engine/objects/Component.h"
#include "engine/objects/Object.h"

namespace game {

// The base of every panel. It can be reached through `UIProxy` for as long as its object lives. Put what a panel
// does on its creation and its end into `AwakeInit` and `Release`.
class UILogicBase : public engine::Component {
 public:
  void OnCreated() final;
  void OnDestroyed() final;

 protected:
  virtual void AwakeInit() {}
  virtual void Release() {}
  // A line in the log that names the panel.
  void Warning(const std::string& text) const;
};

}  // namespace game
