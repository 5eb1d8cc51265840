/*
 * Checks which music and ambience play as the game moves from scene to scene, by the names of the
 * running sounds. Enter sends a change of scene through the FSM, AudioManager answers to it, and
 * Playing returns the result as one line of text. Story variables have a say in the choice, so
 * they are set before the scene is entered. An inserted track takes the place of the area's music,
 * and the later tests follow how the area gets its own back.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <unistd.h>

#include "engine/audio/Audio.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/tweens/TweenCore.h"
#include "game/core/AudioManager.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;
using enum FSMState;

namespace {

// The game's own rules, played without a sound card: the table of the content is what is tested.
class AudioManagerTest : public testing::Test {
 protected:
  ScratchFolder folder;
  Services services;
  // Fields are made from top to bottom, so the services exist before the manager and the story are
  // fetched.
  AudioManager& audio = AudioManager::Instance();
  StoryStore& story = Use<StoryStore>();

  AudioManagerTest() {
    // Looked up from the working directory, so the tests have to be started in the folder that
    // holds content.
    Files::AddRoot(std::filesystem::current_path() / "content");
    // Gives demonBattleEnd a length of 8 seconds, on which the waits in the test of the last bars
    // depend.
    folder.Write("ends.events.lua", "return { demonBattleEnd = { bus = 'Music', seconds = 8 } }");
    Files::AddRoot(folder);
    audio.Init();
  }
  void Enter(FSMState from, FSMState to) { FSM::Instance().StateOut(from), FSM::Instance().StateIn(to); }
  // Names are joined in the order in which Audio lists them, so an expected text fixes that order
  // too. Silence gives an empty text.
  std::string Playing() {
    std::string all;
    for (auto& path : Audio::Playing()) all += (all.empty() ? "" : " ") + path;
    return all;
  }
};

TEST_F(AudioManagerTest, EachSceneHasItsMusicAndAmbience) {
  struct Case { FSMState scene; std::vector<std::pair<std::string, Data>> story; std::string playing; };
  const std::string traveller = "TheMainStory.TheTimeTraveler", woman = "TheMainStory.TheMissingWoman";
  const Case cases[] = {
      {MainMenu, {}, "MainMenuBGM"},
      {Dungeon1_1, {}, "dungeon1_1_Ambience"},
      {DungeonExplore2Dark, {}, "dungeon1_3BGM"},
      {DungeonExplore4, {}, "dungeon1_3BGM"},
      {CityMorning, {}, "cityMorning"},
      {CityMorning, {{woman, 7}, {"IsMorning", true}, {"Day", 2}}, "sad"},
      {CityMorning, {{woman, 11}, {"IsMorning", true}, {"Day", 2}, {"TimeLine", 11}}, "sayGoodByeBGM"},
      {ToBeach, {{traveller, 3550}, {"TimeLine", 11}}, "SeeTheFutureBGM beachMorning"},
      {InnIndoor, {{"TimeLine", 11}}, "sayGoodByeBGM"},
      {CityNight, {}, "cityNight cityNightAmb"},
      {CityNight, {{"SideQuests.Backlash", 300}}, "cityNightAmb"},
      {Tibet, {{"Day", 3}}, ""},
      {Tibet, {{"Day", 2}}, "tibetSad"},
      {Tibet, {{"Day", 3}, {"IsMorning", true}}, "tibetMemory"},
      {Home, {{"SideQuests.UltimateGoal.TakeMeeliaToTheSaint", true}}, "bloodMoonSellsword"},
      {ToMistForest2, {{traveller, 3499}}, "lab toWindmillAmb"},
      {ToForest3Interior1, {{traveller, 3300}}, "LeaveBGM"},
      {MistForestBattleScene1_2, {}, "mistForest"},
      {Sewer1Mid, {}, "sewerAmb"},
      {Sewer1Mid, {{"SideQuests.AelredChest", 2}}, "sewerBGM sewerAmb"},
      {CastleHall, {{"SideQuests.TinasQuest", 370}}, "CastleShortBGM"},
      {CastleHall, {{"SideQuests.TinasQuest", 200}}, "castleLight"},
      {CastleTowerStudyRoom, {{traveller, 2699}}, ""},
      {CastleTowerPuzzle5, {}, "castleTowerPuzzle rainingCastleTower"},
      {FutureInn, {{"TheMainStory.JoeEnd", 2}}, "SeeTheFutureBGM"},
      {FutureInn, {{"TheMainStory.JoeEnd", 3}}, "flying"},
      {FutureInn, {{"TheMainStory.JoeEnd", 4}}, ""},
      {Dead, {}, ""},
  };
  for (auto& [scene, variables, playing] : cases) {
    // Without this a case would inherit the sounds and variables of the one before.
    story.Reset(), audio.StopAll(), Audio::Step();
    // These start at 0, so that a case names just what differs. CityMorning alone plays
    // cityMorning; with the woman's story at 7 on the morning of day 2 it plays sad.
    for (const char* set : {"Day", "TimeLine", "IsMorning"}) story.Set(set, 0);
    for (auto& [name, value] : variables) story.Set(name, value);
    Enter(None, scene);
    EXPECT_EQ(Playing(), playing) << NameOf(scene) << " " << (variables.empty() ? "" : variables[0].first);
  }
}

TEST_F(AudioManagerTest, MusicGoesOnWithinAnAreaAndChangesBetweenThem) {
  // Both scenes share their sounds, and each name must appear once: the second scene may not add
  // another copy.
  Enter(MainMenu, MushroomForestBR), Enter(MushroomForestBR, MushroomForestTR);
  EXPECT_EQ(Playing(), "mushroomForest mushroomForestAmb");
  Enter(MushroomForestTR, MainMenu);
  EXPECT_EQ(Playing(), "MainMenuBGM") << "nobody hears the forest in the menu";
  Enter(MainMenu, Dungeon1_3);
  EXPECT_EQ(Playing(), "dungeon1_3BGM dungeon1_1_Ambience");
  // Here the two scenes share the ambience alone, so the music ends while the ambience goes on.
  Enter(Dungeon1_3, Dungeon1_4);
  EXPECT_EQ(Playing(), "dungeon1_1_Ambience");
}

TEST_F(AudioManagerTest, AnInsertedTrackGivesTheAreaItsOwnBack) {
  int warnings = 0;
  struct Listener : Referable {} listener;
  Log::Written().Subscribe(&listener, [&](Log::Level, const std::string& line) {
    // The bool counts as 0 or 1, so this adds up the lines that end with the warning.
    warnings += line.ends_with("New BGM replace the old one");
  });
  Enter(None, DungeonExplore1);
  // Inserting the same track twice replaces nothing and must not warn; a different one, further
  // down, does.
  audio.InsertBGM("ninjaBoss"), audio.InsertBGM("ninjaBoss");
  EXPECT_EQ(Playing(), "ninjaBoss");
  EXPECT_EQ(warnings, 0);
  audio.InsertBGM("warm");
  EXPECT_EQ(Playing(), "warm");
  EXPECT_EQ(warnings, 1);
  audio.RemoveInsertedBGM(), audio.RemoveInsertedBGM();
  EXPECT_EQ(Playing(), "dungeon1_3BGM");

  audio.InsertBGM("mysteryBGM"), Enter(DungeonExplore1, Dead);
  EXPECT_EQ(Playing(), "mysteryBGM") << "death has no music of its own";
  // Nobody removes the inserted track here: entering an area that has music of its own ends it.
  Enter(Dead, DungeonExplore1);
  EXPECT_EQ(Playing(), "dungeon1_3BGM");

  Enter(DungeonExplore1, BloodMoonIsland1_1), audio.InsertBGM("bloodMoonCityOutside"),
      audio.RemoveInsertedBGM();
  EXPECT_EQ(Playing(), "bloodMoonCityOutside") << "the area's and the inserted one are two sounds of one path";
  audio.InsertBGM("");
  EXPECT_EQ(Playing(), "bloodMoonCityOutside");
}

TEST_F(AudioManagerTest, TheLastBarsOfAFightComeBeforeTheAreasOwnMusic) {
  // Time, tweens and audio move on together, 60 frames for each second.
  auto wait = [](int seconds) {
    for (int i = 0; i < seconds * 60; ++i) Time::Advance(), Use<Tweens>().Step(), Audio::Step();
  };
  Enter(None, DungeonExplore1), audio.InsertBGM("demonBattle");
  // The second removal comes while the last bars are playing and must not cut them short.
  audio.RemoveInsertedBGM(), wait(1), audio.RemoveInsertedBGM();
  EXPECT_EQ(Playing(), "demonBattleEnd");
  wait(20);
  EXPECT_EQ(Playing(), "dungeon1_3BGM");

  // Whatever comes meanwhile comes at once, and isn't disturbed later.
  auto endsWith = [&](auto next, const char* playing) {
    // The ending has only just begun when next runs. The second look comes 20 seconds later, well
    // after the 8 seconds of the ending, so a return to the area's music that was still pending
    // would show up there.
    audio.InsertBGM("demonBattle"), audio.RemoveInsertedBGM();
    next();
    EXPECT_EQ(Playing(), playing);
    wait(20);
    EXPECT_EQ(Playing(), playing);
  };
  endsWith([&] { audio.InsertBGM("ninjaBoss"); }, "ninjaBoss");
  endsWith([&] { Enter(DungeonExplore1, Island1_1_Branch); }, "island1_1BGM island1_1_Branch_waterfall");
  endsWith([&] { audio.StopAll(); }, "");
}

TEST_F(AudioManagerTest, EverySceneOfTheTableIsKnown) {
  // Loading the table is what brings its problems to light. Each becomes a failure of its own, so
  // that one run names them all.
  Config<AreaSounds>();
  for (auto& problem : Problems::All()) ADD_FAILURE() << problem.Line();
}

}  // namespace
