/*
 * Checks how lines cut a sprite with a body and a collider into pieces. The fixture builds a mat
 * from Lua, and SplitAll runs a line over the sprites in the world. Results are read from the
 * number of pieces, their areas and their masses.
 */
#include <gtest/gtest.h>

#include "engine/core/PolygonCut.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"
#include "engine/slicing/DestructibleSprite.h"

using namespace engine;

class Destructibles : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  // Four by two units, so an area of 8. Turned by 90 degrees around x = 5, it covers x from 4 to
  // 6.
  static Ref<Object> Mat(const std::string& more = "") {
    std::string error;
    Data data = RunLua(
        "return { name = 'mat', position = { 5, 0, 4 }, rotation = 90, SpriteRenderer = {}, Body2D = {}, "
        "DestructibleSprite = {" +
            more + "}, Collider2D = { isTrigger = true, paths = { { { -1, -1 }, { 3, -1 }, { 3, 1 }, { -1, 1 } } } } }",
        "test", &error);
    return Blueprint::Build(data, "test");
  }
  static std::vector<Ref<Object>> Pieces() {
    std::vector<Ref<Object>> pieces;
    for (auto& piece : AllOf<DestructibleSprite>()) pieces.push_back(piece->object);
    return pieces;
  }
  static float AreaOf(const Ref<Object>& piece) { return PolygonCut::GetArea(piece->Get<Collider2D>()->Paths()[0]); }
};

TEST_F(Destructibles, WhatIsCutOffFallsAndTheRestStays) {
  auto mat = Mat();
  Time::Advance(), Use<World>().Start();
  // Turned by 90 degrees it reaches from -1 to 3 upwards; the eye sees it smaller than it is.
  DestructibleSprite::SplitAll({{0, 0.5f}, {6, 0.5f}, Vec3{0, 0, -3}});
  ASSERT_EQ(Pieces().size(), 2u);
  // The eye is 3 in front of the line and 7 in front of the mat, so the cut at 0.5 lands at 0.5 *
  // 7 / 3, about 1.17. From -1 up to there, times the width of 2, about 4.33 stays.
  EXPECT_NEAR(AreaOf(mat), 2 * (1 + 0.5f * 7 / 3), 1e-3);
  EXPECT_NEAR(AreaOf(Pieces()[1]) + AreaOf(mat), 8, 1e-3);
  EXPECT_NEAR(Pieces()[1]->Get<Body2D>()->mass + mat->Get<Body2D>()->mass, 1, 1e-5);
  for (int i = 0; i < 60; ++i) Time::Advance(), Use<Physics2D>().Step();
  EXPECT_LT(Pieces()[1]->transform.Position().y, -0.5f);
  EXPECT_EQ(mat->transform.Position().y, 0);
  EXPECT_EQ(Pieces()[1]->transform.Position().z, 4);
}

// The handler sets the flag during the first split, and it has to cover both parts: the three
// lines that follow add no piece.
TEST_F(Destructibles, AHandlerMaySpareThePieces) {
  auto mat = Mat();
  int splits = 0;
  mat->Get<DestructibleSprite>()->onSplit.Subscribe(mat->Get<DestructibleSprite>().Get(), std::function<void()>([&] {
    ++splits, mat->Get<DestructibleSprite>()->indestructible = true;
  }));
  for (float y : {0.5f, 0.2f, 1.5f, -0.5f}) DestructibleSprite::SplitAll({{0, y}, {9, y}});
  EXPECT_EQ(splits, 1);
  EXPECT_EQ(Pieces().size(), 2u);
}

TEST_F(Destructibles, FewSplitsAreMissedAndNoneIsMadeOfAScratch) {
  Mat();
  // Ends at 4.2, only 0.2 inside the mat, and a line that does not cross it makes no piece. The
  // six sloping lines below go right across and add one piece each: 1 + 6 = 7.
  DestructibleSprite::SplitAll({{0, 0}, {4.2f, 0}});
  EXPECT_EQ(Pieces().size(), 1u);
  for (int i = 0; i < 6; ++i) DestructibleSprite::SplitAll({{0, float(i) * 0.4f - 0.5f}, {9, float(i) * 0.4f - 0.6f}});
  EXPECT_EQ(Pieces().size(), 7u);
}
