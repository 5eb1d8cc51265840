#include "game/characters/ConversationTrigger.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/regions/castle/CastleGroundPuzzle.h"
#include "game/screen/UILogicBlackScreen.h"

using namespace engine;

namespace game {
namespace {

// One of the four rooms in which two knights play with themselves as pieces. A solved board ends with their words, a
// lost one stands there anew once somebody has blamed himself.
class BoardRoom : public State {
 public:
  void Awake() override {
    Hear(this, &BoardRoom::GroundMsg);
    Offer("ShowPuzzleUI", [] { First<CastleGroundPuzzle>()->ShowUI(); });
    Offer("ResetPuzzle", this, &BoardRoom::ResetPuzzle);
  }

 private:
  bool GroundMsg(const CastleGroundPuzzle::Message& message) {
    constexpr double kArrives = 2;  // the last piece
    if (message.isPass) After(kArrives, [this] { DonePuzzle(); });
    else Dialogue::Start("TheTimeTraveler/Night4/CastleTowerPuzzle/Fail");
    return true;
  }

  void DonePuzzle() {
    auto board = First<CastleGroundPuzzle>();
    board->PutAway();
    board->HideUI();
    ShowParts("done -circles", true);
    Part("End")->Get<ConversationTrigger>()->Start();
  }

  // Behind a moment of black.
  void ResetPuzzle() {
    constexpr float kStays = 0.8f;
    constexpr double kCloses = 1;
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreenInSecond, kStays);
    Plan().Wait(kCloses).Call([] {
      auto board = First<CastleGroundPuzzle>();
      board->ResetPuzzle();
      board->ShowUI();
    }).Real();
  }
};

const KnownState<BoardRoom> known2(FSMState::CastleTowerPuzzle2), known3(FSMState::CastleTowerPuzzle3),
    known4(FSMState::CastleTowerPuzzle4), known5(FSMState::CastleTowerPuzzle5);

}  // namespace
}  // namespace game
