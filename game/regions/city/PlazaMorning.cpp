#include "engine/dialogue/Dialogue.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/PlayerData.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicBlackScreen.h"

using namespace engine;

namespace game {
namespace {

// The tall pictures of the plaza: each passes once, from its foot to its top.
class UILogicPlazaMorning : public UILogicBase {
 public:
  Ref<Object> firstTime, festival, festivalAfter;

  // The first one makes way for the plaza when it has passed and its words are read, and nobody leaves before; the
  // others stay until the talk leads away.
  void ShowFirstTimeRollUp() {
    RollUp(firstTime, 14);
    PlayerData::Instance().isOnBusy.Set(Busy::closeUp, true);
    back_ = Sequence();
    back_.Wait(12).Call([this] {
      hasPassed_ = true;
      ShowPlaza();
    });
    back_.Link(object);
  }
  void ShowFestival1RollUp() { RollUp(festival, 16); }
  void ShowFestival2RollUp() { RollUp(festivalAfter, 16); }

  template <class V> static void Describe(V& v) {
    FIELDS(firstTime, festival, festivalAfter);
    OPERATIONS(ShowFirstTimeRollUp, ShowFestival1RollUp, ShowFestival2RollUp);
  }

 protected:
  void AwakeInit() override { Dialogue::Ended().Subscribe(this, &UILogicPlazaMorning::ShowPlaza); }

 private:
  void ShowPlaza() {
    if (Dialogue::IsActive() || !hasPassed_) return;
    hasPassed_ = false;
    constexpr float kStaysBlack = 0.8f;
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreenInSecond, kStaysBlack);
    back_ = Sequence();
    back_.Wait(1).Call([this] { firstTime->SetActive(false); });
    back_.Wait(kStaysBlack).Call([] {
      PlayerData::Instance().isOnBusy.Set(Busy::closeUp, false);
    });
    back_.Link(object);
  }
  void RollUp(Ref<Object> picture, double seconds) {
    constexpr float kHalfView = 2;  // of the world, at the depth of the pictures, with room for the camera to sway
    back_.Kill();
    hasPassed_ = false;
    for (auto& other : {firstTime, festival, festivalAfter}) other->SetActive(other == picture);
    float reach = picture->Get<SpriteRenderer>()->WorldBounds().height / 2 - kHalfView;
    Vec3 place = picture->transform.LocalPosition();
    KillTweensOf(&picture->transform);
    picture->transform.SetLocalPosition({place.x, reach, place.z});
    MoveLocal(&picture->transform, Axis::Y, -reach, seconds).Ease(InSine);
  }
  Sequence back_;
  bool hasPassed_ = false;  // the first picture, and somebody may still be reading
};

const Known<UILogicPlazaMorning> known("UILogicPlazaMorning");

}  // namespace
}  // namespace game
