#include <gtest/gtest.h>

#include <set>

#include "engine/core/Files.h"
#include "engine/data/Problems.h"
#include "engine/writing/Rehearsal.h"
#include "game/core/Config.h"
#include "game/core/ContentCheck.h"
#include "game/core/FountainConfig.h"
#include "game/core/PlayerData.h"
#include "tests/ScratchFolder.h"

using namespace game;

// What designers wrote, as it is shipped.
class GameContent : public testing::Test {
 protected:
  engine::Services services;
  void SetUp() override { engine::Files::AddRoot("content"), engine::Files::AddRoot("build/content"); }
};

TEST_F(GameContent, HasNoMistakes) {
  CheckContent();
  for (auto& problem : engine::Problems::All()) ADD_FAILURE() << problem.Line();
}

TEST_F(GameContent, WhatIsWrongInASceneIsNamed) {
  ScratchFolder folder;
  folder.Write("Moor.scene.lua", R"(return { picture = "nowhere", pictrue = "bog",
    objects = { { name = "reeds", { name = "frog" }, Ways = { place = "Moor" } } }, { name = "heron" } })");
  engine::Files::AddRoot(folder);
  CheckContent();
  std::set<std::string> lines;
  for (auto& problem : engine::Problems::All()) lines.insert(problem.Line());
  EXPECT_EQ(lines, (std::set<std::string>{"Moor.scene.lua: the objects of a scene stand in objects = { ... }",
      "Moor.scene.lua: reeds: objects below it stand in children = { ... }", "Moor.scene.lua: Ways.place: there is no text \"Moor\"",
      "Moor.scene.lua: picture: finds no drawing \"nowhere\"", "Moor.scene.lua: pictrue: scenes have no field of that name"}));
}

TEST_F(GameContent, ConversationsCanBeReadInAnyOrderAndState) { EXPECT_EQ(engine::ReadAtRandom(1000).faults, 0); }

TEST_F(GameContent, ThePlayerStartsAndGrowsWithinHisBounds) {
  PlayerBaseSettings player = Config<PlayerBaseSettings>(), first = player;
  const FountainConfig& fountain = Config<FountainConfig>();
  fountain.courage.Apply(player, 0);
  EXPECT_EQ(player.maxHP, first.maxHP) << "outside the bounds from the start: hits would heal";
  EXPECT_EQ(player.defense, first.defense);
  for (auto level : {fountain.courage, fountain.aggressive, fountain.energetic, fountain.calm, fountain.insight})
    level.Apply(player, 25);
  EXPECT_GT(player.maxHP, 2 * first.maxHP);
  EXPECT_LT(player.lightningStrikeCD, first.lightningStrikeCD);
  EXPECT_LE(player.defense, PlayerData::kDefense.most);
  EXPECT_GE(fountain.coinCost.size(), 50u);
}
