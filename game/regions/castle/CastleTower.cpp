#include "game/combat/Display.h"
#include "game/core/State.h"

namespace game {
namespace {

// The climb is a show: its data takes the player's display away until one stands at the door again.
class CastleTower : public State {
 public:
  void Awake() override {
    Offer("SetDisplay", [](bool isActive) { SetDisplay(Hides::scene, isActive); });
  }
};

const KnownState<CastleTower> known(FSMState::CastleTower);

}  // namespace
}  // namespace game
