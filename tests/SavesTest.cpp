#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "engine/core/Services.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/saves/SafeFile.h"
#include "engine/saves/Saves.h"

using namespace engine;
namespace fs = std::filesystem;

class SavesTest : public testing::Test {
 protected:
  Services services;
  fs::path folder = fs::temp_directory_path() / ("vazev-saves-" + std::to_string(getpid()));
  std::string kept;
  void SetUp() override {
    Saves::SetFolder(folder);
    Saves::AddSaver("Player", [] { return Data("forty"); }, [this](const Data& d) { kept = d.Text(); });
    Use<StoryStore>().Set("Day", 3);
  }
  void TearDown() override { fs::remove_all(folder); }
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
  std::string newer = whole, incomplete = whole;
  newer.replace(newer.find("\"version\": 1"), 12, "\"version\": 9");
  incomplete.replace(incomplete.find("Player"), 6, "Nobody");
  for (auto& text : {whole.substr(0, whole.size() / 2), std::string(), newer, incomplete, std::string(5000, '[')}) {
    std::ofstream(Slot()) << text;
    EXPECT_NE(Saves::Load(2), "") << text.substr(0, 60);
    EXPECT_EQ(Use<StoryStore>().Int("Day"), 5);
    EXPECT_EQ(kept, "");
  }
}

TEST_F(SavesTest, TheOldSaveSurvivesAFailedOne) {
  Saves::Save(2);
  fs::create_directory(Slot().string() + ".new");  // the new file can't be written
  Use<StoryStore>().Set("Day", 6);
  EXPECT_NE(Saves::Save(2), "");
  EXPECT_EQ(Saves::Load(2), "");
  EXPECT_EQ(Use<StoryStore>().Int("Day"), 3);
}
