/*
 * Builds small scenery objects from Lua text, lets frames pass and compares transforms, points and
 * flags with values worked out by hand. Step advances the clock by a sixtieth of a second and runs
 * the parts of a frame itself, so the expected numbers are frame counts. Flags such as isOnBusy
 * are set and read through the shared PlayerData.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/frame/Frame.h"
#include "engine/tweens/Tween.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/screen/Backgrounds.h"
#include "game/screen/ChangeSceneObject.h"
#include "game/screen/Foliage.h"
#include "game/screen/HideWhileBusy.h"
#include "game/screen/Movers.h"
#include "game/screen/PictureSwitchers.h"
#include "game/screen/Props.h"
#include "game/screen/Ropes.h"
#include "game/screen/Weather.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

class Toolkit : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  // One frame by hand: the clock first, then starts, fixed step, physics, frame and tweens, and
  // last the freeing of objects. Particles are not stepped here, so the rain test does that
  // itself.
  static void Step(int frames = 1) {
    while (frames-- > 0) {
      Time::Advance();
      Use<World>().Start(), Use<World>().FixedStep(), Use<Physics2D>().Step(), Use<World>().Frame(),
          Use<Tweens>().Step(), Use<World>().Free();
    }
  }
};

TEST_F(Toolkit, GrassBendsAwaySwingsBackAndSleeps) {
  auto grass = Build(R"({ name = "grass", SpriteRenderer = {}, FIBasic = { radius = 0.5, springiness = 2, reactivity = 2 } })");
  auto plant = grass->Get<FIBasic>();
  Step(2);
  EXPECT_FALSE(plant->IsEnabled());  // nobody pushes
  auto ball = Build(R"({ name = "ball", position = { -0.5, 1, 0 }, Collider2D = { radius = 0.3, isTrigger = true }, FIInteractor = { worldSpaceRadius = 0.6 } })");
  Step(40);
  EXPECT_TRUE(plant->IsEnabled());
  // The turned up vector shows where the tip points. The ball is on the left, so x above zero
  // means leaning away from it, and z near zero that the blade stays in the picture plane.
  Vec3 top = grass->transform.Rotation() * Vec3{0, 1, 0};
  EXPECT_GT(top.x, 0.05f);
  EXPECT_NEAR(top.z, 0, 1e-3);
  ball->transform.SetPosition({9, 0, 0});
  // Fifteen seconds without a push: the swing has died down, the blade is nearly upright and the
  // component has switched itself off again.
  Step(900);
  EXPECT_FALSE(plant->IsEnabled());
  EXPECT_NEAR((grass->transform.Rotation() * Vec3{0, 1, 0}).x, 0, 0.02);
}

TEST_F(Toolkit, TilesPassByInARingAndStopSmoothly) {
  auto road = Build(R"({ name = "road", MovingBG = { movingLayers = { { transforms = { "a", "b" }, speed = -6, xMax = 20, width = 10 } } },
    children = { { name = "a", position = { 0, 1, 0 } }, { name = "b", position = { 10, 1, 0 } } } })");
  auto x = [&](const char* tile) { return road->Child(tile)->transform.Position().x; };
  Step(61);
  EXPECT_NEAR(x("a"), -6.1, 1e-3);
  // At -6 a second a tile moves 0.1 a frame. After 121 frames a would be at -12.1 and is found 30
  // further right, at 17.9; b, which began at 10, is at -2.1 and has not gone round yet.
  Step(60);
  EXPECT_NEAR(x("a"), 17.9, 1e-3);  // it has come in again behind the last one
  EXPECT_NEAR(x("b"), -2.1, 1e-3);
  road->Get<MovingBG>()->StopMoving(0, 1);
  Step(61);
  float there = x("b");
  Step(30);
  // Compared exactly, because a layer that has stopped may not creep on even by a little.
  EXPECT_EQ(x("b"), there);
}

TEST_F(Toolkit, RopesHangBetweenTheirEndsAndCanBePushedOnce) {
  Build(R"({ name = "left" })"), Build(R"({ name = "right", position = { 2, 0, 0 } })");
  auto rope = Build(R"({ name = "rope", LineRenderer = {}, RopeBridge3D = { StartPoint = "left", EndPoint = "right", ropeSegLen = 0.25, segmentLength = 13, lineWidth = 0.1 } })");
  auto line = rope->Get<LineRenderer>();
  Step(600);
  // Point 6 is the middle of 13. Twelve pieces of 0.25 make a rope 3 long between ends only 2
  // apart, so it has to sag. The size is asserted first because a shorter list would be read past
  // its end.
  ASSERT_EQ(line->points.size(), 13u);
  EXPECT_NEAR(line->points[6].x, 1, 0.05);
  EXPECT_LT(line->points[6].y, -0.6f);
  // The push drives the middle out along z within three frames and is not repeated, so the rope
  // comes back to its plane.
  rope->Get<RopeBridge3D>()->AddAdditionalForce({0, 0, 8}, 6);
  Step(3);
  EXPECT_GT(line->points[6].z, 0.05f);
  Step(900);
  EXPECT_NEAR(line->points[6].z, 0, 0.05);
}

TEST_F(Toolkit, LinesAreHitWhereTheyAreSeen) {
  auto web = Build(R"({ name = "web", LineRenderer = { startWidth = 0.2 }, Collider2D = { isTrigger = true }, LineCollision = {} })");
  auto line = web->Get<LineRenderer>();
  auto paths = [&](std::vector<Vec3> points) {
    line->points = points;
    web->Get<LineCollision>()->UpdateCollider();
    return web->Get<Collider2D>()->Paths();
  };
  // A single point has no length and so gives no outline, and neither do two points in the same
  // place at the end of this test.
  EXPECT_TRUE(paths({{1, 1, 0}}).empty());
  // Twice as far away it seems half as long; an upright piece is as wide as any.
  Outline upright = paths({{2, -2, 3}, {2, 0, 3}, {2, 2, 3}});
  ASSERT_EQ(upright.size(), 1u);
  Rect box = BoundsOf(upright);
  EXPECT_NEAR(box.width, 0.2, 1e-4);
  EXPECT_NEAR(box.height, 2, 1e-4);
  EXPECT_NEAR(box.Centre().x, 1, 1e-4);
  std::vector<Vec3> many;
  for (int i = 0; i < 12; ++i) many.push_back({float(i), 0, 0});
  EXPECT_EQ(paths(many).size(), 3u);
  EXPECT_TRUE(paths({{1, 1, 0}, {1, 1, 0}}).empty());
}

TEST_F(Toolkit, TheSunRestsSwingsAndGoesOnWhereItStopped) {
  auto sun = Build(R"({ name = "sun", rotation = { 10, 0, 0 }, Sun = { xMax = 30, changingSpeed = 10, interval = 1, duration = 1.5 } })");
  auto x = [&] { return sun->transform.Euler().x; };
  // The sun rests for 60 frames, then turns 10 degrees a second for 90 frames. Frame 59 still
  // shows 10, frame 119 about 20, and frame 159 lies in the next rest at 25. Frame 189 is in that
  // same rest, so nothing has moved.
  Step(59);
  EXPECT_NEAR(x(), 10, 1e-3);
  Step(60);
  EXPECT_NEAR(x(), 20, 0.4);
  Step(40);
  float rest = x();
  EXPECT_NEAR(rest, 25, 0.4);
  Step(30);
  EXPECT_NEAR(x(), rest, 0.4);
}

TEST_F(Toolkit, AfterTheRainNoDropFalls) {
  auto rain = Build(R"({ name = "rain", RainController = { frontRain = "Front", collisionRain = "Falling", rainMediumSoundEmitter = "Sound", rainLightSoundEmitter = "Sound" },
    children = { { name = "Front", ParticleSystem = { rate = 60, looping = true, life = 0.5 } }, { name = "Sound", SoundEmitter = {} },
      { name = "Falling", ParticleSystem = {}, children = { { name = "Far", ParticleSystem = { rate = 60, looping = true, life = 0.5 } } } } } })");
  // Runs the frames first and counts the living drops of the systems under rain only once, at the
  // end.
  auto fall = [&](int frames) {
    size_t drops = 0;
    while (frames-- > 0) Step(), Use<Particles>().Step();
    for (auto& system : rain->All<ParticleSystem>()) drops += system->Living().size();
    return drops;
  };
  EXPECT_GT(fall(60), 20u);
  rain->Get<RainController>()->LightToEnd(1);
  // A drop lives 30 frames, so after 120 frames the last ones have had time to vanish once no more
  // are made.
  EXPECT_EQ(fall(120), 0u);
}

TEST_F(Toolkit, PicturesSwitchByNumberAndKeepWhatIsMissing) {
  auto sign = Build(R"({ name = "sign", SpriteRenderer = {}, UISpriteChanger = { spriteID = 5 } })");
  auto changer = sign->Get<UISpriteChanger>();
  // Two entries without pictures. Neither the empty entry 1 nor the number -1 may replace the
  // picture shown, so spriteID stays 5.
  changer->changeSpriteList.resize(2);
  Step();
  changer->SetImageSpriteImmediate(1);  // an empty entry
  EXPECT_EQ(changer->spriteID, 5);
  EXPECT_FALSE(changer->SetImageSprite(-1));
}

TEST_F(Toolkit, AWrongExitChangesNothingAndADoorIsTakenOnce) {
  auto door = Build(R"({ name = "door", ChangeSceneObject = { delayChangeScene = 0.5 } })")->Get<ChangeSceneObject>();
  door->ChangeScene(FSMState::None);
  EXPECT_FALSE(PlayerData::Instance().isOnBusy);
  door->ChangeScene(FSMState::CastleHall);
  // No frame is stepped after the call: the player is busy at once, while the change of scene
  // still waits for its delay.
  EXPECT_TRUE(PlayerData::Instance().isOnBusy);
  EXPECT_FALSE(FSM::Instance().isSceneTransited);
}

TEST_F(Toolkit, BlinkingThingsKeepTheirRhythm) {
  Build(R"({ name = "sign", TurnOnAndOff = { component = "light", onInterval = 0.5, offInterval = 0.2, randomOffset = 0 }, children = { { name = "light" } } })");
  auto lit = [] { return Find("light") != nullptr; };
  std::string seen;
  // One look every 6 frames, or 0.1 seconds. Five looks lit and two dark make a round of seven;
  // the first stretch shows only four because the look at time zero is missing.
  for (int i = 0; i < 14; ++i) Step(6), seen += lit() ? '#' : '.';
  EXPECT_EQ(seen, "####..#####..#");
}

TEST_F(Toolkit, WhatHidesFromTheBusyComesBack) {
  auto bird = Build(R"({ name = "bird", SpriteRenderer = {}, DisabloeComponentWhenBusy = { sr = "bird", go = "shadow" }, children = { { name = "shadow" } } })");
  auto seen = [&] { return std::pair(bird->Get<SpriteRenderer>()->IsEnabled(), bird->Child("shadow")->IsActive()); };
  Step();
  EXPECT_EQ(seen(), std::pair(true, true));
  PlayerData& player = PlayerData::Instance();
  // Each flag is raised and lowered alone, so a flag that is not heeded cannot hide behind
  // another.
  for (std::function<void(bool)> reason : {std::function<void(bool)>([&](bool on) { player.isOnBusy = on; }),
                                           {[&](bool on) { player.isMenuOn = on; }},
                                           {[&](bool on) { player.isOnConversation = on; }}}) {
    reason(true);
    Step();
    EXPECT_EQ(seen(), std::pair(false, false));
    reason(false);
    Step();
    EXPECT_EQ(seen(), std::pair(true, true));
  }
}

TEST_F(Toolkit, WhoFloatsGoesRoundInTwoSecondsAndTurnsToEachSideInFour) {
  auto ghost = Build(R"({ name = "ghost", RosebethFloating = {} })");
  auto place = [&] { return ghost->transform.LocalPosition(); };
  // Brings the angle into the range from -180 to 180, so that 345 reads as -15.
  auto yaw = [&] { return std::remainder(ghost->transform.LocalEuler().y, 360.f); };
  // Looks at 1, 1.5, 2 and 4 seconds. x is at -0.5 after one second and y half a second later, a
  // quarter of the round; the yaw passes 0 at one second, reaches 15 at two and -15 at four.
  Step(60);
  EXPECT_NEAR(place().x, -0.5, 0.01);
  EXPECT_NEAR(yaw(), 0, 0.5);
  Step(30);
  EXPECT_NEAR(place().y, -0.5, 0.01);
  Step(30);
  EXPECT_NEAR(yaw(), 15, 0.5);
  Step(120);
  EXPECT_NEAR(yaw(), -15, 0.5);
}
