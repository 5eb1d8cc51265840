#include <algorithm>

#include "game/core/State.h"
#include "game/places/Fading.h"
#include "game/saves/AchievementManager.h"

namespace game {
namespace {

// Over the valley, while the names go by.
class AirshipInTheSky : public State {
 public:
  void OfferFunctions() override {
    // Only for those who have been thanked before, in whatever game.
    Offer("ShowExitButton", [] {
      auto& all = AchievementManager::Instance().All();
      if (std::find(all.begin(), all.end(), "thankYou") != all.end()) ShowParts("Exit", true);
    });
  }
};

const KnownState<AirshipInTheSky> known(FSMState::AirshipInTheSky);

}  // namespace
}  // namespace game
