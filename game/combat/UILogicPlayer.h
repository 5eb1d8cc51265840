#pragma once
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The player's own body: his figure in talks, and his hands in a fight.
class UILogicPlayer : public UILogicBase {
 public:
  engine::Ref<engine::Object> GetVazevGameObject() { return MainCharacter; }

  template <class V> static void Describe(V& v) { FIELDS(MainCharacter); }

 private:
  engine::Ref<engine::Object> MainCharacter;
};

}  // namespace game
