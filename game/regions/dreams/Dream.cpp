#include "engine/objects/References.h"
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
    Object* stain = Resolve("killingDreamBlood" + std::to_string(int(index) + 1), nullptr);
    if (stain) isActive ? Appear(stain, 1.5) : Vanish(stain, 1.5);
  }
};

const KnownState<Dream> known(FSMState::Dream);

}  // namespace
}  // namespace game
