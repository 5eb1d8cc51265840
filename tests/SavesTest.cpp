/*
 * Checks that saves, records and preferences survive damage, failed writing and other versions of
 * the game. The fixture points Saves at a scratch folder, registers one saver and sets a story
 * value. The tests then save, spoil the files or the conditions for writing them, and look at both
 * the returned text, which is empty on success, and what is left in memory and on disk.
 */
#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <filesystem>
#include <fstream>

#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/saves/Preferences.h"
#include "engine/saves/SafeFile.h"
#include "engine/saves/Saves.h"
#include "tests/ScratchFolder.h"

using namespace engine;
namespace fs = std::filesystem;

class SavesTest : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;
  // Receives what Load reads for "Player". It starts empty, so a test can see whether a refused
  // load wrote to it.
  std::string kept;
  void SetUp() override {
    Saves::SetFolder(folder);
    Saves::AddSaver<std::string>("Player", [] { return "forty"; }, kept);
    Use<StoryStore>().Set("Day", 3);
  }
  fs::path Slot() { return folder / "slot-2.json"; }
};

TEST_F(SavesTest, WhatWasSavedComesBack) {
  EXPECT_EQ(Saves::Save(2), "");
  Use<StoryStore>().Set("Day", 5);
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(Use<StoryStore>().Int("Day"), 3);
  EXPECT_EQ(kept, "forty");
}

TEST_F(SavesTest, ADamagedSlotIsRefusedAndChangesNothing) {
  Saves::Save(2);
  Use<StoryStore>().Set("Day", 5);
  std::string whole = ReadWhole(Slot());
  // The three edited texts are still well-formed JSON: one has a higher version, one lacks the
  // entry of a registered saver, one has a number where the saver wants text. The lengths given to
  // replace are those of the texts searched for, such as 12 for the version with its quotes.
  std::string newer = whole, incomplete = whole, wrong = whole;
  newer.replace(newer.find("\"version\": 1"), 12, "\"version\": 9");
  incomplete.replace(incomplete.find("Player"), 6, "Nobody");
  wrong.replace(wrong.find("\"forty\""), 7, "40");
  // Added to them are half a file, an empty one and 5000 nested brackets. Neither the story nor
  // the saver's value may change, so a load has to check the whole file before it hands out the
  // first value.
  for (auto& text :
       {whole.substr(0, whole.size() / 2), std::string(), newer, incomplete, wrong, std::string(5000, '[')}) {
    std::ofstream(Slot()) << text;
    EXPECT_NE(Saves::Load(2), "") << text.substr(0, 60);
    EXPECT_EQ(Use<StoryStore>().Int("Day"), 5);
    EXPECT_EQ(kept, "");
  }
}

TEST_F(SavesTest, TheOldSaveSurvivesAFailedOne) {
  Saves::Save(2);
  // A save is first written under the slot's name plus the process number and ".new". A folder of
  // that name makes opening the file fail, and the slot itself must stay untouched.
  fs::create_directory(Slot().string() + "." + std::to_string(getpid()) + ".new");  // the new file can't be written
  Use<StoryStore>().Set("Day", 6);
  EXPECT_NE(Saves::Save(2), "");
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(Use<StoryStore>().Int("Day"), 3);
}

TEST_F(SavesTest, WhatNobodyCouldLoadTakesNoSavesPlace) {
  double power = 40, keptPower = 0;
  Saves::AddSaver<double>("Power", [&] { return power; }, keptPower);
  EXPECT_EQ(Saves::Save(2), "");
  // JSON has no way to write NaN, so this save has to fail before it replaces the slot that holds
  // 40.
  power = std::nan("");
  EXPECT_NE(Saves::Save(2), "");
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(keptPower, 40);
}

