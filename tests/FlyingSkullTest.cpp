/*
 * Watches a floating skull over many seconds: where it hovers, which way it faces, how it answers
 * a call to a place and how its beam follows a target. The fixture builds the skull and its target
 * from short prefabs, without a scene, and drives time, world and tweens by hand. A check can be
 * handed to the waiting loop, so that it holds in every frame and not just at the end.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/physics/Physics2D.h"
#include "engine/tweens/Tween.h"
#include "game/regions/sewer/SewerSkullInScene.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

namespace {

class FlyingSkull : public testing::Test {
 protected:
  Services services;
  Ref<Object> skull, seal;

  void SetUp() override {
    Time::Reset();
    seal = Build(R"({ name = "seal", position = { 0, 1, 5 } })");
    skull = Build(R"({ name = "skull", position = { 2.3, 0, 0 }, SoundEmitter = {}, SewerSkullInScene = { SkullFaceLeft = "left",
      SkullFaceRight = "right", back = "back", candle = "candle", beams = { "beam" }, target = "seal", teleportSound = "skull" },
      children = { { name = "left" }, { name = "right" }, { name = "back", active = false }, { name = "candle" },
        { name = "beam", active = false } } })");
  }
  void TearDown() override { Use<World>().Quit(); }
  void Wait(double seconds, std::function<void()> look = {}) {
    for (int i = 0; i < int(seconds * 60); ++i) {
      Time::Advance();
      // Time has already advanced, so objects and tweens work with the same new moment; the look
      // comes last and sees the finished frame.
      Use<World>().Start(), Use<World>().Frame(), Use<Tweens>().Step(), Use<World>().Free();
      if (look) look();
    }
  }
  bool Shows(const char* part) { return skull->Child(part)->IsShown(); }
};

TEST_F(FlyingSkull, HeKeepsToTheEdgesAndLooksTowardsTheMiddle) {
  // Multiplying by the side mirrors the left half onto the right: x = -2.3 with side -1 gives 2.3,
  // inside the same bounds. A failed ASSERT leaves just the lambda, so the remaining frames are
  // still played.
  auto staysOn = [this](float side) {
    return [this, side] {
      Vec3 at = skull->transform.Position();
      ASSERT_GT(at.x * side, 1.69f);
      ASSERT_LT(at.x * side, 2.88f);
      ASSERT_LT(std::fabs(at.y), 0.51f);
    };
  };
  Wait(15.9, staysOn(1));
  EXPECT_TRUE(Shows("left") && !Shows("right"));
  Wait(2.5);  // he crosses
  Wait(13, staysOn(-1));
  EXPECT_TRUE(Shows("right") && !Shows("left"));
}

TEST_F(FlyingSkull, HeComesOverWhenSomethingIsHisAndGoesBackToHisSide) {
  const Vec3 kPlace{-1, 0.85f, 0};
  Wait(14);  // he would change sides in a moment
  // Called at 14 seconds, shortly before the crossing that the first test sees after 15.9. He has
  // 2.1 seconds to arrive and is then watched for 3.8 of the 4 he was asked to stay; afterwards he
  // must be back on the right, though the time to cross has passed.
  skull->Get<SewerSkullInScene>()->ComeTo(kPlace, 4);
  Wait(2.1);
  auto stays = [&] { ASSERT_LT(Length(skull->transform.Position() - kPlace), 0.01f); };
  Wait(3.8, stays);
  Wait(7.5);
  EXPECT_GT(skull->transform.Position().x, 1.69f);
}

TEST_F(FlyingSkull, HisLookReachesWhatHeLooksAtWhereverHeDrifts) {
  Wait(0.1);
  auto him = skull->Get<SewerSkullInScene>();
  him->CastOnTarget(seal);
  // Looks after 7, 14 and 21 seconds, since he drifts all the while and the beam has to be
  // stretched and turned anew.
  for (int i = 0; i < 3; ++i) {
    Wait(7);
    Transform& beam = skull->Child("beam")->transform;
    Vec3 end = beam.ToWorld({1, 0, 0});  // the beam is a unit long before it is stretched
    EXPECT_NEAR(end.x, 0, 0.02);
    // The seal is at height 1 and depth 5. An eye 3 before the picture sees it at 1 * 3 / (3 + 5)
    // = 0.375.
    EXPECT_NEAR(end.y, 0.375, 0.02) << "where the seal is seen from the middle of the picture";
    EXPECT_FALSE(Shows("candle"));
  }
  him->CancelTarget();
  Wait(1);
  EXPECT_TRUE(!Shows("beam") && Shows("candle"));
  him->FadeOut();
  Wait(4);
  EXPECT_FALSE(skull->IsShown());
}

}  // namespace
