/*
 * Checks the designers' files as they are shipped. Some tests run the content checker, once over
 * the real files and once with faulty ones added, and read what it collected in the list of
 * problems. Others play the conversations at random, or work out from the configs whether maps,
 * levels and characters stay within their bounds. They read real data, so a change in the content
 * can fail them without any change in code.
 */
#include <gtest/gtest.h>

#include <set>

#include "engine/core/Files.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/Talks.h"
#include "engine/writing/CodeWords.h"
#include "engine/writing/Rehearsal.h"
#include "game/characters/NPCAttributesConfig.h"
#include "game/core/CompanionConfig.h"
#include "game/core/Config.h"
#include "game/core/FountainConfig.h"
#include "game/core/PlayerData.h"
#include "game/debug/ContentCheck.h"
#include "game/regions/city/MapConfigs.h"
#include "tests/ScratchFolder.h"

using namespace game;

// What designers wrote, as it is shipped.
class GameContent : public testing::Test {
 protected:
  engine::Services services;
  void SetUp() override { engine::Files::AddRoot("content"), engine::Files::AddRoot(BUILT "/content"); }
};

TEST_F(GameContent, HasNoMistakes) {
  CheckContent();
  // Each problem becomes a failure of its own, so one run shows them all.
  for (auto& problem : engine::Problems::All()) ADD_FAILURE() << problem.Line();
}

