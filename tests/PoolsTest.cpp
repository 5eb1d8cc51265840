/*
 * Checks how pools lend out copies of an original and take them back. The fixture builds an
 * inactive original from Lua, Take spawns a copy of it, and Steps lets frames pass, because a copy
 * that went off becomes free with a later frame and not at once. What the copies hear goes into
 * one shared log, by which a test can tell a copy made anew from one used again.
 */
#include <gtest/gtest.h>

#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/objects/Blueprint.h"
#include "engine/pools/Pools.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Sequence.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// Counts what a copy hears, and plays as long as a test wants.
struct Spark : Component, Passing {
  // Static, so the original and its copies share it and it outlives a test. SetUp has to clear it,
  // also of whatever building the original logged.
  static inline std::string heard;
  static inline bool playing = false;
  void OnCreated() override { heard += "created "; }
  void OnEnabled() override { heard += "on "; }
  void OnDisabled() override { heard += "off "; }
  bool IsPlaying() const override { return playing; }
};
static const Known<Spark> known("TestSpark");

class PoolsTest : public testing::Test {
 protected:
  Services services;
  Ref<Object> original;
  void SetUp() override {
    std::string error;
    original = Blueprint::Build(RunLua(R"(return { name = "spark", active = false, scale = 2, TestSpark = {}, children = { { name = "tail" } } })", "test", &error), "test");
    Spark::playing = false, Spark::heard.clear();
  }
  Ref<Object> Take(const std::string& pool = "Basic") { return Spawn(pool, original, {1, 2, 3}); }
  void Steps(int count) {
    for (int i = 0; i < count; ++i) StepFrame();
  }
};

// The log at the end reads: first made and on, first off, second made and on, first on again.
// There is no third "created", because the last Take gives the first copy back, with its scale of
// 9 reset to the original's 2.
TEST_F(PoolsTest, ACopyIsUsedAgainFromTheFrameAfterItWentOff) {
  auto first = Take();
  EXPECT_EQ(Spark::heard, "created on ");
  EXPECT_TRUE(first->IsShown());
  first->transform.SetLocalScale({9, 9, 9});
  first->SetActive(false);
  auto second = Take();
  EXPECT_NE(first, second);
  Steps(1);
  EXPECT_EQ(Take(), first);
  EXPECT_EQ(first->transform.LocalScale().x, 2);
  EXPECT_EQ(Spark::heard, "created on off created on on ");
}

// A copy is free when it is switched off itself. Here its parent alone hides it, so after two
// frames it is neither handed out nor taken from under the parent.
TEST_F(PoolsTest, WhatIsHiddenWithItsParentStaysTaken) {
  auto parent = Create("parent");
  auto copy = Spawn("Basic", original, {}, {}, parent);
  parent->SetActive(false);
  Steps(2);
  EXPECT_NE(Take(), copy);
  EXPECT_EQ(copy->Parent(), parent);
}

// The first delay would end after 30 frames, but the copy goes back after 10 and is taken anew;
// the 40 frames that follow pass the old moment without hiding it. The second delay shows the
// exact count: 0.5 seconds are 30 steps of 1/60.
TEST_F(PoolsTest, ALateReturnDoesNotReachTheNextUse) {
  auto copy = Take();
  Despawn(copy, 0.5);
  Steps(10);
  Despawn(copy);
  Steps(1);
  ASSERT_EQ(Take(), copy);
  Steps(40);
  EXPECT_TRUE(copy->IsShown());
  Despawn(copy, 0.5);
  Steps(29);
  EXPECT_TRUE(copy->IsShown());
  Steps(1);
  EXPECT_FALSE(copy->IsShown());
}

// The move would last 60 frames, and the copy goes back after one. Had it gone on in the next use,
// the tail would stand at 9 after the 90 frames.
TEST_F(PoolsTest, NothingMovesACopyThatWasMovedInItsFormerUse) {
  auto copy = Take();
  MoveLocal(&copy->Child("tail")->transform, {9, 0, 0}, 1);
  copy->SetActive(false);
  Steps(1);
  Take();
  Steps(90);
  EXPECT_EQ(copy->Child("tail")->transform.LocalPosition().x, 0);
}

TEST_F(PoolsTest, AnEffectGoesBackWithItsLastParticleUnlessItIsHeld) {
  auto passing = Take(), held = Take(), owner = Create("owner");
  Hold(held, owner);
  Steps(3);
  EXPECT_TRUE(passing->IsShown());  // it hasn't begun yet
  Spark::playing = true;
  Steps(3);
  Spark::playing = false;
  Steps(1);
  EXPECT_FALSE(passing->IsShown());
  held->SetActive(false);
  Steps(2);
  EXPECT_EQ(Take(), passing);
  EXPECT_NE(Take(), held);
  // Until now the held copy was not handed out although it was off. The end of its owner frees it,
  // one frame later.
  Destroy(owner);
  Steps(1);
  EXPECT_EQ(Take(), held);
}

TEST_F(PoolsTest, ACopyMayLoseAPartThatPlays) {
  // Added to the original, so that the copy carries two parts that play and can lose one while it
  // is out.
  original->Child("tail")->Add<Spark>();
  auto copy = Take();
  Steps(1);
  Destroy(copy->Child("tail"));
  Spark::playing = true, Steps(2);
  Spark::playing = false, Steps(1);
  EXPECT_FALSE(copy->IsShown());
}

// The three clones are the whole pool and it does not grow: the fourth Take gets the first copy
// again and the fifth the second, though both are still in use.
TEST_F(PoolsTest, AnAdoptedPoolHasOnlyItsOwnAndTakesBackTheOldest) {
  auto manager = Create("manager");
  for (int i = 0; i < 3; ++i) Clone(original, manager);
  Pools::Adopt("Slices", manager);
  auto first = Take("Slices"), second = Take("Slices"), third = Take("Slices");
  EXPECT_EQ(Take("Slices"), first);
  EXPECT_EQ(Take("Slices"), second);
  DespawnAll("Slices");
  EXPECT_FALSE(third->IsShown());
}

TEST_F(PoolsTest, CopiesGoWithTheirScene) {
  Take();
  Use<World>().DestroyScene();
  Steps(1);
  EXPECT_FALSE(Take());
}

TEST_F(PoolsTest, PrefabsAreReadAheadAndKeptPoolsOutliveTheirScene) {
  ScratchFolder folder;
  // Two copies are made ready before somebody asks for them. They must not hear anything while
  // they wait, hence the empty log after the four frames.
  folder.Write("core/pools.lua", "return { Kept = { kept = true, ready = { ['core/Spark'] = 2 } } }");
  folder.Write("core/Spark.prefab.lua", "return { name = 'made', TestSpark = {} }");
  folder.Write("core/Empty.scene.lua", "return { objects = { { name = 'hall' } } }");
  Files::AddRoot(folder);
  Background::SetExact(true);
  Steps(4);
  EXPECT_EQ(Spark::heard, "");
  Ref<Object> ready = Use<World>().Roots().back()->Child("made");
  auto copy = Spawn("Kept", Template("core/Spark"), {}), other = Spawn("Other", Template("core/Spark"), {});
  EXPECT_EQ(copy, ready);
  Scenes::Load("Empty");
  Steps(1);
  EXPECT_TRUE(copy && copy->IsShown());
  EXPECT_FALSE(other);
}
