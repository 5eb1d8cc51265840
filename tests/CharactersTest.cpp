/*
 * Brings the shipped characters onto a stage from their prefabs, gives them orders through the
 * dialogue's Lua and checks which of their parts are shown afterwards. An order works only once
 * the character that answers to it has been brought, and many effects need frames to pass, so the
 * tests alternate between ordering and letting seconds go by. The tests of talks also go through
 * the shared NPCController, which finds people in the shared CachedNPC, so whoever speaks there is
 * put into that cache first.
 */
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"
#include "game/characters/CachedNPC.h"
#include "game/characters/NPCController.h"
#include "game/characters/NavigatorNPC.h"
#include "game/characters/TimeMachine.h"
#include "game/core/NPCType.h"
#include "game/core/PlayerData.h"
#include "game/flow/TalkCommands.h"

using namespace engine;
using namespace game;

// The people as they are shipped, and what scripts can ask of them.
class Characters : public testing::Test {
 protected:
  Services services;
  void SetUp() override {
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
    Use<Drawings>().onlyNames = true;  // nobody looks at them here
  }

  // Returns null where there is no such prefab. The first test reports that by name; the others
  // use the result unchecked.
  Ref<Object> Bring(const std::string& name) {
    std::string file = Files::Named(name + ".prefab.lua");
    return file.empty() ? nullptr : Blueprint::Build(LoadLua(file), file);
  }
  static void Order(const std::string& order) { Use<Dialogue>().Lua().Run(order, "test"); }
  // The character must have a part of that name, as the result of the search is dereferenced.
  static bool Shows(Ref<Object> character, const std::string& part) { return FindBelow(*character, part)->IsShown(); }
};

static void Seconds(double seconds) {
  for (int i = 0; i < int(seconds * 60); ++i) StepFrame();
}

// A command that is given a yes or a no; some count.
static std::string With(const std::string& command, bool isOn) {
  // These three take a number, so yes and no are said as 1 and 0.
  bool counts = command == "Oni_ShowBlood" || command == "Vasco_DamageGreenBack" || command == "MonitorNPC_Shoot";
  return command + (counts ? isOn ? "(1)" : "(0)" : isOn ? "(true)" : "(false)");
}

TEST_F(Characters, StandOnTheStageWithEverythingThatTheirCommandsName) {
  for (auto& [name, value] : Names(NPCType{}))
    if (value) EXPECT_TRUE(Bring(name)) << name << " has no prefab";
  // Problems are gathered while the prefabs are read and built, so they are listed only after
  // everybody has been brought.
  for (auto& problem : Problems::All()) ADD_FAILURE() << problem.Line();
}

TEST_F(Characters, CanDoAllThatTheirCommandsSay) {
  // Owns the subscription to the log, which ends with it when the test is over. Until then every
  // line above plain information fails the test.
  Referable listener;
  Log::Written().Subscribe(&listener, [](Log::Level level, const std::string& line) {
    if (level != Log::kInfo) ADD_FAILURE() << line;
  });
  for (auto& [name, value] : Names(NPCType{})) {
    if (!value) continue;
    Ref<Object> character = Bring(name);
    Data prefab = LoadLua(Files::Named(std::string(name) + ".prefab.lua")),
         commands = prefab["CharacterRig"]["commands"];
    for (auto& [command, act] : commands.Named()) {
      // The no follows with no frame between, so a command must also bear being taken back before
      // it has begun to move.
      Order(With(command, true));
      Order(With(command, false));
    }
    Seconds(11);  // the longest lasts ten
    // The character goes, and a frame passes, before the next one comes, so that its commands and
    // movements don't reach into the next round.
    Destroy(character);
    StepFrame();
  }
}

