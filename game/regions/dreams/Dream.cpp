#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/places/Fading.h"

using namespace engine;

namespace game {
namespace {

// What one dreams at the inn. Nobody draws a sword there; it has already been done.
class Dream : public State {
 public:
  void Awake() override {
    PlayerData::Instance().isSheath = true;
    Offer("SetKillingDreamBloodActive", this, &Dream::SetKillingDreamBloodActive);
  }
  void OnDestroy() override { PlayerData::Instance().isSheath = false; }

 private:
  // Stains are counted from 0; there are three.
  void SetKillingDreamBloodActive(double index, bool isActive) {
    constexpr double kSeconds = 1.5;
    Ref<Object> stain = Part("killingDreamBlood" + std::to_string(int(index) + 1));
    if (!stain) return;
    if (isActive) Appear(stain, kSeconds);
    else Vanish(stain, kSeconds);
  }
};

const KnownState<Dream> known(FSMState::Dream);

}  // namespace
}  // namespace game
