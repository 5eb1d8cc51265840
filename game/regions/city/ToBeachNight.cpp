#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// On the fifth night the fire on the beach turns green, until somebody has come and gone.
class ToBeachNight : public State {
 public:
  void OfferFunctions() override {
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

// Rosebeth above the fire: she goes round in a small circle, and turns a little to each side.
class RosebethFloating : public Component {
 public:
  float degreesPerSecond = 15, maxYRotationValue = 15;
  float amplitude = 0.5f, frequency = 1;  // the circle's radius, and how many halves of it a second
  Vec3 posOffset;                         // only its depth counts

  void OnFrame() override {
    angleY_ = std::fmod(angleY_ + degreesPerSecond * float(Time::delta), 4 * maxYRotationValue);
    object->transform.SetLocalEuler({0, maxYRotationValue - std::abs(angleY_ - 2 * maxYRotationValue), 0});
    float angle = float(std::fmod(Time::fixedNow * frequency, 2.0)) * kPi;
    object->transform.SetLocalPosition({amplitude * std::cos(angle), amplitude * std::sin(angle), posOffset.z});
  }
  template <class V> static void Describe(V& v) {
    FIELDS(degreesPerSecond, maxYRotationValue, amplitude, frequency, posOffset);
  }

 private:
  float angleY_ = 0;
};

const Known<RosebethFloating> knownFloating("RosebethFloating");

}  // namespace
}  // namespace game
