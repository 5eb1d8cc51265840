#include "game/characters/UILogicCompanion.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"

namespace game {
namespace {

// The waterfall beside the beach. Whoever leaves or dies before the fight at Vasco's and Meelia's side is won leaves
// them behind.
class Island1_1_Branch : public State {
 public:
  void OnDestroy() override {
    constexpr int kDefeatNinja = 10;
    if (Story().Int("TheMainStory.LeaveTheIsland") != kDefeatNinja) return;
    for (Companion companion : {Companion::Vasco, Companion::Meelia})
      UIProxy::Call(&UILogicCompanion::RemoveCompanion, companion);
  }
};

const KnownState<Island1_1_Branch> known(FSMState::Island1_1_Branch);

}  // namespace
}  // namespace game
