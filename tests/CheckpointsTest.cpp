/*
 * Jumps to checkpoints of the story and checks the scene each leads to and the records it leaves
 * behind. A checkpoint is written into a copy of the configuration, whose Init fills the shared
 * StoryStore and Store and returns the scene. Both stores are emptied before each jump, so every
 * result comes from that checkpoint alone.
 */
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/StoryStore.h"
#include "game/core/Config.h"
#include "game/core/Store.h"
#include "game/debug/StoryStateConfig.h"

using namespace engine;
using namespace game;

namespace {

class Checkpoints : public testing::Test {
 protected:
  Services services;
  StoryStore& Story() { return Use<StoryStore>(); }
  void SetUp() override { Files::AddRoot("content"); }

  // The configuration is taken by value, so setting the checkpoint doesn't touch the shared one
  // from Config.
  FSMState Open(StoryStateConfig config, StoryState checkpoint) {
    Story().Reset();
    Store::Instance().ClearData();
    config.storyState = checkpoint;
    return config.Init();
  }
};

}  // namespace

TEST_F(Checkpoints, TellTheStoryAsFarAsTheyGo) {
  struct Expected { StoryState checkpoint; FSMState scene; const char* record; int value; };
  const Expected decisive[] = {
    {StoryState::None, FSMState::MainMenu, "TheMainStory.LeaveTheIsland", 0},
    {StoryState::LeaveTheJail, FSMState::Island1_1, "SideQuests.TheMovingStatue", 0},
    {StoryState::Day1Begin, FSMState::ToBeach, "SideQuests.TheMovingStatue", 3},
    {StoryState::Day3End, FSMState::InnIndoor, "SideQuests.TheAmazingStone", 30},
    {StoryState::Day4KilledSpiderQueen, FSMState::MistForestMiddleMaze1, "TheMainStory.VedOvidIrezav", 2200},
    {StoryState::Day4MistForestBottomTreeHouses, FSMState::MistForestBottomTreeHouses, "SideQuests.Backlash", 40},
    {StoryState::Night4SewerStarting, FSMState::SewerStarting, "TheMainStory.TheTimeTraveler", 1600},
    {StoryState::Night5Begin, FSMState::InnIndoor, "SideQuests.TinasQuest", 550},
    {StoryState::JoeEndAdventurer, FSMState::FutureAirshipStation, "TheMainStory.JoeEnd", 3},
  };
  for (auto& expected : decisive) {
    EXPECT_EQ(Open(Config<StoryStateConfig>(), expected.checkpoint), expected.scene) << NameOf(expected.checkpoint);
    EXPECT_EQ(Story().Int(expected.record), expected.value) << NameOf(expected.checkpoint);
  }
}

TEST_F(Checkpoints, AllLeadSomewhereAndKeepTheCalendar) {
  // The last time seen. The checkpoints are visited in the order of their names' list, and time
  // may stand still between two of them but not run backwards.
  int before = 0;
  for (auto& [name, value] : Names(StoryState{})) {
    StoryState checkpoint{int(value)};
    EXPECT_NE(Open(Config<StoryStateConfig>(), checkpoint), FSMState::None) << name;
    EXPECT_EQ(Store::Instance().Items()[0].numItems, checkpoint >= StoryState::Day1Begin ? 5 : 0) << name;
    if (checkpoint > StoryState::Night5Begin) continue;  // fifteen years later nobody counts days
    int time = Story().Int("TimeLine");
    // Each day has two halves: the morning of day 3 is 3 * 2 - 1 = 5, its evening 6.
    EXPECT_EQ(time, Story().Int("Day") * 2 - Story().Bool("IsMorning")) << name;
    EXPECT_GE(time, before) << name;
    before = time;
  }
}

TEST_F(Checkpoints, LeadToTheSaintsEndThatTheChoicesMake) {
  const std::string text = Files::Read(Files::Named("StoryStateConfig.lua")), choice = "endPath = \"Backlash\"";
  // The line must stand in the shipped file exactly so. The test stops here if it doesn't, since
  // replace would throw on a position that was not found.
  ASSERT_NE(text.find(choice), std::string::npos);
  const std::pair<const char*, int> ends[] = {
      {"Backlash", 5}, {"UltimateGoal", 2}, {"Farewell", 2}, {"UltimateGoalKidnapMeelia", 4}};
  for (auto& [path, end] : ends) {
    std::string chosen = text, error;
    // Changes a fresh copy of the text for each path, so the choice is there to be found every
    // time.
    chosen.replace(chosen.find(choice), choice.size(), std::string("endPath = \"") + path + '"');
    StoryStateConfig config;
    Reading reading(path);
    // Reads the changed text into a configuration of its own and leaves the shared one alone. A
    // Lua error is shown with the failed expectation.
    TypeOf<StoryStateConfig>().Read(RunLua(chosen, path, &error), &config, reading);
    Open(config, StoryState::Night5Begin);
    EXPECT_EQ(Story().Int("TheMainStory.TheSaintEnd"), end) << path << error;
  }
}
