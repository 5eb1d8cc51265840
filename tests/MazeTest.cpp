#include <gtest/gtest.h>

#include <set>

#include "engine/graphics/SpriteRenderer.h"
#include "game/regions/mistForest/MistForestRandomScene.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

// A maze of the mist forest, entered many times.
TEST(Maze, LooksDifferentEachTimeAndIsMadeOfTheSamePieces) {
  Services services;
  auto names = [](const char* kind, int count) {
    std::string list;
    for (int i = 1; i <= count; ++i) list += "\"" + std::string(kind) + std::to_string(i) + "\", ";
    return "{ " + list + "}";
  };
  auto objects = [](const char* kind, int count) {
    std::string list;
    for (int i = 1; i <= count; ++i)
      list += "{ name = \"" + std::string(kind) + std::to_string(i) + "\", position = { " + std::to_string(i) + ", 2, 3 }, SpriteRenderer = {} }, ";
    return "{ " + list + "}";
  };
  auto stock = Build("{ name = \"stock\", MistForestPrefabSingleton = { backgroundTreeArray = " + names("tree", 6) + ", bgLayerPlantArray = " +
                     names("plant", 7) + " }, children = { { children = " + objects("tree", 6) + " }, { children = " + objects("plant", 7) + " } } }");
  auto slots = Build("{ name = \"slots\", MistForestRandomScene = { stock = \"stock\", BGLayer2Tree = " + names("far", 5) + ", BGLayer2Plant = " +
                     names("low", 5) + ", BGLayer1Tree = " + names("near", 5) + ", BGLayer2FrontTreeOffSet = 0.4, BGLayer1TreeOffSet = 0.3 }, " +
                     "children = { { children = " + objects("far", 5) + " }, { children = " + objects("low", 5) + " }, { children = " + objects("near", 5) + " } } }");
  Use<World>().Start();
  auto backdrop = slots->Get<MistForestRandomScene>();

  std::set<std::string> pictures;
  std::set<int> inFront, behind;
  for (int visit = 0; visit < 200; ++visit) {
    backdrop->RandomScene();
    std::string picture;
    for (auto* slotted : {&backdrop->BGLayer2Tree, &backdrop->BGLayer2Plant})
      for (auto& slot : *slotted) {
        ASSERT_EQ(slot->Children().size(), 1u);
        const Object& lent = *slot->Child(0);
        EXPECT_TRUE(lent.IsShown());
        EXPECT_NEAR(Length(lent.transform.LocalPosition()), 0, 1e-4);
        picture += lent.Name() + " ";
      }
    for (size_t i = 0; i < 5; ++i) {
      auto& slot = backdrop->BGLayer2Tree[i];
      EXPECT_EQ(slot->Child(0)->Get<SpriteRenderer>()->sortingLayer, i < 3 ? SortingLayer::Default : SortingLayer::FarestBG);
      EXPECT_NEAR(slot->transform.LocalPosition().x, float(i + 1), i < 3 ? 0.4 : 0);  // never further from visit to visit
    }
    int front = 0, back = 0;
    for (size_t i = 0; i < 5; ++i) (i < 3 ? front : back) += backdrop->BGLayer1Tree[i]->IsActive();
    inFront.insert(front), behind.insert(back), pictures.insert(picture);
  }
  EXPECT_EQ(inFront, (std::set<int>{1, 2, 3}));
  EXPECT_EQ(behind, (std::set<int>{0, 1, 2}));
  EXPECT_GT(pictures.size(), 190u);
  EXPECT_EQ(stock->All<SpriteRenderer>().size(), 3u);  // one tree and two plants are at home

  // Whoever asks for more than there is gets nothing, and the game goes on.
  auto left = stock->Get<MistForestPrefabSingleton>();
  EXPECT_TRUE(left->GetBGLayer2Plant());
  EXPECT_TRUE(left->GetBGLayer2Plant());
  EXPECT_FALSE(left->GetBGLayer2Plant());
}