TEST_F(GameContent, WhatIsWrongIsNamed) {
  ScratchFolder folder;
  // Reeds holds an object directly in its table, and heron stands beside the objects instead of
  // among them; both places are reported, along with the misspelt field and the names that lead
  // nowhere.
  folder.Write("Moor.scene.lua", R"(return { picture = "nowhere", pictrue = "bog",
    objects = { { name = "reeds", { name = "frog" }, Visit = { place = "Moor", leaving = "stepMud", cast = { D8 = {} }, offers = { Appear = "reeds" },
      rules = { { run = 'Sink() Lift("stork reeds", 9, 1)' }, { talk = "VedOvidIrezav/Day4/MistForestEntry/Gale" } },
      fights = { { music = "drumz", begins = "Bite", waves = include "minions/waves.lua" { { { "Spider", 1, doing = "Knitt" } } } } } },
    ConversationTrigger = { title = "Moor/Frog", when = 9 } } }, { name = "heron" } })");
  // Both ways out ask for a Backlash of at least 40, so at 30 the player would be stuck, and the
  // checker names that value. 99999999999 is beyond what a 32-bit int can hold.
  folder.Write("Pit.scene.lua", R"(return { objects = { { name = "rim", Visit = { functions = { Drown = "wait ." },
    ways = { arrows = { left = { to = "InnIndoor", when = "Int('SideQuests.Backlash') >= 40", before = "Leav" } },
      touches = { rope = { { run = 'Pul()', when = "Int('SideQuests.Backlash') >= 40" } } } },
    rules = { { when = "Int('SideQuests.Backlash') == 20", talk = "Companion/Vasco_Companion" },
      { when = "Int('SideQuests.Backlash') == 99999999999", hide = "rim" } } } } } })");
  // The rig knows "Lick" and the action asks for "Lik"; the clip's call names "lik" where the
  // attack is "lick". Names are compared letter by letter, so each slip is a problem of its own.
  folder.Write("Toad.prefab.lua", R"(return { name = "Toad",
    Animator = { rig = { parameters = { "Lick" }, states = { Idle = { clip = { events = { 0.5, call("Strike", "lik") } } } } } },
    Caterpillar = { rootAnimator = "Toad", figures = { maxHP = 9, actionDuration = 1, wratHP = 5 }, parts = { wart = {} }, attacks = { lick = { damage = "lickDamge" } }, actions = { { trigger = "Lik" } } } })");
  folder.Write("Newt.prefab.lua", R"(return include "minions/variant.lua" ("Spider", "Newt", { locks = "tail" }))");
  folder.Write("Bog.scene.lua", R"(return include "places/place.lua" ("regions/city/Inn", { exact = "washing" }))");
  // Scenes are found by their file name without the folder, so this one collides with the real
  // InnIndoor and one of the two can't be reached.
  folder.Write("InnIndoor.scene.lua", "return { objects = {} }");
  // The book has places 0 to 19, so 20 is the first number outside it. The quest also lacks its
  // texts, which makes two reports.
  folder.Write("moorQuests/quests.lua", "return { { name = 'Moorhen', QuestNumber = 20, IsSideQuest = true } }");
  // Gives Moor a number that is already taken. The report for that replaces no other: Moor is also
  // still listed as having no name and number.
  folder.Write("core/names.lua", "return { FSMState = { Moor = 31 } }");
  folder.Write("core/input.lua", "return { InGame = { WeaponTogle = { 'Retrun' } } }");
  folder.Write("core/layers.lua", "return { touch = { Flehs = {} } }");
  folder.Write("core/pools.lua", "return { Basic = { ready = { ['combat/Nonesuch'] = 4 } } }");
  // Added on top of the real content, which is checked along with it. A mistake in the shipped
  // files would therefore show up here as an extra line.
  engine::Files::AddRoot(folder);
  CheckContent();
  // A set, because the order of the checks and repeated reports don't matter.
  std::set<std::string> lines;
  for (auto& problem : engine::Problems::All()) lines.insert(problem.Line());
  // The whole set is compared, so a report too many fails as well as one too few. Whoever rewords
  // a message of the checker has to change it here too.
  EXPECT_EQ(
      lines,
      (std::set<std::string>{
          "Moor.scene.lua: the objects of a scene stand in objects = { ... }",
          "Moor.scene.lua: reeds: objects below it stand in children = { ... }",
          "Moor.scene.lua: reeds: waits for a tap and can't be touched: it has no Collider2D",
          "Moor.scene.lua: reeds.Visit.place: there is no text \"Moor\"",
          "Moor.scene.lua: Visit.leaving: there is no sound stepMud",
          "Moor.scene.lua: Visit.rules.run: there is no function Sink",
          "Moor.scene.lua: reeds.Visit.fights.1.music: knows no \"drumz\"",
          "Moor.scene.lua: Visit.fights.waves: never come where a talk begins the fight: Bite",
          "Moor.scene.lua: Spider.doing: its rig has no parameter Knitt",
          "core/names.lua: Moor: has the name or the number of Island1_2",
          "Moor.scene.lua: Visit.cast: knows no \"D8\": days are D1 to D6, nights N1 to N6",
          "Moor.scene.lua: Visit: offers Appear, which talks can call everywhere: give it another name",
          "Moor.scene.lua: Visit: the scene has no part stork",
          "Moor.scene.lua: VedOvidIrezav/Day4/MistForestEntry/Gale: calls SetDay4Gale, which the place doesn't offer: "
          "functions, offers",
          "Moor.scene.lua: VedOvidIrezav/Day4/MistForestEntry/Gale: calls SetDay4Joe, which the place doesn't offer: "
          "functions, offers",
          "Moor.scene.lua: VedOvidIrezav/Day4/MistForestEntry/Gale: calls SetQuest, which the place doesn't offer: "
          "functions, offers",
          "Moor.scene.lua: VedOvidIrezav/Day4/MistForestEntry/Gale: needs Gale on D8, whom the place doesn't load: "
          "cast",
          "Moor.scene.lua: VedOvidIrezav/Day4/MistForestEntry/Gale: needs Joe on D8, whom the place doesn't load: cast",
          "Moor.scene.lua: has no name and number in core/names.lua",
          "Pit.scene.lua: has no name and number in core/names.lua",
          "Pit.scene.lua: Visit.rope.run: there is no function Pul",
          "Pit.scene.lua: Visit.functions.Drown: :2: <name> expected near <eof>",
          "Pit.scene.lua: Visit.left.before: no other way has after = \"Leav\"",
          "Newt.prefab.lua: Spider has no part tail to lock",
          "Bog.scene.lua: washing is exact, but has no tap or door",
          "Pit.scene.lua: Visit.rules.when: has a number that is too large",
          "Pit.scene.lua: Visit: has no way on while SideQuests.Backlash is 30",
          "Toad.prefab.lua: Caterpillar.parts.wart: its drawing has no part wart",
          "Toad.prefab.lua: Caterpillar.actions.Lik: its rig has no parameter Lik",
          "Toad.prefab.lua: Caterpillar.attacks.lick.damage: has no figure lickDamge",
          "Toad.prefab.lua: figures: nobody asks for wratHP",
          "Toad.prefab.lua: Caterpillar.clip Idle: Strike: has no attack lik",
          "Moor.scene.lua: reeds.ConversationTrigger.title: knows no \"Moor/Frog\"",
          "Moor.scene.lua: reeds.ConversationTrigger.when: knows no 9",
          "Moor.scene.lua: picture: finds no drawing \"nowhere\"",
          "Moor.scene.lua: pictrue: scenes have no field of that name",
          "InnIndoor.scene.lua: is never found by its name: regions/city/InnIndoor.scene.lua has the same",
          "menus/quests.lua: Moorhen: menus/quests.texts.lua has no Moorhen",
          "menus/quests.lua: Moorhen: has no place in the book: they go from 0 to 19",
          "core/input.lua: InGame: WeaponTogle: there is no key Retrun",
          "core/input.lua: InGame.WeaponTogle: nobody asks for this action, but for WeaponToggle",
          "core/layers.lua: Flehs: there is no such layer",
          "core/pools.lua: Basic: there is no prefab combat/Nonesuch"}));
}

