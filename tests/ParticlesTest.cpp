/*
 * Watches particle systems over a known number of steps: how many live, when a system counts as
 * playing, and what is told when particles meet colliders. Build makes one object named smoke from
 * a piece of Lua settings, and Step moves the clock and the particles alone, without the hooks of
 * the world. The numbers rest on 60 steps to a second, so SetUp resets the time.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/objects/Blueprint.h"
#include "engine/particles/ParticleSystem.h"

using namespace engine;

class ParticlesFly : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  // Takes the text of a Lua table. A mistake in it fails the test here instead of showing later as
  // odd counts.
  Ref<ParticleSystem> Build(const std::string& settings) {
    std::string error;
    Data data = RunLua("return { name = 'smoke', ParticleSystem = " + settings + " }", "test", &error);
    EXPECT_EQ(error, "");
    return Blueprint::Build(data, "test")->Get<ParticleSystem>();
  }
  void Step(int times) {
    while (times-- > 0) Time::Advance(), Use<Particles>().Step();
  }
};

TEST_F(ParticlesFly, ABurstPlaysUntilItsLastScrapIsGone) {
  auto smoke = Build("{ burst = 5, duration = 0.1, life = { 0.3, 0.5 } }");
  Step(1);
  EXPECT_EQ(smoke->Living().size(), 5u);
  // 17 steps are about 0.28 seconds: the duration of 0.1 is over, but the shortest life of 0.3 is
  // not. After 37 steps, about 0.62 seconds, even a life of 0.5 has ended.
  Step(16);
  EXPECT_TRUE(smoke->IsPlaying());
  Step(20);
  EXPECT_FALSE(smoke->IsPlaying());
  smoke->Emit(2, {4, 0, 0});
  EXPECT_TRUE(smoke->IsPlaying());
  EXPECT_EQ(smoke->Living()[1].position.x, 4);
}

TEST_F(ParticlesFly, NobodyWaitsForWhatIsHidden) {
  auto smoke = Build("{ burst = 5, life = 0.3 }");
  smoke->object->SetActive(false);
  smoke->Play(), smoke->Emit(3);
  EXPECT_FALSE(smoke->IsPlaying());
}

TEST_F(ParticlesFly, AStreamKeepsItsRateAndStops) {
  auto rain = Build("{ rate = 90, looping = true, duration = 0.3, life = 9 }");
  // 90 a second for 60 steps makes 90, give or take one for rounding. A life of 9 seconds lets
  // none die during the test, and looping carries the stream past its duration of 0.3.
  Step(60);
  EXPECT_NEAR(double(rain->Living().size()), 90, 1);
  rain->Pause(), Step(30), rain->Play();
  EXPECT_NEAR(double(rain->Living().size()), 90, 1);
  // Stopping ends the stream but not what already flies, so the system still plays until Clear
  // removes the rest.
  rain->Stop(), Step(30);
  EXPECT_NEAR(double(rain->Living().size()), 90, 1);
  EXPECT_TRUE(rain->IsPlaying());
  rain->Clear();
  EXPECT_FALSE(rain->IsPlaying());
}

TEST_F(ParticlesFly, WhoeverHearsOfAMeetingMayMakeMore) {
  auto souls =
      Build("{ burst = 2, spread = 0, speed = 2, life = 3, collides = { 'Enviroment' }, diesOnTouch = false }");
  std::string error;
  auto wall = Blueprint::Build(
      RunLua("return { name = 'wall', layer = 'Enviroment', position = { 0, 1 }, Collider2D = { box = { 4, 1 } } }",
             "test", &error),
      "test");
  souls->triggers = {wall->Get<Collider2D>()};
  // Adding 300 from within the callback can move the particles in memory while the system is still
  // working through them.
  souls->onCollision.Subscribe(souls.Get(),
                               std::function<void(const std::vector<Vec3>&)>([&](auto&) { souls->Emit(300); }));
  size_t entered = 0;
  souls->onTrigger.Subscribe(souls.Get(), std::function<void(std::vector<Particle*>&)>([&](auto& all) {
    // Counts only pointers that lie within the present list, so one left over from before it grew
    // would be missed. The wall's lower edge is at 0.5, which the two of the burst reach at speed
    // 2 after 15 of the 20 steps.
    for (auto* soul : all) entered += soul >= &souls->Living().front() && soul <= &souls->Living().back();
  }));
  Step(20);
  EXPECT_EQ(entered, 2u);
}

TEST_F(ParticlesFly, WhatTheyTouchIsToldAndTheyDieOfIt) {
  auto drops = Build("{ burst = 8, spread = 0, angle = -90, speed = 2, life = 3, collides = { 'Enviroment' } }");
  std::string error;
  Blueprint::Build(
      RunLua("return { name = 'floor', layer = 'Enviroment', position = { 0, -1.5 }, Collider2D = { box = { 4, 1 } } }",
             "test", &error),
      "test");
  int touches = 0;
  drops->onCollision.Subscribe(
      drops.Get(), std::function<void(const std::vector<Vec3>&)>([&](auto& places) { touches += int(places.size()); }));
  // The floor's top is at -1.5 + 0.5 = -1, reached at speed 2 after 30 steps. Each drop dies of
  // its first touch, so 8 drops make 8 touches and none is left, long before their life of 3
  // seconds ends.
  Step(60);
  EXPECT_EQ(touches, 8);
  EXPECT_TRUE(drops->Living().empty());
}
