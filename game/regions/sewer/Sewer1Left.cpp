#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/ArrowOnTheGround.h"

namespace game {
namespace {

// The corridor that shoots. Its data says when.
class Sewer1Left : public State {
 public:
  void Awake() override {
    Offer("AutoShoot", [] { UIProxy::Call(&ArrowOnTheGround::AutoShoot); });
    Offer("KillShoot", [] { UIProxy::Call(&ArrowOnTheGround::KillShoot); });
  }
};

const KnownState<Sewer1Left> known(FSMState::Sewer1Left);

}  // namespace
}  // namespace game
