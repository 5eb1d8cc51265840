#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

// The fire at the first fork, which goes out as soon as somebody comes.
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

const Known<UILogicDungeonExplore1> known("UILogicDungeonExplore1");

}  // namespace
}  // namespace game