TEST_F(SavesTest, AFullDiskCostsNoSave) {
  Saves::Save(2);
  Saves::Save(3);
  std::string newer = ReadWhole(folder / "slot-3.json");
  newer.replace(newer.find("\"version\": 1"), 12, "\"version\": 9");
  std::ofstream(folder / "slot-3.json") << newer;
  Use<StoryStore>().Set("Novel", std::string(100'000, 'a'));
  // Writing beyond the size limit raises this signal, which ends the process by default. Ignored,
  // it lets the write fail with an error that Save can report.
  std::signal(SIGXFSZ, SIG_IGN);
  rlimit before{}, small{4096, RLIM_INFINITY};
  getrlimit(RLIMIT_FSIZE, &before);
  // The hard limit stays as it was, because an ordinary process could not raise it again
  // afterwards. The soft limit of 4096 bytes is enough to stop a save with 100,000 letters in it.
  small.rlim_max = before.rlim_max;
  setrlimit(RLIMIT_FSIZE, &small);
  std::string why = Saves::Save(2), whyNewer = Saves::Save(3);
  setrlimit(RLIMIT_FSIZE, &before);
  EXPECT_NE(why, "");
  EXPECT_NE(whyNewer, "");
  EXPECT_EQ(ReadWhole(folder / "slot-3.json"), newer) << "another game can still read it";
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(Use<StoryStore>().Text("Novel"), "");
  for (auto& entry : fs::directory_iterator(folder)) EXPECT_NE(entry.path().extension(), ".new");
}

TEST_F(SavesTest, SavingOverADamagedSlotKeepsTheGoodOneBefore) {
  Saves::Save(2);
  Use<StoryStore>().Set("Day", 4);
  Saves::Save(2);
  std::string good = ReadWhole(Slot().string() + ".before");
  // At this point the slot would hold day 4 and ".before" day 3. The next save must move the
  // damaged file aside instead of making it the new ".before", or the last good copy would be
  // lost.
  std::ofstream(Slot()) << "scratch";
  EXPECT_EQ(Saves::Save(2), "");
  EXPECT_EQ(ReadWhole(Slot().string() + ".before"), good);
  EXPECT_EQ(ReadWhole(Slot().string() + ".damaged"), "scratch");
}

// Going back is offered only if the slot is damaged and has one before it. A slot is restored when
// GoBack is called, while ReadRecord turns to the earlier record by itself.
TEST_F(SavesTest, ADamagedPageGivesItsPlaceBackToTheOneBefore) {
  Saves::Save(2);
  EXPECT_FALSE(Saves::CanGoBack(2)) << "there is none before it";
  Use<StoryStore>().Set("Day", 4);
  Saves::Save(2);
  EXPECT_FALSE(Saves::CanGoBack(2)) << "it is whole";
  std::ofstream(Slot()) << "scratch";
  ASSERT_TRUE(Saves::CanGoBack(2));
  EXPECT_EQ(Saves::GoBack(2), "");
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(Use<StoryStore>().Int("Day"), 3);
  EXPECT_EQ(ReadWhole(Slot().string() + ".damaged"), "scratch");

  Saves::WriteRecord(130, "Achievements", "Twins");
  Saves::WriteRecord(130, "Achievements", "Twins, Cycle");
  std::ofstream(folder / "slot-130.json") << "scratch";
  EXPECT_EQ(Saves::ReadRecord(130, "Achievements").Text(), "Twins") << "nobody is asked about the game's own pages";
}

// The same player starts an old copy once more: it takes nothing from the new one.
TEST_F(SavesTest, AnOlderGameLeavesTheRecordsOfANewerOneAlone) {
  Saves::WriteRecord(130, "Achievements", "Twins, Cycle");
  std::string newer = ReadWhole(folder / "slot-130.json");
  newer.replace(newer.find("\"version\": 1"), 12, "\"version\": 9");
  folder.Write("slot-130.json", newer);
  EXPECT_NE(Saves::WriteRecord(130, "Achievements", "Twins"), "");
  EXPECT_EQ(ReadWhole(folder / "slot-130.json"), newer);
}

TEST_F(SavesTest, WhatAStoppedGameLeftHalfWrittenGoes) {
  pid_t gone = fork();
  if (!gone) _exit(0);
  // Without the wait the ended child would remain as a zombie and its number would still count as
  // a process. The parent's number serves as that of a writer still running.
  waitpid(gone, nullptr, 0);
  for (pid_t writer : {gone, getppid()}) folder.Write("slot-2.json." + std::to_string(writer) + ".new", "{ half");
  Saves::SetFolder(folder);
  EXPECT_FALSE(fs::exists(Slot().string() + "." + std::to_string(gone) + ".new"));
  EXPECT_TRUE(fs::exists(Slot().string() + "." + std::to_string(getppid()) + ".new")) << "somebody is still at it";
}

// The save keeps the changed Number of 7 over the 5 in the data, but itemIndex comes from the data
// of the game that loads: 3, although it was 0 when the game was saved.
TEST_F(SavesTest, ItemsFollowTheDataOfTheGameThatLoads) {
  folder.Write("items.lua", "return { { name = 'Coin', itemIndex = 0, Number = 5 } }");
  auto play = [&](auto turn) {
    Services game;
    Files::AddRoot(folder);
    Saves::SetFolder(folder);
    turn(Use<StoryStore>());
  };
  play([](StoryStore& story) { story.SetItemField("Coin", "Number", 7), Saves::Save(2); });
  folder.Write("items.lua", "return { { name = 'Coin', itemIndex = 3, Number = 5 } }");
  play([](StoryStore& story) {
    Saves::Load(2);
    EXPECT_EQ(story.ItemField("Coin", "Number").Number(), 7);
    EXPECT_EQ(story.ItemField("Coin", "itemIndex").Number(), 3);
  });
}

TEST_F(SavesTest, PreferencesAreKeptAtOnceAndADamagedFileIsSetAside) {
  auto inNewGame = [&](auto look) {
    Services game;
    Preferences::SetFolder(folder);
    look();
  };
  inNewGame([] { Preferences::Set("language", "zh"); });
  inNewGame([] { EXPECT_EQ(Preferences::Get("language"), "zh"); });
  folder.Write("preferences.json", "{ scratch");
  inNewGame([] {
    EXPECT_EQ(Preferences::Get("language", "en"), "en");
    Preferences::Set("language", "zh_CN");
  });
  EXPECT_EQ(ReadWhole(folder / "preferences.json.damaged"), "{ scratch");
  inNewGame([&] {
    EXPECT_EQ(Preferences::Get("language"), "zh_CN");
    // The file changes while this game still has "zh_CN" in memory. Set must take up the file as
    // it now is and add its own key, or the other window's choice would be lost.
    folder.Write("preferences.json", R"({"language": "zh"})");  // in another window
    Preferences::Set("keys", "mine");
  });
  inNewGame([] { EXPECT_EQ(Preferences::Get("language") + Preferences::Get("keys"), "zhmine"); });
}
