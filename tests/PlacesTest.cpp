#include <gtest/gtest.h>

#include <filesystem>

#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Signals.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/objects/Blueprint.h"
#include "engine/saves/Saves.h"
#include "game/combat/BattleManager.h"
#include "game/core/FSM.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/flow/Gamecore.h"
#include "game/flow/SceneChange.h"
#include "game/screen/Exits.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

// The whole game, with two places of this test's own in it.
class Places : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;
  State::Maker before;

  void SetUp() override {
    folder.Write("Church.scene.lua", R"lua(return { objects = { { name = "night2" }, { name = "door", active = false }, { name = "wall" }, { name = "Place", Visit = {
      left = "Shops", forward = { { arrow = "Bool('Gate')", to = "Inn" } }, right = { after = "SetMovement", to = "Inn" },
      functions = { SetLamp = { on = "Set('Lamp', 1)\nwait 0.5\nSet('Lamp', 2)\n wait 9\nSet('Lamp', 3)", off = "Set('Lamp', 0)" } },
      rules = { { on = "N2", when = "Int('Coins') == 0", run = "Set('Coins', 3)" }, { when = "Int('Coins') == 3", show = "door" }, { on = "D2", run = "Set('Coins', 9)" } },
      offers = { ShowDoor = "door -wall" }, fights = {
        { begins = "Ambush", won = "Set('Gate', true)" },
        { begins = "Trap", delay = 1, run = "Set('Sprung', true)", wait = 1, talk = "General/Investigate/NotDoneYet" } } } } } })lua");
    folder.Write("InnMorningNight.scene.lua", R"lua(return { objects = { { name = "lantern" } } })lua");
    for (std::filesystem::path root : {std::filesystem::path(folder), std::filesystem::path("content"), std::filesystem::path(BUILT) / "content"}) Files::AddRoot(root);
    Saves::SetFolder(folder);
    Background::SetExact(true);
    Use<Canvases>().Connect();
    Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
    Use<StoryStore>().Set("Day", 2), Use<StoryStore>().Set("IsMorning", false);
    before = State::Register(FSMState::Church, {});
  }
  void TearDown() override {
    State::Register(FSMState::Church, before);
    Use<World>().Quit();
  }
  void Arrive() {
    Gamecore::Open("Church");
    Step(400);
    ASSERT_EQ(FSM::Instance().curStateEnum, FSMState::Church);
  }
  void Step(int frames) { while (frames-- > 0) StepFrame(); }
  bool Offers(UILogicMovement::Direction way) { return UIProxy::Call(&UILogicMovement::Offers, way); }
};

TEST_F(Places, RulesFollowTheStoryAsItIsByThenAndWaysOpenAfterAFight) {
  Arrive();
  EXPECT_EQ(Use<StoryStore>().Int("Coins"), 3);
  EXPECT_TRUE(Find("door") && Find("night2"));
  Use<Dialogue>().Lua().Run("ShowDoor(false)", "");
  EXPECT_FALSE(Find("door"));
  EXPECT_TRUE(Find("wall")) << "it comes as the door goes";
  EXPECT_TRUE(Offers(UILogicMovement::Left));
  EXPECT_FALSE(Offers(UILogicMovement::Forward));
  Broadcast(BattleManager::MinionBattleEnd{});
  EXPECT_FALSE(Use<StoryStore>().Bool("Gate")) << "no fight had begun";
  Use<Dialogue>().Lua().Run("Ambush()", "");
  Broadcast(BattleManager::MinionBattleEnd{});
  Step(30);
  EXPECT_TRUE(Offers(UILogicMovement::Forward));
}

TEST_F(Places, AFightCanComeLateAndNobodyLeavesBeforeWhatIsSaidAfterIt) {
  Arrive();
  Use<Dialogue>().Lua().Run("Trap()", "");
  Step(30);
  EXPECT_FALSE(Use<StoryStore>().Bool("Sprung"));
  EXPECT_FALSE(Offers(UILogicMovement::Left)) << "nobody walks off before it comes";
  Step(40);
  EXPECT_TRUE(Use<StoryStore>().Bool("Sprung"));
  Broadcast(BattleManager::MinionBattleEnd{});
  Step(30);
  EXPECT_FALSE(Offers(UILogicMovement::Left));
  Step(40);
  EXPECT_TRUE(Dialogue::IsActive());
}

TEST_F(Places, AMomentTakesItsTimeAndEndsWithItsPlace) {
  Arrive();
  auto& lua = Use<Dialogue>().Lua();
  lua.Run("SetLamp(true)", "");
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 1) << "a talk goes on with what it has asked for";
  Step(36);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 2);
  lua.Run("SetLamp(true) SetLamp(false)", "");
  Step(36);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 0) << "what undoes it also ends it";
  lua.Run("SetLamp(true)", "");
  FSM::Instance().Switch(FSMState::Inn);
  Step(700);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 2) << "the rest ends with its place";
}

TEST_F(Places, AWayMayWaitForATalk) {
  Arrive();
  EXPECT_FALSE(Offers(UILogicMovement::Right));
  Use<Dialogue>().Lua().Run("SetMovement()", "");
  Step(30);
  EXPECT_TRUE(Offers(UILogicMovement::Right));
}

TEST_F(Places, APlaceMayLookDifferentByNight) {
  Arrive();
  FSM::Instance().Switch(FSMState::Inn);
  Step(400);
  EXPECT_TRUE(Find("lantern"));
}

// A class that adds nothing takes nothing away.
struct Quiet : State {};
struct Guide : State {
  void Awake() override { OfferExits(this, {.right = &Guide::GoOn}); }
  void GoOn() {}
};

TEST_F(Places, AClassKeepsTheArrowsOfItsDataUntilItOffersOthers) {
  State::Register(FSMState::Church, [] { return std::make_unique<Quiet>(); });
  Arrive();
  EXPECT_TRUE(Offers(UILogicMovement::Left));
  State::Register(FSMState::Church, [] { return std::make_unique<Guide>(); });
  FSM::Instance().Switch(FSMState::Inn);
  Step(300);
  SceneChange::Instance().ForgetStates();
  FSM::Instance().Switch(FSMState::Church);
  Step(300);
  EXPECT_TRUE(Offers(UILogicMovement::Right));
  EXPECT_FALSE(Offers(UILogicMovement::Left));
}

}  // namespace
