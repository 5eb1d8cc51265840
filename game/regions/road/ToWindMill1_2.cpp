#include "game/core/State.h"
#include "game/places/Fading.h"

namespace game {
namespace {

// The meadow with the two cows. The talk in which somebody needs beef says which of them still stand there.
class ToWindMill1_2 : public State {
 public:
  void OfferFunctions() override {
    Offer("SetCowAlive", [](bool isBigCowAlive, bool isSmallCowAlive) {
      ShowParts("bigCow", isBigCowAlive);
      ShowParts("smallCow", isSmallCowAlive);
    });
  }
};

const KnownState<ToWindMill1_2> known(FSMState::ToWindMill1_2);

}  // namespace
}  // namespace game
