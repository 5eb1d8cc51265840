#include "game/characters/LoadPrefabManager.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"

namespace game {
namespace {

// Where a developer picks a checkpoint. Those who may come along have to be there to be taken.
class DebugScene : public State {
 public:
  void LoadOthers() override {
    using enum NPCType;
    LoadPrefabManager::Instance().LoadNPC({Vasco, Meelia, Gale, Joe, Guganza});
  }
  void Awake() override { PlayerData::Instance().SetBattle(false, true); }
};

const KnownState<DebugScene> known(FSMState::DebugScene);

}  // namespace
}  // namespace game