TEST_F(Characters, ObeyWhileTheyAreShownAndComeBackAsThemselves) {
  Ref<Object> meelia = Bring("Meelia");
  Order("Meelia_Cry()");
  EXPECT_TRUE(Shows(meelia, "cry"));
  EXPECT_FALSE(Shows(meelia, "normal")) << "two faces at once";
  // The strength is remembered though nothing is shown yet: the strong flame appears only with the
  // casting below.
  Order("Meelia_SetFireStrength(true)");
  EXPECT_FALSE(Shows(meelia, "strongFire")) << "a flame hangs beside her";
  Order("Meelia_ShowCasting(true)");
  EXPECT_TRUE(Shows(meelia, "castingBody") && Shows(meelia, "castingFire") && Shows(meelia, "strongFire"));
  // Hiding her withdraws her commands from Lua, and showing her again starts from her normal look,
  // whatever was ordered before.
  meelia->SetActive(false);
  EXPECT_FALSE(Use<Dialogue>().Lua().Knows("Meelia_Cry"));
  meelia->SetActive(true);
  EXPECT_TRUE(Shows(meelia, "normal") && Shows(meelia, "normalBody"));
  EXPECT_FALSE(Shows(meelia, "cry") || Shows(meelia, "castingFire"));
}

TEST_F(Characters, GrowOldWithTheStory) {
  // Each pair of neighbours stands on either side of a limit: 199 is still "age30" and 200 is
  // "age50", 3399 is still "age50" and 3400 is "age70".
  const std::pair<int, const char*> ages[] = {
      {0, "age30"}, {199, "age30"}, {200, "age50"}, {3399, "age50"}, {3400, "age70"}};
  Ref<Object> igor = Bring("Igor");
  for (auto& [story, age] : ages) {
    Use<StoryStore>().Set("TheMainStory.TheTimeTraveler", story);
    // The age is chosen when he is shown, so he is switched off and on after the story has
    // changed.
    igor->SetActive(false), igor->SetActive(true);
    EXPECT_TRUE(Shows(igor, age)) << "at " << story;
  }
}

// Unlike Meelia, Oni keeps her command while she is inactive, and its effect is there when she
// returns. The 1.9 brings out two pictures of blood, so the fraction isn't cut off.
TEST_F(Characters, WhoAlwaysObeysDoesSoBehindTheScenes) {
  Ref<Object> oni = Bring("Oni");
  oni->SetActive(false);
  Order("Oni_ShowBlood(1.9)");
  oni->SetActive(true);
  EXPECT_TRUE(Shows(oni, "blood1") && Shows(oni, "blood2"));
  EXPECT_FALSE(Shows(oni, "blood3"));
}

// On the stage of a talk: how he looks when he has done everything that a command says, and whether another speaker has
// taken the light from him meanwhile.
static std::string Seen(NPCType who, Ref<Object> character, const std::string& command, bool isInterrupted) {
  auto& stage = NPCController::Instance();
  // The person must already be in CachedNPC, and fades in without moving so that only the command
  // moves anything.
  stage.NPCFadeInNoMove(who, MoveDirection::Left);
  Seconds(1);
  stage.FocusAll();
  Use<Dialogue>().Lua().Run(With(command, true), "test");
  Seconds(1);
  Use<Dialogue>().Lua().Run(With(command, false), "test");
  Seconds(0.5);
  // The light goes half a second after the second order, while its effects may still be running;
  // the four seconds after it let both finish.
  if (isInterrupted) stage.FocusNone();
  Seconds(4);
  std::string seen;
  for (auto& sprite : character->All<SpriteRenderer>()) {
    // Hidden or all but transparent sprites don't count as seen.
    if (!sprite->object->IsShown() || sprite->color.a < 0.01f) continue;
    seen += sprite->object->Name() + " ";
    // Red tells the light: 0.6 for somebody in the shade, 1 for whoever speaks.
    EXPECT_NEAR(sprite->color.r, isInterrupted ? 0.6f : 1, 0.01f) << "the light on " << seen << "after " << command;
  }
  // Clears the stage, so that the next call for the same person begins as this one did.
  stage.NPCFadeOut(who);
  Seconds(1);
  return seen;
}

