/*
 * Builds a small maze from Lua and lets RandomScene shuffle it 200 times. Each visit is checked by
 * itself: the slots are filled with lent pieces, and the trees stay near their places. What the
 * visits showed is gathered in sets, which prove afterwards that the results vary and keep within
 * their bounds.
 */
#include <gtest/gtest.h>

#include <set>

#include "engine/graphics/SpriteRenderer.h"
#include "game/regions/mistForest/MistForestRandomScene.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

namespace {

// A maze of the mist forest with a stock and slots of its own.
constexpr const char* kMaze = R"((function()
  local function row(kind, count)
    local names, things = {}, {}
    for i = 1, count do
      names[i] = kind .. i
      things[i] = { name = names[i], position = { i, 2, 3 }, SpriteRenderer = {} }
    end
    return names, { children = things }
  end
  local trees, treeRow = row("tree", 6)
  local plants, plantRow = row("plant", 7)
  local far, farRow = row("far", 5)
  local low, lowRow = row("low", 5)
  local near, nearRow = row("near", 5)
  for _, kept in ipairs { treeRow, plantRow } do for _, one in ipairs(kept.children) do one.active = false end end
  return { name = "maze", children = { farRow, lowRow, nearRow, {
    name = "stock", children = { treeRow, plantRow },
    MistForestPrefabSingleton = { backgroundTreeArray = trees, bgLayerPlantArray = plants },
  } }, MistForestRandomScene = {
    stock = "stock", BGLayer2Tree = far, BGLayer2Plant = low, BGLayer1Tree = near,
    BGLayer2FrontTreeOffSet = 0.4, BGLayer1TreeOffSet = 0.3,
  } }
end)())";

}  // namespace

TEST(Maze, LooksDifferentEachTimeAndIsMadeOfTheSamePieces) {
  Services services;
  auto maze = Build(kMaze);
  Use<World>().Start();
  auto backdrop = maze->Get<MistForestRandomScene>();
  // Taken before the first shuffle. The same count at the end shows that pieces are moved between
  // stock and slots, never copied or lost.
  const size_t count = maze->All<SpriteRenderer>().size();

  std::set<std::string> pictures;
  std::set<int> inFront, behind;
  for (int visit = 0; visit < 200; ++visit) {
    backdrop->RandomScene();
    std::string picture;
    for (auto* slots : {&backdrop->BGLayer2Tree, &backdrop->BGLayer2Plant})
      for (auto& slot : *slots) {
        // Exactly one: the piece of the last visit must have gone back before the next is lent.
        ASSERT_EQ(slot->Children().size(), 1u);
        const Object& lent = *slot->Child(0);
        EXPECT_TRUE(lent.IsShown());
        EXPECT_NEAR(Length(lent.transform.LocalPosition()), 0, 1e-4);
        picture += lent.Name() + " ";
      }
    int front = 0, back = 0;
    // The first three slots stand in front and the last two behind. Lua numbers them from 1, so
    // slot i began at x = i + 1; the distance is measured from there, since offsets that added up
    // would soon pass 0.4.
    for (size_t i = 0; i < 5; ++i) {
      auto& slot = backdrop->BGLayer2Tree[i];
      bool isFar = slot->Child(0)->Get<SpriteRenderer>()->sortingLayer == SortingLayer::FarestBG;
      EXPECT_EQ(isFar, i >= 3);
      // Never further aside from visit to visit.
      EXPECT_NEAR(slot->transform.LocalPosition().x, float(i + 1), i < 3 ? 0.4 : 0);
      (i < 3 ? front : back) += backdrop->BGLayer1Tree[i]->IsActive();
    }
    inFront.insert(front), behind.insert(back), pictures.insert(picture);
  }
  // Equal sets ask for two things: no other count ever came up, and each of these did at least
  // once.
  EXPECT_EQ(inFront, (std::set<int>{1, 2, 3}));
  EXPECT_EQ(behind, (std::set<int>{0, 1, 2}));
  // Leaves room for a few repeats among the 200 visits.
  EXPECT_GT(pictures.size(), 190u);
  EXPECT_EQ(maze->All<SpriteRenderer>().size(), count);

  // Whoever asks for more than there is gets nothing, and the game goes on.
  EXPECT_TRUE(backdrop->stock->GetBGLayer2Plant());
  // Seven plants less the five in the slots leave two, and this is the second.
  EXPECT_TRUE(backdrop->stock->GetBGLayer2Plant());
  EXPECT_FALSE(backdrop->stock->GetBGLayer2Plant());
}
