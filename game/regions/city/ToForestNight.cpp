#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/Exits.h"

namespace game {
namespace {

// The forest gate is shut at night, so there is no picture of it: the map stays, and one can only turn back.
class ToForestNight : public State {
 public:
  void Awake() override {
    OfferExits(this, {.forward = &ToForestNight::MoveForward, .backward = &ToForestNight::MoveBackward});
    PlayerData::Instance().SetBattle(false);
  }

 private:
  void MoveForward() { AudioManager::Instance().PlayFootStep("Grass"); }
  void MoveBackward() {
    AudioManager::Instance().PlayFootStep("Grass");
    FSM::Instance().Switch(FSMState::CityNight);
  }
};

const KnownState<ToForestNight> known(FSMState::ToForestNight);

}  // namespace
}  // namespace game
