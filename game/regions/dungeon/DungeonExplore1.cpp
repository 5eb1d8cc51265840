#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/Sequence.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {
namespace {

// The first fork of the tunnels. Both ways ask before they let anybody in.
class DungeonExplore1 : public State {
 public:
  void Awake() override {
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isPlayerPointerOn = false;
    OfferExits(this, {.left = &DungeonExplore1::TurnLeft, .right = &DungeonExplore1::TurnRight});
  }
  void Start() override { UIProxy::Call(&UILogicLocation::Show, "Location/DungeonExplore", false); }

 private:
  void TurnLeft() { Dialogue::Start("Enter/DungeonExplore/Explore1TurnLeft"); }
  void TurnRight() { Dialogue::Start("Enter/DungeonExplore/Explore1TurnRight"); }
};

// Its fire, which goes out as soon as somebody comes.
class UILogicDungeonExplore1 : public UILogicBase {
 public:
  Ref<SpriteRenderer> fireCore;
  Ref<Object> light;
  float fireCoreTimer = 5, lightTimer = 5;  // seconds

  template <class V> static void Describe(V& v) { FIELDS(fireCore, light, fireCoreTimer, lightTimer); }

 protected:
  void AwakeInit() override {
    Fade(fireCore, 0, fireCoreTimer).Link(fireCore->object);
    if (auto shine = light->Get<SpriteRenderer>()) Fade(shine, 0, lightTimer).Link(light);
    Sequence().Wait(lightTimer).Call([light = light] { light->SetActive(false); }).Link(object);
  }
};

const KnownState<DungeonExplore1> known(FSMState::DungeonExplore1);
const Known<UILogicDungeonExplore1> knownPanel("UILogicDungeonExplore1");

}  // namespace
}  // namespace game
