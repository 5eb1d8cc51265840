#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// On the fifth night the fire on the beach can turn green.
class ToBeachNight : public State {
 public:
  void Awake() override {
    Offer("ChangeFarewareCampFireToGreen", [] {
      constexpr Color kGreen{0.45f, 1, 0.4f, 1};
      for (const char* part : {"farewareCampFire", "farewareCampFireLight"})
        if (Object* fire = Resolve(part, nullptr)) Tint(fire->Get<SpriteRenderer>(), kGreen, 1);
      if (Object* picture = Resolve("farewareCampFirePanel", nullptr)) Tint(picture->Get<Image>(), kGreen, 1);
    });
  }
};

const KnownState<ToBeachNight> known(FSMState::ToBeachNight);

}  // namespace
}  // namespace game
