#include "engine/scenes/Scenes.h"
#include "game/combat/BattleManager.h"
#include "game/core/State.h"
#include "game/flow/Run.h"

using namespace engine;

namespace game {
namespace {

// Which fights of the lower forest have been won since the game was begun or loaded.
struct MistForestBottomCounter : PerRun<MistForestBottomCounter> { bool isVisitedBattleField1_2 = false; };

// The spiders in the chairs come down once in each run, whatever the story says.
class MistForestBattleScene1_2 : public State {
 public:
  void OfferFunctions() override {
    Offer("HasFoughtHere", [] { return MistForestBottomCounter::Instance().isVisitedBattleField1_2; });
  }

  void Awake() override {
    Hear(this, &MistForestBattleScene1_2::Done);
  }
  void Start() override {
    if (!MistForestBottomCounter::Instance().isVisitedBattleField1_2)
      Use<Dialogue>().Lua().Run("LetSpidersDown()", Scenes::Current());
  }

 private:
  void Done(const BattleManager::MinionBattleEnd&) {
    MistForestBottomCounter::Instance().isVisitedBattleField1_2 = true;
  }
};

const KnownState<MistForestBattleScene1_2> known(FSMState::MistForestBattleScene1_2);

}  // namespace
}  // namespace game
