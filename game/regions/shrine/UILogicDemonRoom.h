#pragma once
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/UILogicBase.h"

namespace game {

// The demon's hall, and what is behind its scenery: a prop room in which God speaks out of a bottle.
class UILogicDemonRoom : public UILogicBase {
 public:
  // What the player has done; each sender sets one of them.
  struct RoomSignal { bool isBossDoorOpen = false, isBottleClick = false, isLearnt = false; };

  // The picture of the demon that stands there until he comes himself, in the colours of what he has eaten.
  void SetFakeBossActive(bool isActive, int level);
  void DropFakeBoss();  // it was plywood
  void ShowLightningStone() { lightningStone->SetActive(true); }
  void ShowEntryToTheLastRoom();
  void ShowEntryToLeaveTheLastRoom();

  // What the voice brings along: two hands, and a health bar of plywood.
  void ShowHand();
  void HandsCast();
  void ShowFakeBossHPBar();
  void DropFakeBossHPBar();

  // Called by taps on the door, on the way behind the scenery, and on the bottle.
  void MoveToTheBoss();
  void MoveToTheLastRoom();
  void ClickOnBottle();

  template <class V> static void Describe(V& v) {
    FIELDS(hall, lastRoom, bossDoor, EntryToTheLastRoom, EntryToLeaveTheLastRoom, lightningStone, bottle, leaves);
    FIELDS(fakeBoss, fakeBossFrame, fakeBossHPBar, leftHand, rightHand);
    OPERATIONS(MoveToTheBoss, MoveToTheLastRoom, ClickOnBottle, DropFakeBossHPBar, ShowEntryToLeaveTheLastRoom);
    v.Operation("LearnLBAndGetTheGem", &V::Self::ShowLightningStone);
  }

 private:
  using Part = engine::Ref<engine::Object>;
  Part hall, lastRoom, fakeBoss, lightningStone, EntryToTheLastRoom, EntryToLeaveTheLastRoom;
  Part leftHand, rightHand, fakeBossFrame, fakeBossHPBar, bottle;
  std::vector<Part> bossDoor;  // what lies between the player and the hall
  std::vector<Part> leaves;
  bool isDoorOpen_ = false, isLeaving_ = false;
};

// A stone with weather in it. It grows once it is shown; whoever touches it then has learned what it knows.
class DemonRoomLightningStone : public engine::Component {
 public:
  float preStoneEnlargeTime = 3, stoneEnlargeTime = 10, stoneShrinkTime = 10;  // seconds

  void Click();
  void OnEnabled() override;
  template <class V> static void Describe(V& v) {
    FIELDS(stone, ring, chalkCircle, lightning, absorb, preStoneEnlargeTime, stoneEnlargeTime, stoneShrinkTime);
    OPERATIONS(Click);
  }

 private:
  void Float();
  void Learn();

  engine::Ref<engine::Object> stone, chalkCircle;
  engine::Ref<engine::ParticleSystem> ring, lightning, absorb;
};

}  // namespace game
