/*
 * Checks how objects are built from Lua text, told of their lives, cloned, moved and destroyed,
 * and how the data beneath them is read and stored. Witness writes its hooks into one shared list,
 * and the fixture plays the frame loop by hand, so a test can compare the exact order of events
 * after a few steps. Later tests need no objects: they run scripts, include a file that changes on
 * disk, and push Data tables through edits and JSON.
 */
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/data/Json.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/objects/Calls.h"
#include "engine/objects/Routine.h"
#include "tests/Build.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// Shared by every Witness in the program, so SetUp has to clear it or one test would read the
// events of another.
static std::vector<std::string> hooks;

struct Witness : Component {
  std::string word;
  Ref<Witness> friendly;
  Calls onEnd;
  void Say(const std::string& what) { hooks.push_back(object->Name() + " " + what); }
  // The word follows without a space, so word = "!" gives "b created!" and an empty one plain
  // "created".
  void OnCreated() override { Say("created" + word); }
  void OnEnabled() override { Say("enabled"); }
  void OnStart() override { Say("start"); }
  void OnFrame() override { Say("frame"); }
  void OnDisabled() override { Say("disabled"); }
  void OnDestroyed() override { Say("destroyed"); }
  void Greet(std::string whom, int times) { Say("greets " + whom + std::to_string(times)); }
  // The pointer is written after the wait, so the int must outlive the routine. It receives the
  // number of the frame that resumed it, not a count of its own.
  Routine Count(int* frames) {
    co_await Seconds(0.1);
    *frames = int(Time::frame);
  }
  template <class V> static void Describe(V& v) {
    FIELDS(word, friendly, onEnd);
    OPERATIONS(Greet);
  }
};
static const Known<Witness> known("Witness");

class Objects : public testing::Test {
 protected:
  Services services;
  void SetUp() override { hooks.clear(); }
  // Hands over the list and leaves it empty, so each expectation sees just what has happened since
  // the last call.
  std::vector<std::string> Hooks() { return std::exchange(hooks, {}); }
  // One frame by hand: the clock moves first, then starts, frame hooks and routines run, and Free
  // comes last, after everything that might still use a destroyed object.
  void Step() {
    Time::Advance();
    auto& world = Use<World>();
    world.Start(), world.Frame(), Use<Routines>().Step(), world.Free();
  }
};

TEST_F(Objects, HooksComeInTheirOrder) {
  // Three cases at once: a is live, b has a disabled component and is created but not enabled, c
  // is inactive and hears nothing, not even "created", until it is shown.
  Build(R"({ name = "a", Witness = {}, children = {
    { name = "b", Witness = { enabled = false, word = "!" } }, { name = "c", active = false, Witness = {} } } })");
  EXPECT_EQ(Hooks(), (std::vector<std::string>{"a created", "b created!", "a enabled"}));
  Step();
  EXPECT_EQ(Hooks(), (std::vector<std::string>{"a start", "a frame"}));
  Find("a")->Child("c")->SetActive(true);
  Find("b")->Get<Witness>()->SetEnabled(true);
  EXPECT_EQ(Hooks(), (std::vector<std::string>{"c created", "c enabled", "b enabled"}));
  // The reference must turn false as soon as Destroy returns, before the Step that frees. The
  // hooks also run within Destroy, with every "disabled" ahead of the first "destroyed".
  Ref<Object> b = Find("b");
  Destroy(Find("a"));
  EXPECT_EQ(Hooks(), (std::vector<std::string>{"a disabled", "b disabled", "c disabled", "a destroyed", "b destroyed",
                                               "c destroyed"}));
  EXPECT_FALSE(b);
  Step();
}

TEST_F(Objects, ACopyPointsIntoItselfAndCallsItsOwnParts) {
  // Greet takes an int, so the 2.9 of the call arrives as 2 and the text ends in "you2".
  auto original = Build(R"({ name = "a", Witness = { friendly = "b", onEnd = { call("b", "Witness.Greet", "you", 2.9) } },
    children = { { name = "b", Witness = {} } } })");
  auto copy = Clone(original);
  Ref<Witness> witness = copy->Get<Witness>();
  EXPECT_EQ(witness->friendly->object, copy->Child("b"));
  // With the original gone, the call can reach only the copy's b. The Hooks() after it throws away
  // what building, cloning and destroying have noted.
  Destroy(original);
  Hooks();
  witness->onEnd.Run();
  EXPECT_EQ(Hooks(), (std::vector<std::string>{"b greets you2"}));
}

TEST_F(Objects, WhatIsWrongInDataIsNamed) {
  Build(R"({ name = "a", active = "no", children = { { name = "b", Witness = { wrod = "x", friendly = "nobody" }, Wittness = {} },
    { name = "c", children = { name = "d" }, Witness = { onEnd = { call("Witness.Greet", "you", "often"), call("Witness.Greet", "you") } } } } })");
  std::vector<std::string> lines;
  for (auto& problem : Problems::All()) lines.push_back(problem.Line());
  // Order matters here: mistakes of structure come first, as the tree is read, and names and calls
  // that must be resolved follow, although b's "nobody" stands before c in the text.
  EXPECT_EQ(lines, (std::vector<std::string>{
                       "test: a.active: is neither true nor false", "test: a.b.Witness.wrod: there is no such field",
                       "test: a.b.Wittness: there is no component and no field of that name",
                       "test: a.c.children: is no list of objects: { { name = ... }, ... }",
                       "test: a.b.Witness.friendly: finds no \"nobody\"", "test: a.c.Witness.onEnd: is no number",
                       "test: a.c.Witness.onEnd: takes 2 constants, not 1"}));
}

