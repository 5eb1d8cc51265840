#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// On the fifth night the fire on the beach turns green, until somebody has come and gone.
class ToBeachNight : public State {
 public:
  void Awake() override {
    constexpr Color kGreen{0.45f, 1, 0.4f, 1}, kAsDrawn{1, 1, 1, 1};
    Offer("ChangeFarewareCampFireToGreen", [kGreen] { ColourFire(kGreen); });
    Offer("ChangeFarewareCampFireToYellow", [kAsDrawn] { ColourFire(kAsDrawn); });
  }

 private:
  static void ColourFire(Color colour) {
    for (const char* part : {"farewareCampFire", "farewareCampFireLight"})
      if (auto fire = Part(part)) Tint(fire->Get<SpriteRenderer>(), colour, 1);
    if (auto picture = Part("farewareCampFirePanelFire")) Tint(picture->Get<Image>(), colour, 1);
  }
};

const KnownState<ToBeachNight> known(FSMState::ToBeachNight);

}  // namespace
}  // namespace game
