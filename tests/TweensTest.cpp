/*
 * Runs tweens and sequences on a bare object and checks on which frame they end, what value they
 * leave and which calls they make. Steps advances only the clock and the tweens, a sixtieth of a
 * second each time, so half a second is 30 frames. Tweens are made first and move only while steps
 * pass.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/objects/World.h"
#include "engine/tweens/BodyTweens.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;

class TweensTest : public testing::Test {
 protected:
  Services services;
  Ref<Object> thing = Create("thing");
  // Points into thing, so it is declared after it.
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
  // Call i belongs to frame 6 * (i + 1), the last to 1980. Rounding errors summed over 330 waits
  // would sooner or later shift one by a frame.
  for (int i = 0; i < 330; ++i) ASSERT_EQ(frames[size_t(i)], 6 * (i + 1));
}

TEST_F(TweensTest, SlowMotionHoldsAllButRealTime) {
  int call = 0, realCall = 0, wait = 0;
  // At a fifth of the speed 0.1 seconds take 30 frames, but a tween in real time still ends after
  // 6.
  Time::scale = 0.2;
  After(0.1, [&] { call = int(Time::frame); });
  After(0.1, [&] { realCall = int(Time::frame); }).Real();
  Sequence().Wait(0.1).Call([&] { wait = int(Time::frame); });
  Steps(40);
  EXPECT_EQ(realCall, 6);
  EXPECT_EQ(call, 30);
  EXPECT_EQ(wait, 30);
}

TEST_F(TweensTest, KillsReachWhatTheyMean) {
  int calls = 0;
  MoveLocal(t, {1, 0, 0}, 0.1).OnEnd([&] { ++calls; });
  Sequence kept;
  kept.Append(MoveLocal(t, {5, 0, 0}, 0.2)).Call([&] { ++calls; });
  // Stops the lone move but not the one inside the sequence, which runs on to 5 and makes the
  // single counted call. The sequence that kills itself does not reach its next call.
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
  // One step after the restart x is below 3 again, so the move began from its first value and not
  // from where it had ended.
  Steps(1);
  EXPECT_LT(t->LocalPosition().x, 3);
  shake.Kill();
  // A kept sequence can be started again even after Kill, which gives the second end.
  shake.Restart();
  Steps(10);
  EXPECT_EQ(ends, 2);
}

TEST_F(TweensTest, ASequenceMayStartAnewFromItsOwnCall) {
  int calls = 0;
  Sequence pulse;
  pulse.Append(Scale(t, 2, 0.1)).Call([&] { if (++calls < 3) pulse.Restart(); });
  // The calls fall on frames 6, 12 and 18, so 17 steps see two of them. The third does not
  // restart, and the sequence comes to rest.
  Steps(17);
  EXPECT_EQ(calls, 2);
  Steps(20);
  EXPECT_EQ(calls, 3);
  EXPECT_FALSE(pulse.IsRunning());
}

// A timeline that runs ahead and swings back: its steps come early, in their order, and once.
TEST_F(TweensTest, AnEasedSequenceCallsEachStepOnce) {
  std::string calls;
  Sequence().CallAt(1, [&] { calls += "turn"; }).CallAt(2, [&] { calls += " dust"; }).Ease(OutBack);
  // OutBack goes beyond its end before its time is over. At frame 46 of 120 it is already at about
  // 1.01 of the way, past both steps, and the frames after that may not call them again on the way
  // back.
  Steps(46);
  EXPECT_EQ(calls, "turn dust");
  Steps(100);
  EXPECT_EQ(calls, "turn dust");
}

TEST_F(TweensTest, LoopsRepeatReturnOrAdd) {
  struct {
    Loop loop;
    float places[3];
  } cases[] = {{Loop::Restart, {1, 1, 1}}, {Loop::BackAndForth, {1, 3, 1}}, {Loop::Incremental, {1, 5, 9}}};
  for (auto& c : cases)
    for (bool whole : {false, true}) {  // the tween itself loops, or a sequence around it
      t->SetLocalPosition({});
      Tween move = MoveLocal(t, {4, 0, 0}, 1).Ease(Linear);
      Tween all = whole ? Tween(Sequence().Append(move).Loops(-1, c.loop)) : move.Loops(-1, c.loop);
      // A lap is 60 frames, looked at after a quarter of it. Over a way of 4 that is 1; in the
      // second lap it is 3 when going back, or 5 when each lap adds to the last.
      for (float place : c.places) {
        Steps(15);
        EXPECT_NEAR(t->LocalPosition().x, place, 0.001) << int(c.loop) << whole;
        Steps(45);
      }
      all.Kill();
    }
}

TEST_F(TweensTest, TurnsGoTheirWay) {
  auto after = [&](Tween tween, int steps) {
    Steps(steps);
    tween.Kill();
    return t->LocalEuler().z;
  };
  t->SetLocalEuler({0, 0, 350});
  // From 350 to 10 the short way is 20 degrees, so a quarter gives 355.
  EXPECT_NEAR(after(Rotate(t, {0, 0, 10}, 1).Ease(Linear), 15), 355, 0.01);
  t->SetLocalEuler({});
  EXPECT_NEAR(after(Spin(t, {0, 0, -360}, 1).Ease(Linear), 15), 270, 0.01);
  // Goes on from the 270 where the last one was killed: a quarter of 720 is 180, and 450 reads as
  // 90.
  EXPECT_NEAR(after(Turn(t, {0, 0, 720}, 1).Ease(Linear), 15), 90, 0.01);
}

TEST_F(TweensTest, PathsAreTravelledAtEvenSpeedToTheirVeryEnd) {
  BezierLocal(t, {{0, 10, 0}, {8, 0, 0}, {8, 10, 0}}, 1).Ease(Linear);
  std::vector<float> ways;
  // before starts at the origin and is renewed after each step, so ways holds the distance covered
  // in each of the 60 frames. The path ends at the point given first.
  for (Vec3 before; ways.size() < 60; before = t->LocalPosition())
    Steps(1), ways.push_back(Length(t->LocalPosition() - before));
  EXPECT_LT(*std::max_element(ways.begin(), ways.end()), 1.1f * *std::min_element(ways.begin(), ways.end()));
  EXPECT_TRUE(Same(t->LocalPosition(), Vec3(0, 10, 0)));
}

TEST_F(TweensTest, ShakesAndPunchesComeHome) {
  Vec3 home{1.1f, 1.3f, 1};
  t->SetLocalPosition(home);
  Shake(t, 0.5f, 0.4);
  Steps(10);
  EXPECT_FALSE(Same(t->LocalPosition(), home));
  Steps(20);
  Punch(t, {-0.3f, 0, 0}, 0.3);
  Steps(30);
  EXPECT_TRUE(Same(t->LocalPosition(), home));
}

TEST_F(TweensTest, WhatGoesToAPoolIsMovedNoMore) {
  Ref<Object> arm = Create("arm", thing);
  int calls = 0;
  MoveLocal(&arm->transform, {9, 0, 0}, 1);
  After(0.5, [&] { ++calls; }).Link(arm);
  Tween kept = MoveLocal(t, {5, 0, 0}, 1).Keep();
  // Reaches the child's tween and the call linked to it as well. A kept tween is only halted, so
  // it can be played later and still arrives.
  PutTweensAway(*thing);
  Steps(90);
  EXPECT_EQ(calls, 0);
  EXPECT_EQ(arm->transform.LocalPosition().x, 0);
  kept.Play();
  Steps(90);
  EXPECT_EQ(t->LocalPosition().x, 5);
}

TEST_F(TweensTest, EveryTargetIsItsOwn) {
  auto body = thing->Add<Body2D>();
  auto sprite = thing->Add<SpriteRenderer>();
  auto layout = thing->Add<Layout>();
  Move(body, {3, 4}, 0.5);
  Fade(sprite, 0, 0.5);
  MoveAnchored(layout, Axis::Y, 7, 0.5);
  MaterialFloat(sprite->OwnMaterial(), "_FadeAmount", 1, 0.5);
  Value(body.Get(), &Body2D::AddTorque, 0, 1, 0.5);
  // Kills by target: the body moves on although it sits on the same object as the transform, and
  // the material's value goes on although the fade of its sprite is stopped.
  KillTweensOf(t);
  KillTweensOf(sprite);
  Steps(40);
  EXPECT_TRUE(Same(t->Position(), Vec3(3, 4)));
  EXPECT_EQ(sprite->color.a, 1);
  EXPECT_EQ(layout->position.y, 7);
  EXPECT_EQ(sprite->material->GetFloat("_FadeAmount"), 1);
  Fade(Ref<SpriteRenderer>(), 0, 1).Ease(Linear).OnEnd([] { FAIL(); });  // nobody there: nothing happens
  Steps(90);
}