TEST_F(Objects, ATenthOfASecondIsSixFramesAndHidingEndsARoutine) {
  auto witness = Build(R"({ name = "a", Witness = {} })")->Get<Witness>();
  int frames = 0, never = 0;
  // 0.1 seconds at 60 frames a second is 6 frames. Eight steps leave two to spare, and a later
  // resumption would show as a number above 6.
  witness->Run(witness->Count(&frames));
  for (int i = 0; i < 8; ++i) Step();
  EXPECT_EQ(frames, 6);
  witness->Run(witness->Count(&never));
  // Hiding must end the routine for good: showing the object again at once does not revive it, so
  // never stays 0 through eight more steps.
  witness->object->SetActive(false);
  witness->object->SetActive(true);
  for (int i = 0; i < 8; ++i) Step();
  EXPECT_EQ(never, 0);
}

TEST_F(Objects, PosesSurviveANewParent) {
  auto a = Build(R"({ name = "a", position = { 1, 2, 3 }, rotation = 90, scale = 2, children = { { name = "b", position = { 1, 0, 0 } } } })");
  auto b = a->Child("b");
  // Scale, then turn, then shift: (1, 0, 0) times 2 is (2, 0, 0), turned by 90 degrees about z it
  // is (0, 2, 0), and added to (1, 2, 3) it gives (1, 4, 3). Without a parent these same numbers
  // must become the local pose.
  EXPECT_TRUE(Same(b->transform.Position(), Vec3(1, 4, 3)));
  b->SetParent(nullptr);
  EXPECT_TRUE(Same(b->transform.LocalPosition(), Vec3(1, 4, 3)));
  EXPECT_NEAR(b->transform.LocalEuler().z, 90, 0.001);
}

TEST(LuaData, ScriptsCanNeitherLoopForEverNorReachOut) {
  Services services;
  // An endless loop, three calls that scripts are denied, and a table that contains itself, which
  // has no finite form as data. Each has to give none and a message.
  for (const char* text : {"while true do end", "return os.time()", "return io.open('x')", "return load('1')",
                           "local t = {} t.t = t return t"}) {
    std::string error;
    EXPECT_TRUE(RunLua(text, "test", &error).IsNone());
    EXPECT_NE(error, "") << text;
  }
}

TEST(LuaData, AnIncludedFileIsReadAnewOnceItHasChanged) {
  Services services;
  ScratchFolder folder;
  std::string error;
  // The included file returns a function, which is called with 2: 2 * 10 is 20, and after the
  // change 2 + 10 is 12. The second read, with nothing changed, must agree with the first.
  auto read = [&] { return RunLua("return include 'area/made.lua' (2)", "test", &error).Number(); };
  folder.Write("area/made.lua", "return function(n) return n * 10 end");
  Files::AddRoot(folder);
  EXPECT_EQ(read(), 20);
  EXPECT_EQ(read(), 20);
  folder.Write("area/made.lua", "return function(n) return n + 10 end");
  EXPECT_EQ(read(), 12);
  // n is a number, so indexing it fails on the second line of the included file. The message must
  // name that file and line, not the script that included it.
  folder.Write("area/made.lua", "local n = 1\nreturn function() return n.n.n end");
  read();
  EXPECT_NE(error.find("area/made.lua:2:"), error.npos) << error;
}

// With few names a table looks through them, with many it knows where each lies.
TEST(Data, ATableOfAnySizeFindsItsNamesAndKeepsTheirOrder) {
  for (int count : {5, 32, 33, 34, 200}) {
    Data table = Data::Table();
    auto name = [](int i) { return "Story." + std::to_string(i); };
    for (int i = 0; i < count; ++i) table.Set(name(i), i);
    // A copy taken before the edits. It must keep its old values, so writing to one table may not
    // show in the other.
    const Data before = table;
    table.Remove(name(2));
    table.Set(name(4), "four");
    table.Set("last", true);
    EXPECT_TRUE(table[name(2)].IsNone());
    EXPECT_EQ(table[name(3)].Number(), 3);
    EXPECT_EQ(table[name(4)].Text(), "four");
    EXPECT_EQ(table[name(count - 1)].IsNone(), false);
    // One name removed and one added leave the count as it was, and the new one stands at the end.
    EXPECT_EQ(table.Named().size(), size_t(count));
    EXPECT_EQ(table.Named().back().first, "last");
    EXPECT_EQ(before[name(2)].Number(), 2);
    EXPECT_EQ(before[name(4)].Number(), 4);

    std::string error;
    const Data again = FromJson(ToJson(table), &error);
    for (auto& [key, value] : table.Named()) EXPECT_EQ(ToJson(again[key]), ToJson(value)) << key;
    EXPECT_EQ(again.Named().size(), table.Named().size());
  }
}
