#pragma once
#include <vector>

#include "engine/core/Math.h"
#include "engine/objects/References.h"
#include "game/core/NPCType.h"
#include "game/core/UILogicBase.h"

namespace game {

// The eyes of the dungeon: they come one after the other, hover, stare, and are cut. `BattleManager::MinionBattleEnd`
// tells when the last one fell.
class Watchers : public UILogicBase {
 public:
  MinionSpawnerType type = MinionSpawnerType::NewEyeMonster;
  std::vector<engine::Ref<engine::Object>> watchers;
  engine::Color tint = {1, 1, 1, 1};

  // Until then no blade hurts them.
  void StartBattle();

  template <class V> static void Describe(V& v) { FIELDS(type, watchers, tint); }

 private:
  void CountCut();

  size_t cut_ = 0;
};

}  // namespace game
