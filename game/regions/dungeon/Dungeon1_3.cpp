#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Sequence.h"
#include "game/core/PlayerData.h"
#include "game/core/UILogicBase.h"
#include "game/places/Fading.h"
#include "game/places/Standing.h"

using namespace engine;

namespace game {
namespace {

// The sellsword and his door, which holds until he has been told that he is free. Whom one frees there can say no on
// one's behalf, five nights later.
class UILogicDungeon1_3 : public UILogicBase {
 public:
  Ref<DestructibleSprite> destructibleDoor;
  Ref<Object> sellSwordInTheCell, sellSwordOutSideTheCell;
  std::vector<Ref<Object>> shadow;

  void SetDestructibleDoor(bool isBreakable) { destructibleDoor->indestructible = !isBreakable; }

  // When his door has been cut: out of the cell, into the room, and there he says what he thinks of it. Nobody leaves
  // meanwhile.
  void SellSwordLeaveTheCell() {
    PlayerData::Instance().isOnBusy = true;
    Sequence().Wait(1).Call([this] { StepOut(); }).Wait(0.4).Call([this] { StepIn(); }).Wait(1.5).Call([] {
      PlayerData::Instance().isOnBusy = false;
      Dialogue::Start("Dungeon/Dungeon1_3_SellswordFree");
    }).Link(object);
  }

  // Once he is done talking he strolls off to the left.
  void SellSwordLeaveTheScene() {
    constexpr double kStroll = 1.5;
    Ref<Object> man = sellSwordOutSideTheCell;
    man->Get<Standing>()->SetEnabled(false);
    if (auto touch = man->Get<Collider2D>()) touch->SetEnabled(false);
    FadeAll(man, 1, 0);
    MoveLocal(&man->transform, {-1.5f, 0, 0}, kStroll).Relative().Link(man);
    Vanish(man, kStroll);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(destructibleDoor, sellSwordInTheCell, sellSwordOutSideTheCell, shadow);
    OPERATIONS(SetDestructibleDoor, SellSwordLeaveTheCell, SellSwordLeaveTheScene);
  }

 protected:
  void AwakeInit() override { SetDestructibleDoor(Use<StoryStore>().Bool("IsSellswordSaved")); }

 private:
  void StepOut() {
    constexpr double kStep = 0.4;
    MoveLocal(&sellSwordInTheCell->transform, {-0.5f, 0, 0}, kStep).Relative().Link(object);
    Vanish(sellSwordInTheCell, kStep);
    for (auto& part : shadow) Vanish(part, kStep);
  }
  void StepIn() {
    constexpr float kFrom = -1.5f;
    Transform& place = sellSwordOutSideTheCell->transform;
    Vec3 rest = place.LocalPosition();
    place.SetLocalPosition(rest + Vec3{kFrom, 0, 0});
    MoveLocal(&place, rest, 1.5).Link(object);
    Appear(sellSwordOutSideTheCell, 1.5);
  }
};

const Known<UILogicDungeon1_3> known("UILogicDungeon1_3");

}  // namespace
}  // namespace game
