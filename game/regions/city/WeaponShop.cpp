#include "engine/objects/References.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

// The carpet over the trapdoor, by day and by night.
class UILogicWeaponShop : public UILogicBase {
 public:
  Ref<Object> carpet;
  float aside = 4;  // how far it slides to the right

  void MoveCarpet(bool isAside) {
    KillTweensOf(&carpet->transform);
    Move(&carpet->transform, Axis::X, isAside ? home_ + aside : home_, 1).Ease(InOutSine);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(carpet, aside);
    OPERATIONS(MoveCarpet);
  }

 protected:
  void AwakeInit() override { home_ = carpet->transform.Position().x; }

 private:
  float home_ = 0;
};

// Hangs on a nail until somebody touches it.
class Falling : public Component {
 public:
  void Fall() {
    Ref<Body2D> body = object->Get<Body2D>();
    if (body->type == BodyType::Dynamic) return;
    body->type = BodyType::Dynamic;
    body->angularVelocity = 90;
  }
  template <class V> static void Describe(V& v) { OPERATIONS(Fall); }
};

const Known<UILogicWeaponShop> panel("UILogicWeaponShop");
const Known<Falling> falling("Falling");

}  // namespace
}  // namespace game
