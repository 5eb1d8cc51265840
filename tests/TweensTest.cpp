#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/objects/World.h"
#include "engine/tweens/Sequence.h"

using namespace engine;

class TweensTest : public testing::Test {
 protected:
  Services services;
  Ref<Object> thing = Create("thing");
  Ref<Transform> t = &thing->transform;
  void Steps(int count) {
    for (int i = 0; i < count; ++i) Time::Advance(), Use<Tweens>().Step();
  }
};

TEST_F(TweensTest, EndsOnItsFrameWithItsExactValue) {
  int ended = 0;
  MoveLocal(t, {1, 2, 3}, 0.5).OnEnd([&] { ended = int(Time::frame); });
  Steps(40);
  EXPECT_EQ(ended, 30);
  EXPECT_EQ(t->LocalPosition().z, 3);
}

TEST_F(TweensTest, ALongSequenceDoesNotDrift) {
  std::vector<int> frames;
  Sequence s;
  for (int i = 0; i < 330; ++i) s.Wait(0.1).Call([&] { frames.push_back(int(Time::frame)); });
  Steps(2000);
  ASSERT_EQ(frames.size(), 330u);
  for (int i = 0; i < 330; ++i) ASSERT_EQ(frames[size_t(i)], 6 * (i + 1));
}

TEST_F(TweensTest, SlowMotionHoldsTweensButNotDelayedCalls) {
  int call = 0, wait = 0;
  Time::scale = 0.2;
  After(0.1, [&] { call = int(Time::frame); });
  Sequence().Wait(0.1).Call([&] { wait = int(Time::frame); });
  Steps(40);
  EXPECT_EQ(call, 6);
  EXPECT_EQ(wait, 30);
}

TEST_F(TweensTest, KillsReachWhatTheyMean) {
  int calls = 0;
  MoveLocal(t, {1, 0, 0}, 0.1).OnEnd([&] { ++calls; });
  Sequence kept;
  kept.Append(MoveLocal(t, {5, 0, 0}, 0.2)).Call([&] { ++calls; });
  KillTweensOf(t.Get());
  Sequence own;
  own.Wait(0.1).Call([&] { own.Kill(); }).Call([&] { calls += 100; });
  Steps(20);
  EXPECT_EQ(calls, 1);
  EXPECT_EQ(t->LocalPosition().x, 5);
}

TEST_F(TweensTest, ATargetThatDiesEndsItsTweenSilently) {
  int calls = 0;
  Move(t, {1, 0, 0}, 1).OnEnd([&] { ++calls; });
  Steps(3);
  Destroy(thing);
  Steps(100);
  EXPECT_EQ(calls, 0);
  EXPECT_EQ(Use<Tweens>().Count(), 0u);
}

TEST_F(TweensTest, AKeptSequenceStartsAgainFromItsFirstValues) {
  int ends = 0;
  Sequence shake;
  shake.Append(MoveLocal(t, {3, 0, 0}, 0.1)).OnEnd([&] { ++ends; }).Keep().Pause();
  Steps(10);
  EXPECT_EQ(ends, 0);
  shake.Restart();
  Steps(10);
  shake.Restart();
  Steps(1);
  EXPECT_LT(t->LocalPosition().x, 3);
  shake.Kill();
  shake.Restart();
  Steps(10);
  EXPECT_EQ(ends, 2);
}

TEST_F(TweensTest, ShakesAndPunchesComeHome) {
  t->SetLocalPosition({1, 1, 1});
  Shake(t, 0.5f, 0.4);
  Steps(10);
  EXPECT_FALSE(Same(t->LocalPosition(), Vec3(1, 1, 1)));
  Steps(20);
  Punch(t, {-0.3f, 0, 0}, 0.3);
  Steps(30);
  EXPECT_TRUE(Same(t->LocalPosition(), Vec3(1, 1, 1)));
}