TEST_F(Characters, KeepWhatTheyDidWhenSomebodyElseSpeaks) {
  for (auto& [name, value] : Names(NPCType{})) {
    NPCType who{int(value)};
    if (who == NPCType::none || who == NPCType::Vazev) continue;
    Ref<Object> character = Bring(name);
    CachedNPC::Instance().AddNPC(who, character);
    Data prefab = LoadLua(Files::Named(std::string(name) + ".prefab.lua"));
    // The two calls of Seen may run in either order, as C++ leaves that open for arguments. Both
    // use the same character, so each has to leave him as it found him.
    for (auto& [command, act] : prefab["CharacterRig"]["commands"].Named())
      EXPECT_EQ(Seen(who, character, command, true), Seen(who, character, command, false)) << "after " << command;
    CachedNPC::Instance().RemoveNPCFromCache(who);
    Destroy(character);
  }
}

TEST_F(Characters, LieOverEachOtherAsWholes) {
  Ref<Object> left = Bring("Laurel"), middle = Bring("Yanny");
  CachedNPC::Instance().AddNPC(NPCType::Laurel, left), CachedNPC::Instance().AddNPC(NPCType::Yanny, middle);
  NPCController::Instance().NPCFadeIn(NPCType::Laurel, MoveDirection::Left);
  NPCController::Instance().NPCFadeIn(NPCType::Yanny, MoveDirection::Middle);
  Seconds(2);
  // Every sprite of one must lie below every sprite of the other; a single exception would put a
  // limb of one between the parts of the other.
  for (auto& below : left->All<SpriteRenderer>())
    for (auto& above : middle->All<SpriteRenderer>())
      EXPECT_LT(below->Order(), above->Order()) << below->object->Name() << " over " << above->object->Name();
}

TEST_F(Characters, FiguresOfASceneComeAndGoInATalk) {
  Referable owner;
  RegisterTalkCommands(&owner);
  auto boat = Create("boat")->Add<SpriteRenderer>();
  // The boat is no NPCType but an ordinary object, addressed by its name. It turns transparent at
  // once and half a second later is fully there at x 0, not at -3.
  Order("NPC('boat', true, -3, 0)");
  EXPECT_EQ(boat->color.a, 0);
  Seconds(0.5);
  EXPECT_EQ(boat->color.a, 1);
  EXPECT_EQ(boat->object->transform.Position().x, 0);
  // Going works without a frame: the renderer is disabled as soon as the order returns.
  Order("NPC('boat', false)");
  EXPECT_FALSE(boat->IsEnabled());
}

TEST_F(Characters, TheSmallCaterpillarLeavesInFifteenSteps) {
  Ref<Object> caterpillar = Bring("SmallCaterpillarInScene"), walker = caterpillar->Child("Walker");
  auto tap = walker->Get<Collider2D>();
  Order("Caterpillar_Leave()");
  EXPECT_FALSE(tap->IsEnabled()) << "whoever leaves can still be spoken to";
  Seconds(42);
  EXPECT_NEAR(walker->transform.LocalPosition().x, -4.5f, 0.01f);
  EXPECT_NEAR(walker->transform.LocalPosition().y, -1.5f, 0.01f);
  Destroy(caterpillar);
  // The command is forgotten only once the frame after Destroy has passed.
  StepFrame();
  EXPECT_FALSE(Use<Dialogue>().Lua().Knows("Caterpillar_Leave"));
}

TEST_F(Characters, TheDoorOfTheTimeMachineTakesItsTime) {
  auto machine = Bring("TimeMachine")->Get<TimeMachine>();
  machine->CloseDoorImmediately();
  // The first call opens the door and sets isOpen at once, though it still swings. The second
  // comes during the swing and is ignored, or isOpen would be false again.
  machine->ToggleDoor(), machine->ToggleDoor();
  EXPECT_TRUE(machine->isOpen) << "a door that swings is left alone";
  Seconds(2.3);
  machine->ToggleDoor();
  EXPECT_FALSE(machine->isOpen);
}

TEST_F(Characters, TheNavigatorFallsToTheGround) {
  auto navigator = Bring("Navigator")->Get<NavigatorNPC>();
  Seconds(1);
  // The fall starts at a height of 1 and ends 1.5 lower: 1 - 1.5 = -0.5.
  navigator->SetPos({0, 1, -1});
  navigator->Broken(1.5f);
  Seconds(1.1);
  EXPECT_NEAR(navigator->object->transform.LocalPosition().y, -0.5f, 0.001f);
}
