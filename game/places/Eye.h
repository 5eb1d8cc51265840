#pragma once
#include "engine/objects/Component.h"

namespace game {

// The player's eye is where this object is, until the place is left: a clip that moves it is a flight. What hangs on it
// goes along. Places have it through `views`.
class Eye : public engine::Component {
 public:
  void OnFrame() override;
  void OnDisabled() override;
};

}  // namespace game
