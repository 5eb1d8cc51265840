/*
 * Plays the endless corridor frame by frame and measures where its rooms stand. The fixture opens
 * the real scene for each test and returns when the switch to it is finished. Orders then go in
 * through UIProxy or straight to a room's door controller, frames are stepped, and the positions
 * and visibility of the objects are compared with what someone in the corridor should see.
 */
#include <gtest/gtest.h>

#include "Build.h"
#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/saves/Saves.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/flow/Gamecore.h"
#include "game/regions/shrine/JapaneseLoopManager.h"
#include "game/regions/shrine/UILogicJapaneseLoop.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

using Panel = UILogicJapaneseLoop;
constexpr float kRoom = 6.85f;

// The corridor without an end, as it runs in the game.
class Corridor : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;

  void SetUp() override {
    Files::AddRoot("content");
    Files::AddRoot(std::filesystem::path(BUILT) / "content");
    Saves::SetFolder(folder);
    Background::SetExact(true);
    Use<Canvases>().Connect();
    Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
    JapaneseLoopManager::Instance().currentSeq = JapaneseLoopManager::AnimationSeq::Seq1;
    // The loop below steps until the state has arrived and the switch is over, so that no test
    // gives orders to a scene that is still on its way.
    Gamecore::Open("JapaneseLoop");
    while (FSM::Instance().curStateEnum != FSMState::JapaneseLoop || FSM::Instance().isSceneTransited) StepFrame();
  }
  void TearDown() override { Use<World>().Quit(); }

  void Step() {
    // Health is refilled before each frame, so damage can't add up over a long run and kill the
    // player.
    PlayerData::Instance().currentHP = 100;
    StepFrame();
  }
  void Wait(double seconds) {
    for (int i = 0; i < seconds * 60; ++i) Step();
  }

  // Whether a room, or the first one behind a corner, stands round a place of the world.
  static bool IsCovered(Vec3 place) {
    for (auto& room : AllOf<JapaneseDoorController>()) {
      for (Ref<Object> one : {room->object, room->object->Child("next")}) {
        if (!one || !one->IsShown()) continue;
        Vec3 way = one->transform.Position() - place;
        // A square test on the floor that leaves out the height. The reach is 3.425 + 0.15 = 3.575
        // from the middle of a room, so neighbours 6.85 apart overlap by 0.3 and a joint doesn't
        // count as a gap.
        if (std::max(std::abs(way.x), std::abs(way.z)) <= kRoom / 2 + 0.15f) return true;
      }
    }
    return false;
  }
};

TEST_F(Corridor, HasNoGapWhereOneStandsNorAhead) {
  constexpr Vec3 kEye{0, 0, -3}, kAhead{0, 0, -3 + kRoom};
  Wait(6);
  int gapsHere = 0, gapsAhead = 0;
  for (auto turn : {Panel::Direction::Right, Panel::Direction::Left, Panel::Direction::Left, Panel::Direction::Right}) {
    UIProxy::Call(&Panel::ChangeDirection, turn);
    for (int i = 0; i < 9 * 60; ++i) {
      Step();
      gapsHere += !IsCovered(kEye);
      gapsAhead += !IsCovered(kAhead);
    }
  }
  UIProxy::Call(&Panel::ChangeMovingStatus, Panel::MovingStatus::SpecialEvent1);
  for (int i = 0; i < 20 * 60; ++i) {
    Step();
    gapsHere += !IsCovered(kEye);
    gapsAhead += !IsCovered(kAhead);
  }
  EXPECT_EQ(gapsHere, 0) << "frames";
  // Of the 3360 frames played (4 * 540 + 1200), 312 may be uncovered ahead, but none where the
  // player stands.
  constexpr int kSwings = 6 * 52;  // while the maze swings one looks at a wall
  EXPECT_LE(gapsAhead, kSwings) << "frames";
}

TEST_F(Corridor, StopsWithThreeRoomsInLine) {
  Wait(6);
  UIProxy::Call(&Panel::ChangeMovingStatus, Panel::MovingStatus::Stopping);
  Wait(9);
  std::vector<float> places;
  for (auto& room : AllOf<JapaneseDoorController>())
    if (room->object->IsShown()) places.push_back(room->object->transform.LocalPosition().z);
  std::sort(places.begin(), places.end());
  // An ASSERT, because the loop below reads three entries and must not run past a shorter list.
  ASSERT_EQ(places.size(), 3u);
  for (int i = 0; i < 3; ++i) EXPECT_NEAR(places[size_t(i)], float(i) * kRoom, 0.01f);
}

// What was begun on a room must not reach it when it has come back for its next use.
TEST_F(Corridor, ARoomThatIsPutAwayIsWholeAndStaysSo) {
  Ref<Object> original = Resolve("plainRoom");
  Ref<Object> room = Clone(original, {});
  room->SetActive(true);
  std::map<Object*, Vec3> before;
  // The keys are plain pointers, so the room has to outlive the comparisons below.
  for (auto& part : room->All<SpriteRenderer>()) before[part->object.Get()] = part->object->transform.Position();
  auto doors = room->Get<JapaneseDoorController>();
  using Doors = JapaneseDoorController;
  // The acts share one room, so what one of them leaves behind also shows in the rounds after it.
  for (auto act : {&Doors::BreakRoomOpenDoor, &Doors::BuildRoomRemovedDoor, &Doors::FloorOnly}) {
    ((*doors).*act)();
    // The reset comes 24 frames into the act; the five seconds after it give any step still
    // pending the time to show itself.
    Wait(0.4);
    doors->ResetRoom();
    Wait(5);
    for (auto& [part, place] : before) {
      EXPECT_TRUE(Same(part->transform.Position(), place)) << part->Path();
      EXPECT_TRUE(part->IsShown() || !part->IsActive()) << part->Path();
    }
  }
}

}  // namespace
