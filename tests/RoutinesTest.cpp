/*
 * Checks in which frames a routine goes on after different waits, by letting a component note the
 * frame number after each of them.
 */
#include <gtest/gtest.h>

#include "engine/frame/Frame.h"
#include "engine/objects/Routine.h"
#include "engine/objects/World.h"

using namespace engine;

// Notes the frames in which its routines go on.
struct Walker : Component {
  std::vector<long> frames;
  RoutineHandle walk;
  void OnStart() override { walk = Run(Walk()); }
  Routine Walk() {
    frames.push_back(Time::frame);
    co_await NextFrame();
    frames.push_back(Time::frame);
    co_await Seconds(0);
    frames.push_back(Time::frame);
    co_await Rest();
    frames.push_back(Time::frame);
    Stop(walk);
    frames.push_back(-1);  // a stopped routine ends at its next wait
    co_await NextFrame();
    frames.push_back(-2);
  }
  Routine Rest() { co_await Seconds(0.04); }
};
static const Known<Walker> known("TestWalker");

TEST(Routines, GoOnOnceAFrameAndKeepTheGamesTime) {
  Services services;
  Time::scale = 0.2;
  auto walker = Create("walker")->Add<Walker>();
  for (int i = 0; i < 30; ++i) StepFrame();
  // Even a wait of 0 seconds costs a frame, hence 2 and 3. At scale 0.2 a frame of 1/60 second
  // counts as 1/300, so 0.04 seconds take 12 frames: 3 + 12 = 15.
  EXPECT_EQ(walker->frames, (std::vector<long>{1, 2, 3, 15, -1}));
  EXPECT_EQ(Use<Routines>().Count(), 0u);
}
