#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/places/Visit.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/Weather.h"

using namespace engine;

namespace game {
namespace {

// The two upper clearings, where a talk can taste of the red mushrooms.
class PoisonedClearing : public State {
 public:
  void Awake() override { Offer("SetMushroomPoison", &SetMushroomPoison); }

 private:
  static void SetMushroomPoison(bool isActive) {
    if (isActive) {
      UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::mushroomPoison);
      UIProxy::Call(&Glowgrading::SetLutOn, 0, 1, 1);
      UIProxy::Call(&Glowgrading::OnDrug);
    } else {
      UIProxy::Call(&Glowgrading::SetLutOff, 1);
      UIProxy::Call(&Glowgrading::OffDrug);
    }
  }
};

// The camp above the clearings. Once all mushrooms are in the pot, the rain thins while one sits there, and ends with
// the soup.
class MushroomForestCamp : public State {
 public:
  void Awake() override {
    Offer("GetReady", this, &MushroomForestCamp::GetReady);
    Offer("ShowSunShine", this, &MushroomForestCamp::ShowSunShine);
    Offer("ReadyToLeave", [] { CallIfThere(&Visit::GoOn); });
  }

 private:

  // A moment passes in the dark, and everybody has sat down.
  void GetReady() {
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreenInSecond, 0.8f);
    Plan().Wait(0.5).Call([] { ShowParts("MushroomHud", false); }).Wait(1.5).Call([] {
      ShowParts("GaleSits YannySits", true);
      First<RainController>()->MediumToLight(7);
    });
  }

  void ShowSunShine() {
    Ref<Object> sun = Part("sunShine");
    sun->SetActive(true);
    auto light = sun->Get<SpriteRenderer>();
    light->color.a = 0;
    Fade(light, 1, 10);
    ShowParts("fireFly", true);
    if (auto rain = First<RainController>()) rain->LightToEnd(12);
  }
};

const KnownState<PoisonedClearing> topLeft(FSMState::MushroomForestTL), topRight(FSMState::MushroomForestTR);
const KnownState<MushroomForestCamp> camp(FSMState::MushroomForestCamp);

}  // namespace
}  // namespace game
