/*
 * Plays the whole game frame by frame on places written as Lua text and checks what a player would
 * meet there. The fixture lays the scenes and a talk into a scratch folder and sets the story's
 * day; Arrive then opens the Church and waits until it stands. From there a test gives orders
 * through the dialogue's Lua, as a talk would, or taps and broadcasts, steps some frames, and
 * looks at objects, story values and the ways on offer. Story, player and current place are shared
 * by all parts of the game, so the order of setting, arriving and stepping matters.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Blueprint.h"
#include "engine/physics/WorldPointer.h"
#include "engine/saves/Saves.h"
#include "game/combat/BattleManager.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/flow/Gamecore.h"
#include "game/flow/SceneChange.h"
#include "game/places/ClickOn.h"
#include "game/places/PickUpItem.h"
#include "game/places/Visit.h"
#include "game/screen/Exits.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"
#include "tests/Build.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

// The Church as data. A function with on and off runs one or the other by the truth value it is
// called with, and "given" stands for the number passed. In an offer, a minus marks what hides
// while the rest shows. Of a list of answers to a touch, the first whose condition holds is taken.
// On night 2 the first rule turns Coins from 0 to 3 and the next one then shows the door; had the
// rule for day 2 run as well, Coins would be 9.
constexpr char kChurch[] = R"lua(
  local visit = {
    functions = {
      SetLamp = { on = "Set('Lamp', 1)\nwait 0.5 Set('Lamp', 2)\n wait 9\nSet('Lamp', 3)", off = "Set('Lamp', 0)" },
      Dim = "wait given Set('Lamp', given)", Knock = "Tell('Place', 'Visit.Touch', 'wall')",
      Tick = "Set('Ticks', Int('Ticks') + 1)\nwait 0.5\nagain",
    },
    rules = {
      { on = "N2", when = "Int('Coins') == 0", run = "Set('Coins', 3)" }, { when = "Int('Coins') == 3", show = "door" },
      { on = "D2", run = "Set('Coins', 9)" },
    },
    offers = { ShowDoor = "door -wall", ShowCard = { "king", "queen" } }, closeUps = { ShowMap = "map" },
    hasFreeHands = true,
    ways = {
      arrows = {
        left = "Shops", right = { after = "SetMovement", to = "Inn" },
        forward = { { arrow = "Bool('Gate')", to = "Inn" } },
      },
      touches = { wall = {
        { when = "Int('Coins') == 9", to = "Inn" }, { run = "each 0.5 Shift('king queen', 1, 0, 0.2)" },
      } },
    },
    fights = {
      { begins = "Ambush", won = "Set('Gate', true)" },
      { begins = "Trap", delay = 1, run = "Set('Sprung', true)", wait = 1, talk = "General/Investigate/NotDoneYet" },
    },
  }
  return { objects = {
    { name = "night2" }, { name = "door", active = false }, { name = "wall" }, { name = "king" }, { name = "queen" },
    { name = "map", active = false }, { name = "Eye", position = { 0, 4, -3 }, rotation = { 0, 90, 0 }, Eye = {} },
    { name = "Place", Visit = visit },
  } })lua";

// The whole game, with two places of this test's own in it.
class Places : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;
  // The maker that the Church had before the test, kept so that TearDown can put it back.
  State::Maker before;

  void SetUp() override {
    folder.Write("Church.scene.lua", kChurch);
    // The parchment always answers, while tornEnd and otherEnd wait for Torn. Rope is set once
    // both lizard and vine are found.
    folder.Write("ShopsMorningNight.scene.lua", R"lua(local middle = "regions/mistForest/middle/MistForestMiddle"
      return include "places/place.lua" (middle .. "Maze3", { finds = { { "HasLizard", middle .. "Maze3#lizard" },
        { "HasVine", middle .. "Maze2#vine" }, all = "Set('Rope', 1)" },
        taps = { parchment = "Church/Waits", tornEnd = { "Church/Waits", when = "Bool('Torn')" } },
        doors = { otherEnd = { when = "Bool('Torn')", to = "Inn" } },
        chalk = { otherEnd = { 640, 600, 200, shape = "ground" } } }))lua");
    // The talk waits a second before its first line, which gives a stretch where a conversation
    // runs and nobody speaks.
    folder.Write("church.talk", "conversation \"Church/Waits\"\nwait 1\nVasco: Hm.  #a1\n");
    folder.Write("InnMorningNight.scene.lua", R"lua(return { objects = { { name = "lantern" } } })lua");
    Files::AddRoot(folder);
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
    // Whatever the game saves during a test goes into the scratch folder.
    Saves::SetFolder(folder);
    Background::SetExact(true);
    Use<Canvases>().Connect();
    Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
    // This makes it night 2, which the Church's first rule and the night scenes of Shops and Inn
    // depend on.
    Use<StoryStore>().Set("Day", 2), Use<StoryStore>().Set("IsMorning", false);
    // With an empty maker, the Church is run by its data alone, without a class of its own.
    before = State::Register(FSMState::Church, {});
  }
  void TearDown() override {
    State::Register(FSMState::Church, before);
    Use<World>().Quit();
  }
  // A change of place takes many frames, so nothing can be found before they have passed. The
  // ASSERT leaves only this method; the test that called it goes on.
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
  // Find passes over what is hidden, so finding the door, which starts inactive, shows that the
  // rule has run.
  EXPECT_TRUE(Find("door") && Find("night2"));
  Use<Dialogue>().Lua().Run("ShowDoor(false)", "");
  EXPECT_FALSE(Find("door"));
  EXPECT_TRUE(Find("wall")) << "it comes as the door goes";
  EXPECT_TRUE(Offers(UILogicMovement::Left));
  EXPECT_FALSE(Offers(UILogicMovement::Forward));
  // An end without a beginning must not count as won, or any fight elsewhere would open the gate.
  Broadcast(BattleManager::MinionBattleEnd{});
  EXPECT_FALSE(Use<StoryStore>().Bool("Gate")) << "no fight had begun";
  Use<Dialogue>().Lua().Run("Ambush()", "");
  Broadcast(BattleManager::MinionBattleEnd{});
  Step(30);
  EXPECT_TRUE(Offers(UILogicMovement::Forward));
}

// Trap has a delay and a wait of one second each. After 30 frames it has not come, after 70 it
// has; when it ends, 30 more frames still fall into the wait and 70 reach the talk. The ways stay
// shut all along.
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
  // Orders run at once up to their first wait, so the lamp is lit without a single frame passing.
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 1) << "a talk goes on with what it has asked for";
  Step(36);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 2);
  // Had the first call lived on, its wait of 0.5 would be over within these 36 frames and would
  // turn the lamp from 0 to 2.
  lua.Run("SetLamp(true) SetLamp(false)", "");
  Step(36);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 0) << "what undoes it also ends it";
  // SetLamp still has a wait of 9 seconds before it sets 3, and Tick starts itself over every half
  // second. The 700 frames in the Inn are long enough for that 3 to show if the moment outlived
  // its place.
  lua.Run("SetLamp(true) Tick()", "");
  Step(60);
  FSM::Instance().Switch(FSMState::Inn);
  Step(700);
  EXPECT_EQ(Use<StoryStore>().Int("Lamp"), 2) << "the rest ends with its place";
  int ticks = Use<StoryStore>().Int("Ticks");
  EXPECT_GT(ticks, 2) << "it begins again";
  // The count is compared with itself a while later: a loop still running would have raised it.
  Step(100);
  EXPECT_EQ(Use<StoryStore>().Int("Ticks"), ticks);
}

TEST_F(Places, WhatAPlaceDoesByItselfEndsWithItsFunctions) {
  Arrive();
  std::string complaints;
  Referable listener;
  Log::Written().Subscribe(&listener, [&](Log::Level, const std::string& line) { complaints += line + "\n"; });
  // This loop calls a function that exists only as long as the Church does. If it ran on after the
  // change, the log would complain of a missing function, which is what the listener gathers.
  Perform("wait 0.05\nSetLamp(false)\nagain", Find("Place"));
  FSM::Instance().Switch(FSMState::Inn);
  Step(700);
  EXPECT_EQ(complaints.find("there is no function"), complaints.npos) << complaints;
}

TEST_F(Places, OfAListTalksTakeOneByItsNumber) {
  Arrive();
  auto& lua = Use<Dialogue>().Lua();
  // Numbers count from 0, so 1 means the queen, and the truth value may come before the number,
  // after it or not at all. Each round goes back to the king first, so an order that does nothing
  // cannot pass.
  for (const char* order : {"ShowCard(true, 1)", "ShowCard(1)", "ShowCard(1, true)"}) {
    lua.Run("ShowCard(true, 0)", "");
    EXPECT_TRUE(Find("king") && !Find("queen"));
    lua.Run(order, "");
    EXPECT_TRUE(Find("queen") && !Find("king")) << order;
  }
  // Without a number, false puts away the whole list.
  lua.Run("ShowCard(false)", "");
  EXPECT_FALSE(Find("king") || Find("queen"));
}

TEST_F(Places, ATapGivesOrdersOrLeadsOn) {
  Arrive();
  auto place = First<Visit>();
  // Coins is 3 here, so the first answer is passed over and the second shifts the king, then the
  // queen half a second later. Each shift takes 0.2, so after 20 frames the king has arrived and
  // the queen has not begun.
  place->Touch("wall");
  Step(20);
  EXPECT_EQ(Find("king")->transform.LocalPosition().x, 1);
  EXPECT_EQ(Find("queen")->transform.LocalPosition().x, 0) << "one after the other";
  Step(40);
  EXPECT_EQ(Find("queen")->transform.LocalPosition().x, 1);
  Use<StoryStore>().Set("Coins", 9);
  // Now the first answer holds and leads to the Inn. The current state changes within the call,
  // before any frame.
  place->Touch("wall");
  EXPECT_EQ(FSM::Instance().curStateEnum, FSMState::Inn);
}

TEST_F(Places, WhoIsCalledBackOnHisWayStandsWhereHeStood) {
  Arrive();
  auto& lua = Use<Dialogue>().Lua();
  Ref<Object> king = Find("king");
  // Each way of leaving is paired with each way of coming. The return begins after 30 frames, in
  // the middle of a departure of one second, and must aim at the old place and not at where he was
  // caught.
  for (const char* leaves : {"Lift('king', 5, 1)", "WalkOut('king', 2, -1, 1)"})
    for (const char* comes : {"Drop('king', 5, 0.5)", "WalkIn('king', 2, 1, 0.5)"}) {
      lua.Run(leaves, "");
      Step(30);
      lua.Run(comes, "");
      Step(100);
      EXPECT_TRUE(king->IsShown() && Same(king->transform.LocalPosition(), Vec3())) << leaves << comes;
    }
  // Left alone, a lift ends with the thing hidden, so being shown above is owed to the return.
  lua.Run("Lift('king', 5, 0.5)", "");
  Step(40);
  EXPECT_FALSE(king->IsShown());
}

TEST_F(Places, WhatTurnsGoesTheShortWayBack) {
  Arrive();
  Ref<Object> king = Find("king");
  auto run = [](const char* orders) { Use<Dialogue>().Lua().Run(orders, "test"); };
  run("Turn('king', -70, 0.1)");
  Step(20);
  // Angles are read back from 0 to 360, so -70 comes out as 290.
  EXPECT_NEAR(king->transform.LocalEuler().z, 290, 0.1);
  run("Turn('king', 0, 0.5)");
  for (int frame = 0; frame < 40; ++frame) {
    Step(1);
    float now = king->transform.LocalEuler().z;
    // From 290 the short way leads up through 360. The long way down would pass 180, so every
    // frame is checked and not just the end.
    ASSERT_TRUE(now > 285 || now < 5) << now;
  }
  // Both 0 and 360 mean upright, and fmod makes them one.
  EXPECT_NEAR(std::fmod(king->transform.LocalEuler().z, 360.f), 0, 0.1);
}

TEST_F(Places, WhatIsTouchedAgainWhileItSwingsHangsAsBefore) {
  Arrive();
  Ref<Object> king = Find("king");
  king->transform.SetLocalEuler({0, 0, 20});
  // Each touch comes 7 frames into a swing of one second. If a new swing took the angle of that
  // moment for its rest, the king would end up hanging away from 20.
  for (int touch = 0; touch < 4; ++touch) {
    Use<Dialogue>().Lua().Run("Swing('king', 12, 1)", "test");
    Step(7);
  }
  Step(90);
  EXPECT_NEAR(king->transform.LocalEuler().z, 20, 0.1);
}

TEST_F(Places, WhatIsFoundShinesInTheRowAndIsGoneFromItsPlace) {
  // The vine is had before the place opens, so its sign in the row shines from the start and only
  // the lizard is left to find.
  Use<StoryStore>().Set("HasVine", true);
  Arrive();
  FSM::Instance().Switch(FSMState::Shops);
  Step(400);
  EXPECT_TRUE(Find("lizard") && Find("Find1") && !Find("Found1") && Find("Found2"));
  Find("lizard")->Get<PickUpItemInScene>()->OnPointerClick({});
  Step(120);
  EXPECT_TRUE(!Find("lizard") && Find("Found1"));
  EXPECT_EQ(Use<StoryStore>().Int("Rope"), 1) << "that was the last one";
}

TEST_F(Places, AClickPromisesOnlyWhatItDoes) {
  Arrive();
  FSM::Instance().Switch(FSMState::Shops);
  Step(400);
  using enum CursorEnter::CursorType;
  // Asks what a click would do, without doing it.
  auto over = [](const char* thing) { return ClickOn(*Find(thing)); };
  EXPECT_TRUE(over("parchment") == InspectCursor && over("lizard") == GrabCursor);
  EXPECT_TRUE(over("tornEnd") == Default && over("otherEnd") == Default);
  Use<StoryStore>().Set("Torn", true);
  // No frame passes after Torn is set, so the answer must come from the story as it is at the
  // moment of asking.
  EXPECT_TRUE(over("tornEnd") == InspectCursor && over("otherEnd") == GrabCursor);
}

TEST_F(Places, ChalkGoesWhileOneIsBusyAndTheThingStaysWithinReach) {
  Arrive();
  FSM::Instance().Switch(FSMState::Shops);
  Step(400);
  auto isMarked = [](const char* thing) { return Find(thing)->Child("Chalk")->Get<SpriteRenderer>()->IsEnabled(); };
  EXPECT_TRUE(isMarked("parchment") && !isMarked("tornEnd")) << "only what would answer";
  PlayerData::Instance().isOnBusy = true;
  // Torn comes true while the player is busy: the thing would answer now, yet its mark must wait
  // until he is free.
  Use<StoryStore>().Set("Torn", true);
  Step(60);
  EXPECT_FALSE(isMarked("parchment") || isMarked("tornEnd"));
  // Only the mark goes. The collider stays on, because other things than clicks search by it.
  EXPECT_TRUE(Find("parchment")->Get<Collider2D>()->IsEnabled()) << "neither blade nor ring finds it";
  PlayerData::Instance().isOnBusy = false;
  Step(60);
  EXPECT_TRUE(isMarked("parchment") && isMarked("tornEnd") && isMarked("otherEnd")) << "who talks, and who leads on";
}

TEST_F(Places, ATapIntoACircleMeansWhatItLiesRoundUnlessSomethingElseIsSeenThere) {
  WorldPointer::Connect();
  Arrive();
  Use<StoryStore>().Set("Torn", true);
  FSM::Instance().Switch(FSMState::Shops);
  Step(400);
  Vec3 middle = Find("otherEnd")->Child("Chalk")->transform.Position();
  // Gives the name of what a pointer at this spot of the world would hit, seen through the main
  // camera.
  auto under = [](Vec3 place) {
    Ref<Object> thing = Use<Pointers>().Under(Camera::Main()->WorldToScreen(place));
    return thing ? thing->Name() : "nothing";
  };
  // Puts a box one unit high that can be tapped at the circle's middle; a positive depth lies
  // behind the circle, a negative one before it.
  auto lay = [&](const char* name, float width, float further) {
    Ref<Object> thing = Build(Text("{ name = '", name, "', Collider2D = { box = { ", width, ", 1 } }, Tap = {} }"));
    thing->transform.SetPosition(middle + Vec3{0, 0, further});
  };
  EXPECT_EQ(under(middle), "otherEnd");
  EXPECT_EQ(under(middle - Vec3{0, 1, 0}), "nothing") << "that is outside";
  lay("coin", 0.3f, 0.5f);
  EXPECT_EQ(under(middle), "coin") << "who hides there wants to be found";
  // The coin is 0.3 wide and so reaches 0.15 from the middle. At 0.2 the pointer is just past its
  // edge, where only the wider reach of a finger could still touch it.
  Vec3 beside = middle + Vec3{0.2f, 0, 0};
  Input::PushPointer(Input::Touch::Down, {}, 1), Step(1);
  EXPECT_EQ(under(beside), "otherEnd") << "a finger could reach the coin from there, but lies in the circle's middle";
  // This wall lies behind the circle and fills the view, yet must not take the tap as the small
  // coin did.
  lay("wall", 40, 1);
  EXPECT_EQ(under(beside), "otherEnd");
  lay("curtain", 40, -1);
  EXPECT_EQ(under(middle), "curtain") << "it hangs before the circle";
}

TEST_F(Places, WhatSomebodyLooksAtByHimselfGoesWithTheNextTap) {
  Arrive();
  Use<Dialogue>().Lua().Run("ShowMap(true)", "");
  Step(5);
  EXPECT_TRUE(Find("map"));
  EXPECT_FALSE(Offers(UILogicMovement::Left));
  Input::PushPointer(Input::Touch::Down, {5, 5});
  Step(2);
  // The close-up goes only when the finger lifts, and until then the player counts as busy.
  EXPECT_TRUE(PlayerData::Instance().isOnBusy) << "the rest of the tap would reach what lies behind";
  Input::PushPointer(Input::Touch::Up, {5, 5});
  Step(2);
  EXPECT_FALSE(Find("map"));
  EXPECT_FALSE(PlayerData::Instance().isOnBusy);
}

TEST_F(Places, HandsAreFreeWhileATalkOnlyWaits) {
  Arrive();
  Dialogue::Start("Church/Waits");
  Step(10);
  const PlayerData& player = PlayerData::Instance();
  // A conversation is on from the start, but the player only listens once the wait of one second
  // is over, which these 10 frames do not reach.
  EXPECT_TRUE(player.isOnConversation && !player.IsListening());
  Step(70);
  EXPECT_TRUE(player.IsListening()) << "somebody speaks";
}

TEST_F(Places, WhatChangesThePictureEndsWithItsPlace) {
  Arrive();
  auto eye = [] { return UIProxy::Call(&UILogicCamera::GetMainCamera)->object->transform.Position(); };
  EXPECT_TRUE(Same(eye(), Vec3{0, 4, -3})) << "it turns where it stands";
  // Shaking and stillness are asked for 99 seconds, far longer than the test runs, so only the
  // change of place can end them.
  Use<Dialogue>().Lua().Run("Shake(0.5, 99) CloseEye(0.1) SetLut('evening', 0, 1, 0) Still(99)", "");
  UIProxy::Call(&UILogicCamera::shakingForever, 0.01f, 0.01f);
  Step(30);
  FSM::Instance().Switch(FSMState::Inn);
  Step(400);
  // The Inn has no Eye of its own, so the camera must be back at its usual place and keep nothing
  // of the Church's.
  EXPECT_TRUE(Same(eye(), Vec3{0, 0, -3}));
  EXPECT_EQ(Time::scale, 1);
  auto look = First<Glowgrading>();
  EXPECT_FALSE(look->Vignette || look->LUT);
}

TEST_F(Places, WhomLightningKillsPullsAtThePictureButNotAlongWithABoss) {
  Arrive();
  Ref<Camera> eye = UIProxy::Call(&UILogicCamera::GetMainCamera);
  float view = eye->fieldOfView;
  // A pull shows as a narrower view than at the start. The view must be back at rest before the
  // next call, or an old pull would be taken for a new one.
  auto pulls = [&] {
    UIProxy::Call(&UILogicCamera::OnLightningStrikeOnKillShaking);
    Step(10);
    return eye->fieldOfView < view;
  };
  EXPECT_TRUE(pulls()) << "no boss has fallen yet";
  Step(120);
  EXPECT_EQ(eye->fieldOfView, view);
  UIProxy::Call(&UILogicCamera::OnExecutionShake);
  // A boss's fall silences the pull for a while: at 75 frames a kill must still leave the view
  // alone, and 70 frames later it must pull again.
  Step(75);
  EXPECT_FALSE(pulls());
  Step(60);
  EXPECT_TRUE(pulls()) << "in the next fight";
}

TEST_F(Places, AWayMayWaitForATalk) {
  Arrive();
  EXPECT_FALSE(Offers(UILogicMovement::Right));
  // The way to the right names SetMovement as what it waits for, so the talk opens it by calling
  // that name and shuts it with false.
  Use<Dialogue>().Lua().Run("SetMovement()", "");
  Step(30);
  EXPECT_TRUE(Offers(UILogicMovement::Right));
  Use<Dialogue>().Lua().Run("SetMovement(false)", "");
  EXPECT_FALSE(Offers(UILogicMovement::Right));
}

TEST_F(Places, AMomentKnowsTheNumberThatATalkGives) {
  Arrive();
  // The number serves twice, as the length of the wait and as the lamp's value: after 20 frames
  // nothing is set, after 40 the lamp is 0.5.
  Use<Dialogue>().Lua().Run("Dim(0.5)", "");
  Step(20);
  EXPECT_EQ(Use<StoryStore>().Number("Lamp"), 0);
  Step(20);
  EXPECT_EQ(Use<StoryStore>().Number("Lamp"), 0.5);
}

TEST_F(Places, OrdersReachWhatAComponentCanDo) {
  Arrive();
  Use<StoryStore>().Set("Coins", 9);
  // Knock tells the Visit component to touch the wall, and with 9 coins that leads to the Inn,
  // just as a tap would.
  Use<Dialogue>().Lua().Run("Knock()", "");
  EXPECT_EQ(FSM::Instance().curStateEnum, FSMState::Inn);
}

TEST_F(Places, APlaceMayLookDifferentByNight) {
  Arrive();
  FSM::Instance().Switch(FSMState::Inn);
  Step(400);
  // The lantern stands only in the Inn's night scene, so finding it shows which scene was taken.
  EXPECT_TRUE(Find("lantern"));
}

TEST_F(Places, ABladeThatIsPutAwayStaysSoButForDreamersWhoWake) {
  for (bool staysSo : {true, false}) {
    Arrive();
    PlayerData::Instance().isSheath = false;
    First<Visit>()->hasBook = false;
    First<Visit>()->isSheathed = staysSo;
    // Arriving has already entered the place with its own settings, so it is entered once more
    // after they are changed.
    First<Visit>()->Enter();
    EXPECT_TRUE(PlayerData::Instance().isSheath);
    FSM::Instance().Switch(FSMState::Inn);
    Step(400);
    EXPECT_EQ(PlayerData::Instance().isSheath, staysSo);
  }
}

// A class that adds nothing takes nothing away.
struct Quiet : State {};
struct Guide : State {
  // Exits offered by a class replace the whole set from the data: Right, which waits for
  // SetMovement there, is open at once, and Left is gone.
  void Awake() override { OfferExits(this, {.right = &Guide::GoOn}); }
  void GoOn() {}
};

TEST_F(Places, AClassKeepsTheArrowsOfItsDataUntilItOffersOthers) {
  // Replaces the empty maker from SetUp; TearDown still puts back the one from before the test.
  State::Register(FSMState::Church, [] { return std::make_unique<Quiet>(); });
  Arrive();
  EXPECT_TRUE(Offers(UILogicMovement::Left));
  State::Register(FSMState::Church, [] { return std::make_unique<Guide>(); });
  FSM::Instance().Switch(FSMState::Inn);
  Step(300);
  // The Church was made once by the earlier maker. Its state is dropped so that the new maker is
  // asked on the way back.
  SceneChange::Instance().ForgetStates();
  FSM::Instance().Switch(FSMState::Church);
  Step(300);
  EXPECT_TRUE(Offers(UILogicMovement::Right));
  EXPECT_FALSE(Offers(UILogicMovement::Left));
}

}  // namespace
