#pragma once
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/UILogicBase.h"

namespace game {

// The player's own body: his figure in talks, and his hands in a fight.
class UILogicPlayer : public UILogicBase {
 public:
  engine::Ref<engine::Object> GetVazevGameObject() { return MainCharacter; }

  // Light that rises round him when he has learned something.
  void PlayLevelUp() {
    if (levelUpPS) levelUpPS->Play();
  }

  template <class V> static void Describe(V& v) {
    FIELDS(MainCharacter, levelUpPS);
    OPERATIONS(PlayLevelUp);
  }

 private:
  engine::Ref<engine::Object> MainCharacter;
  engine::Ref<engine::ParticleSystem> levelUpPS;
};

}  // namespace game