TEST_F(GameContent, MapsShowEveryPlaceThatTheyLeadTo) {
  using enum FSMState;
  // In the order in which the keys go from one to the next.
  auto walk = [](const MapConfig& map, std::vector<FSMState> places) {
    // Starting at the left edge lets the first place go through the same comparison as the others:
    // each x must be greater than the one before it.
    float before = -2.3f;  // what a narrow window still sees
    for (FSMState place : places) {
      auto spot =
          std::find_if(map.mapPosAndSize.begin(), map.mapPosAndSize.end(), [&](auto& p) { return p.state == place; });
      // Ends this walk alone, before the missing spot is read; the other maps are still walked.
      ASSERT_NE(spot, map.mapPosAndSize.end()) << engine::NameOf(place);
      EXPECT_GT(spot->x, before) << engine::NameOf(place) << " lies left of the place before it";
      EXPECT_TRUE(spot->x < 2.3f && std::abs(spot->y) < 1.4f && spot->size > 0.5f) << engine::NameOf(place);
      before = spot->x;
    }
  };
  walk(Config<CityMapConfig>(), {Inn, ToBeach, Fountain, PlazaMorning, Shops, ToForest, Church, ToWindMill});
  // By night the row ends with the same ToWindMill as by day, while the other places have night
  // states of their own.
  walk(Config<CityMapConfig>(),
       {InnNight, ToBeachNight, FountainNight, PlazaNight, ShopsNight, ToForestNight, ChurchNight, ToWindMill});
  walk(Config<CastleMapConfig>(),
       {CastleJail, CastleBarrack, CastleCorridor, CastleHall, CastleGate, CastleKitchen, CastleTower});
}

TEST_F(GameContent, ConversationsCanBeReadInAnyOrderAndState) { EXPECT_EQ(engine::ReadAtRandom(1000).faults, 0); }

