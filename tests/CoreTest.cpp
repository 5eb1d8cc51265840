/*
 * Checks the foundations one by one: delivering signals while listeners come and go, repeatable
 * random numbers, the number of game steps for each picture, and the log of a crash. The tests
 * share no state, and those that use signals or random numbers through the engine set up Services
 * first.
 */
#include <gtest/gtest.h>

#include <csignal>

#include "engine/app/CrashLog.h"
#include "engine/core/Event.h"
#include "engine/core/Random.h"
#include "engine/core/Services.h"
#include "engine/core/Signals.h"
#include "engine/frame/Pace.h"
#include "engine/saves/SafeFile.h"
#include "tests/ScratchFolder.h"

using namespace engine;

struct Bell { int note = 0; };

struct Listener : Referable {
  int heard = 0;
  // Whom to withdraw on the first bell; null withdraws nobody.
  Listener* neighbour = nullptr;
  bool OnBell(const Bell& bell) {
    heard += bell.note;
    if (neighbour) Unsubscribe<Bell>(neighbour, &Listener::OnBell);
    return true;
  }
};

TEST(Signals, AHandlerMayWithdrawItsNeighbourDuringTheDelivery) {
  Services services;
  Listener first, second;
  first.neighbour = &second;
  Subscribe<Bell>(&first, &Listener::OnBell);
  // The same handler again: it is still called once, so 3 is heard and not 6. The second listener
  // is withdrawn before its turn and hears nothing.
  Subscribe<Bell>(&first, &Listener::OnBell);
  Subscribe<Bell>(&second, &Listener::OnBell);
  Broadcast(Bell{3});
  EXPECT_EQ(first.heard, 3);
  EXPECT_EQ(second.heard, 0);
}

// Writes down what it hears where it outlives him.
struct Ringer : Referable {
  std::string& heard;
  explicit Ringer(std::string& heard) : heard(heard) {}
  void OnBell(const Bell& bell) { heard += std::to_string(bell.note); }
};

TEST(Signals, ADestroyedOwnerHearsNothing) {
  Services services;
  std::string heard;
  auto ringer = std::make_unique<Ringer>(heard);
  Subscribe<Bell>(ringer.get(), &Ringer::OnBell);
  Broadcast(Bell{1});
  ringer.reset();
  Broadcast(Bell{2});
  EXPECT_EQ(heard, "1");
}

TEST(Signals, AHandlerMayEndAllWhoListenItselfIncluded) {
  Event<> bell;
  int heard = 0;
  std::vector<std::unique_ptr<Listener>> scene;
  for (int i = 0; i < 3; ++i) scene.push_back(std::make_unique<Listener>());
  // The first call destroys all three owners, its own among them, while the event is still going
  // round. The other two must be passed over, and the second ring finds nobody.
  for (auto& listener : scene) bell.Subscribe(listener.get(), [&] { ++heard, scene.clear(); });
  bell(), bell();
  EXPECT_EQ(heard, 1);
}

TEST(Random, ASeedRepeatsTheRunAndCountsDownwardsToo) {
  Services services;
  Random::Seed(7);
  float first = Random::Float(0, 1);
  Random::Seed(7);
  EXPECT_EQ(first, Random::Float(0, 1));
  for (int i = 0; i < 200; ++i) {
    // The first bound is included and the second is not, also downwards: -5 to -9.
    int n = Random::Int(-5, -10);
    EXPECT_TRUE(n <= -5 && n >= -9) << n;
  }
}

// How many steps a minute of pictures gets that come so often.
static int StepsOfAMinute(double picturesASecond) {
  Pace pace;
  int steps = 0;
  // Adding 0.5 rounds the number of pictures instead of cutting it off.
  for (int i = 0; i < int(60 * picturesASecond + 0.5); ++i) steps += pace.Due(1 / picturesASecond);
  return steps;
}

TEST(Pace, TheGameRunsAsFastHoweverOftenPicturesCome) {
  // At 25 pictures a second each needs 2.4 steps on average, at 1000 only about one in seventeen
  // gets a step; both come to about 3600.
  for (double display : {25.0, 37.0, 50.0, 60.0, 64.0, 67.0, 75.0, 144.0, 1000.0})
    EXPECT_NEAR(StepsOfAMinute(display), 3600, 30) << display;
}

TEST(Pace, ADisplayAHairOffSixtyGetsOneStepForEachPicture) {
  for (double display : {59.8, 59.94, 60.1, 60.2}) {
    Pace pace;
    // The pictures also come 0.8 ms early and late by turns. At 59.8 a second, exact counting
    // would add some 334 steps over this run, so Pace has to let such a small difference go.
    for (int i = 0; i < 100000; ++i)
      ASSERT_EQ(pace.Due(1 / display + (i % 2 ? 0.0008 : -0.0008)), 1) << display << " " << i;
  }
}

static int Deeper(int depth) {
  volatile char room[4096] = {};
  // The addition after the call keeps each frame and its 4096 bytes on the stack, so the stack
  // soon runs out.
  return depth < 0 ? 0 : Deeper(depth + 1) + room[depth % 4096];
}

// Another window has begun its own log meanwhile, and there is no room on the stack for one more call.
TEST(CrashLog, AnEndlessRecursionIsToldInTheLogOfItsOwnWindow) {
  struct sigaction now = {};
  // Only asks for the present handler and changes nothing.
  sigaction(SIGSEGV, nullptr, &now);
  if (now.sa_handler != SIG_DFL) GTEST_SKIP() << "a sanitizer tells it in its own way";
  ScratchFolder folder;
  folder.Write("log", "");
  // EXPECT_EXIT runs this in a child process, so neither the crash nor the emptied PATH reaches
  // the other tests, while the files stay for the checks below.
  auto crash = [&] {
    setenv("PATH", "", 1);  // hides addr2line, which takes seconds to name the places
    TellOfCrashes(folder / "log");
    // The log is renamed after it was begun and an empty one takes its place; the report must
    // follow the renamed file.
    std::filesystem::rename(folder / "log", folder / "log.before");
    folder.Write("log", "");
    Deeper(0);
  };
  EXPECT_EXIT(crash(), testing::KilledBySignal(SIGSEGV), "log.before says where");
  EXPECT_TRUE(ReadWhole(folder / "log.before").starts_with("error: the program fell over with signal 11"));
  EXPECT_EQ(ReadWhole(folder / "log"), "");
}
