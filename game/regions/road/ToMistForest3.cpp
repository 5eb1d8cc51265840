#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/AudioConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// The road at the red house. The coachman who brought the player here leaves as he always does: he is gone.
class ToMistForest3 : public State {
 public:
  void Awake() override { Offer("ShowHorseRiderLeave", this, &ToMistForest3::ShowHorseRiderLeave); }

 private:
  void ShowHorseRiderLeave() {
    Ref<Object> rider = Part("horseRider");
    PlayerData::Instance().isOnBusy = true;
    rider->SetActive(true);
    Plan().Wait(1.5).Call([] { Play(&AudioConfig::appear); }).Wait(0.5).Call([rider] {
      for (auto& sheet : rider->All<SpriteRenderer>()) Fade(sheet, 0, 2);
    }).Wait(3).Call([] { PlayerData::Instance().isOnBusy = false; });
  }
};

const KnownState<ToMistForest3> known(FSMState::ToMistForest3);

}  // namespace
}  // namespace game