// Whoever touches it ten times, asks again, leaves and comes back, and loads a page meanwhile is paid once: even if the
// story stood again where it stood before.
TEST_F(GameContent, WhatATalkGivesItGivesOnce) {
  auto& story = engine::Use<engine::StoryStore>();
  auto& lua = engine::Use<engine::Dialogue>().Lua();
  const std::set<std::string> gifts = {"AddCoin", "AddPersonality"};
  int given = 0;
  // Takes the place of the functions that scripts call, so gifts are counted and nothing is paid.
  // The empty result is what the script gets back.
  lua.standIn = [&](auto& name, auto&) {
    given += gifts.contains(name);
    return engine::Data();
  };
  int talks = 0;
  for (auto& title : engine::Use<engine::Talks>().Titles()) {
    auto script = engine::Use<engine::Talks>().Read(title);
    std::set<std::string> once;
    bool gives = false;
    // Spoken lines are text and not code, so they are read as having no calls.
    for (auto& step : script->steps)
      for (auto& call : engine::ReadCode(step.kind == engine::ScriptStep::Say ? "" : step.text).calls) {
        // A step that mentions EachTime is meant to pay again and doesn't by itself bring its talk
        // into this test.
        gives |= gifts.contains(call.name) && step.text.find("EachTime") == std::string::npos;
        // The text of a Once call is the name under which the story remembers it; it is looked up
        // again below.
        if (call.name == "Once") once.insert(call.text);
      }
    if (!gives) continue;
    ++talks;
    engine::Data before;
    given = 0;
    // Tries random states of the story until one leads to a gift, and keeps in "before" the state
    // in which that try began. If 5000 tries find none, "given" is still 0 and the check below
    // fails.
    for (int tries = 0; tries < 5000 && given == 0; ++tries) {
      story.Reset();
      engine::Imagine(*script);
      before = story.Save();
      engine::HearAtRandom(title);
    }
    EXPECT_EQ(given, 1) << title;
    for (int again = 0; again < 10; ++again) {
      // The names must be collected before the story is loaded, as loading puts the old values
      // back. Afterwards they are set again, so Once is all that keeps the talk from paying a
      // second time. "given" isn't cleared and must still be 1 after ten rounds.
      std::set<std::string> remembered;
      for (auto& name : once)
        if (story.Bool(name)) remembered.insert(name);
      story.Load(before);
      for (auto& name : remembered) story.Set(name, true);
      engine::HearAtRandom(title);
    }
    EXPECT_EQ(given, 1) << title;
  }
  // Guards against a test that passes because it found no talks to check.
  EXPECT_GT(talks, 15);
}

TEST_F(GameContent, ThePlayerStartsAndGrowsWithinHisBounds) {
  // Both are copies, so raising the levels doesn't touch the config that others read.
  PlayerBaseSettings player = Config<PlayerBaseSettings>(), first = player;
  const FountainConfig& fountain = Config<FountainConfig>();
  // Level 0 must change nothing. If it did, a starting value would be outside the bounds and be
  // pulled back in.
  fountain.courage.Apply(player, 0);
  EXPECT_EQ(player.maxHP, first.maxHP) << "outside the bounds from the start: hits would heal";
  EXPECT_EQ(player.defense, first.defense);
  for (auto level : {fountain.courage, fountain.aggressive, fountain.energetic, fountain.calm, fountain.insight})
    level.Apply(player, 25);
  EXPECT_GT(player.maxHP, 2 * first.maxHP);
  // A cooldown gets better as it shrinks, so this one has to fall while health rises.
  EXPECT_LT(player.lightningStrikeCD, first.lightningStrikeCD);
  EXPECT_LE(player.defense, PlayerData::kDefense.most);
  EXPECT_GE(fountain.coinCost.size(), 50u);
}

TEST_F(GameContent, EvenTheBestCompanionCanBeHurt) {
  // The worst case is a team of two of the same kind at level 60. A defense of 0.1 with 0.003 per
  // level would give 2 * (0.1 + 0.18) = 0.56, just under the bound of 0.6.
  const float level = 60, team = 2;
  for (auto& row : Config<CompanionConfig>().companionInfoList) {
    EXPECT_LE(team * (row.defense + level * row.defensePerLevel), 0.6f) << engine::NameOf(row.companionType);
    EXPECT_LE(team * (row.blockRate + level * row.blockPerLevel), 0.8f) << engine::NameOf(row.companionType);
  }
}

TEST_F(GameContent, TheBestFighterFillsTheBar) {
  const NPCAttributesConfig& people = Config<NPCAttributesConfig>();
  float most = 0;
  for (int i = 0; i < int(people.NPCInfoArray.size()); ++i)
    most = std::max(most, people.GetAllAttributesPercentage(i).maxSpeed);
  // Speeds are shares of the best one, so the fastest character must come out at exactly 1.
  EXPECT_FLOAT_EQ(most, 1);
  // An index one past the end falls back to the first character instead of reading beyond the
  // list.
  EXPECT_EQ(people.GetAllAttributesPercentage(int(people.NPCInfoArray.size())).maxHP,
            people.GetAllAttributesPercentage(0).maxHP);
}
