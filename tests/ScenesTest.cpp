/*
 * Checks loading scenes, building prefabs and what is left when a scene ends. The fixture writes a
 * small scene and a prefab into a scratch folder and adds it as a root. Loads and prefabs asked
 * for by address are ready after the next StepFrame, so the tests step once before they look.
 */
#include <gtest/gtest.h>

#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Material.h"
#include "engine/objects/Blueprint.h"
#include "engine/objects/World.h"
#include "engine/scenes/Addresses.h"
#include "engine/scenes/Scenes.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// Counts how many of it live; the newest must find itself alone when its scene is made.
struct Panel : Component {
  // Static, so they count across scenes. If a new scene were made before the old one was gone, two
  // panels would live at once and most would reach 2.
  static inline int living = 0, most = 0;
  void OnCreated() override { most = std::max(most, ++living); }
  // Makes an object in the middle of the clearing of the scene. It has to vanish with the rest, or
  // each of the 50 loads would leave one behind.
  void OnDestroyed() override { --living, Create("last word"); }
};
static const Known<Panel> known("TestPanel");

class ScenesTest : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;
  void SetUp() override {
    folder.Write("area/Hall.scene.lua", R"(return { objects = { { name = "hall", TestPanel = {}, children = { { name = "door", prefab = "area/Door" } } } } })");
    folder.Write("area/Door.prefab.lua", R"(return { name = "Door", tag = "Slice" })");
    Files::AddRoot(folder);
    Background::SetExact(true);
  }
};

TEST_F(ScenesTest, ASceneLoadsFromItselfAgainAndAgainWithNothingLeftOver) {
  auto kept = Create("kept"), taken = Create("taken out", kept);
  kept->Keep();
  // Once it is out of the kept parent, the object no longer shares its protection. The two roots
  // counted at the end leave room for "kept" and "hall" only.
  taken->SetParent(nullptr);
  for (int i = 0; i < 50; ++i) {
    Scenes::Load("Hall");
    StepFrame();
    ASSERT_TRUE(Scenes::IsDone());
    ASSERT_TRUE(Find("door"));
  }
  EXPECT_EQ(Use<World>().Roots().size(), 2u);
  EXPECT_EQ(Find("door")->Tag(), "Slice");
  EXPECT_EQ(Panel::most, 1);
}

// Made of a prefab that is made of another, read ahead or on the spot: what stands nearest to the object counts.
TEST_F(ScenesTest, AnObjectHasTheLastWordOverItsPrefabs) {
  folder.Write("area/Box.prefab.lua", R"(return { name = "Box", tag = "Slice", layer = "Wood", children = {
    { name = "lid", position = { 0, 1 }, tag = "Slice" }, { name = "lock" } } })");
  folder.Write("area/Chest.prefab.lua", R"(return { prefab = "area/Box", layer = "Metal", children = { { name = "lid", layer = "Metal" } } })");
  folder.Write("area/Mine.prefab.lua", R"(return { prefab = "area/Chest", name = "Mine", children = {
    { name = "lid", position = { 0, 2 } }, { name = "coin" } } })");
  Files::AddRoot(folder);
  auto ahead = Addresses::Create("Mine");
  StepFrame();
  for (Ref<Object> chest : {ahead->object, Blueprint::Build(LoadLua("area/Mine.prefab.lua"), "area/Mine.prefab.lua")}) {
    ASSERT_TRUE(chest);
    EXPECT_EQ(chest->Name() + " " + chest->Tag(), "Mine Slice");
    EXPECT_EQ(chest->layer, Layer::Metal);
    std::string children;
    for (auto& child : chest->Children()) children += child->Name() + " ";
    EXPECT_EQ(children, "lid lock coin ");
    Ref<Object> lid = chest->Child("lid");
    EXPECT_EQ(lid->Tag(), "Slice");
    EXPECT_EQ(lid->layer, Layer::Metal);
    EXPECT_EQ(lid->transform.LocalPosition().y, 2);
  }
  EXPECT_TRUE(Problems::All().empty());
}

// Nest has itself as a child and Loop is built on itself. Both would go on without end, so each
// has to be stopped and reported once.
TEST_F(ScenesTest, APrefabThatContainsItselfIsReported) {
  folder.Write("area/Nest.prefab.lua", R"(return { children = { { prefab = "area/Nest" } } })");
  folder.Write("area/Loop.prefab.lua", R"(return { prefab = "area/Loop" })");
  Files::AddRoot(folder);
  Addresses::Create("Nest"), Addresses::Create("Loop");
  StepFrame();
  EXPECT_EQ(Problems::All().size(), 2u);
}

// Settled means that the request is finished, not that it succeeded: a caller has to look at the
// object too. A second Release of the same object does no harm.
TEST_F(ScenesTest, AWrongAddressIsSettledWithNothing) {
  auto missing = Addresses::Create("Nobody"), door = Addresses::Create("Door");
  StepFrame();
  EXPECT_TRUE(missing->settled && !missing->object);
  ASSERT_TRUE(door->settled && door->object);
  Addresses::Release(door->object);
  Addresses::Release(door->object);
  EXPECT_FALSE(Find("Door"));
}

TEST_F(ScenesTest, WhatASceneDidToASharedLookEndsWithIt) {
  folder.Write("area/looks.material.lua", "return { Dream = { _FadeAmount = 0.25 } }");
  Files::AddRoot(folder);
  MaterialRef dream = FindMaterial("Dream");
  // The material is shared, so these changes would show in later scenes. Loading one brings back
  // 0.25 from the file, and 0 for the value the file does not name.
  dream->SetFloat("_FadeAmount", 1), dream->SetFloat("_Emission", 1);
  Scenes::Load("Hall");
  StepFrame();
  EXPECT_EQ(dream->GetFloat("_FadeAmount"), 0.25f);
  EXPECT_EQ(dream->GetFloat("_Emission"), 0);
}
