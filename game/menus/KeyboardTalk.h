#pragma once
#include "engine/objects/Component.h"
#include "game/core/KeyboardScreens.h"

namespace game {

// Reads and answers conversations with keys. The first answer is lit when a menu opens.
class KeyboardTalk : public engine::Component {
 public:
  void OnCreated() override;

 private:
  bool IsUp() const;
  bool OnKey(Key key);
  void Point(int index);
};

}  // namespace game
