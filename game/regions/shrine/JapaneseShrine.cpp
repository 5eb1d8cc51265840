#include "game/core/FSM.h"
#include "game/core/State.h"
#include "game/regions/shrine/JapaneseLoopManager.h"

namespace game {
namespace {

// The hub of the three trials. Its first door leads to that half of the corridor which has been reached.
class JapaneseShrine : public State {
 public:
  void OfferFunctions() override { Offer("GoToJapLoop", this, &JapaneseShrine::GoToJapLoop); }

 private:
  void GoToJapLoop() {
    using enum JapaneseLoopManager::AnimationSeq;
    bool isForwardOver = JapaneseLoopManager::Instance().currentSeq == Seq2;
    FSM::Instance().Switch(isForwardOver ? FSMState::JapaneseLoop2 : FSMState::JapaneseLoop);
  }
};

const KnownState<JapaneseShrine> known(FSMState::JapaneseShrine);

}  // namespace
}  // namespace game
