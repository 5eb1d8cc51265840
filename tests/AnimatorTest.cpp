/*
 * Runs animator rigs, written as Lua text, on a small tree of objects and checks the pose, the
 * state and the calls that come out. Build turns a rig into an object, Steps moves it on frame by
 * frame, and Fighter writes down what the clips call. Numbers of steps matter: the first step
 * after a state begins shows it at its start, so half a second takes 31 steps. Poses are measured
 * from the rest pose, with Body at y = 2 and Arm turned by 10 degrees.
 */
#include <gtest/gtest.h>

#include "engine/animation/Animator.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"

using namespace engine;

// Hears what the clips call.
struct Fighter : Component {
  std::string heard;
  std::vector<int> numbers;
  void Strike(int number) { numbers.push_back(number); }
  void Say(std::string word) { heard += word + " "; }
  // A rig can call Strike and Say by name because they stand here. Sing doesn't, and the last test
  // relies on that.
  template <class V> static void Describe(V& v) { OPERATIONS(Strike, Say); }
};
static const Known<Fighter> known("TestFighter");

class AnimatorTest : public testing::Test {
 protected:
  // Declared first, so it is destroyed last, after the references below.
  Services services;
  Ref<Object> thing;
  Ref<Animator> animator;
  Ref<Fighter> fighter;

  // A fighter with a body and an arm, moved by a rig.
  void Build(const std::string& rig) {
    std::string error;
    // The rig is pasted in as Lua source, not as a string, so it may hold functions and call(...)
    // expressions.
    Data data = RunLua(R"(return { name = "thing", TestFighter = {}, Animator = { rig = )" + rig + R"( }, children = {
      { name = "Body", position = { 1, 2 }, SpriteRenderer = {}, children = { { name = "Arm", rotation = 10, SpriteRenderer = { color = "#ffffff80" } } } } } })",
                       "test", &error);
    EXPECT_EQ(error, "");
    thing = Blueprint::Build(data, "test");
    animator = thing->Get<Animator>(), fighter = thing->Get<Fighter>();
  }
  void Steps(int count) {
    for (int i = 0; i < count; ++i) StepFrame();
  }
  // Empties the record as well, so each check sees just what was said since the one before.
  std::string Heard() { return std::exchange(fighter->heard, {}); }
  Transform& Part(const std::string& path) { return thing->Child(path)->transform; }
};

TEST_F(AnimatorTest, AFastClipMakesEachCallOnceAndInOrder) {
  Build(R"({ states = { Idle = { clip = { length = 2, events = (function()
    local events = {}
    for i = 1, 60 do events[2 * i - 1], events[2 * i] = i / 30, call("Strike", i) end
    return events
  end)() } } } })");
  // A step now covers 7/60 s, about 0.117 s, while the calls lie 1/30 s apart, so three or four
  // fall due at once. The clip doesn't loop: its 2 s are over after some 18 steps, and the
  // remaining steps must add no calls.
  animator->speed = 7;
  Steps(60);
  ASSERT_EQ(fighter->numbers.size(), 60u);
  for (int i = 0; i < 60; ++i) EXPECT_EQ(fighter->numbers[size_t(i)], i + 1);
}

static const char* kFight = R"({ parameters = { "Attack", "Stagger", Block = false },
  states = {
    Idle = { tag = "Idle", loop = true, clip = { length = 1, tracks = { Body = { y = { 0, 0, 0.5, 1, 1, 0 } } } } },
    Attack = { clip = { tracks = { Arm = { rotation = { 0, 0, 0.5, 60, "Linear", 1, 0, "Linear" }, alpha = { 0, 0.5 } } }, events = { 0.4, call("Say", "hit") } },
               leave = { call("Say", "over") } },
    Stagger = { clip = { length = 0.5 } },
    Block = { clip = { length = 0.1, events = { 0, call("Say", "up") } }, leave = call("Say", "down") } },
  transitions = { { on = "Stagger", to = "Stagger" }, { on = "Attack", to = "Attack" }, { on = "Block", to = "Block" },
                  { from = "Block", off = "Block", to = "Idle" }, { from = "Attack", to = "Idle" }, { from = "Stagger", to = "Idle" } } })";

TEST_F(AnimatorTest, AClipThatIsCutShortLeavesNothingBehind) {
  Build(kFight);
  Steps(1);
  EXPECT_EQ(animator->Tag(), "Idle");
  animator->SetTrigger("Attack");
  Steps(31);
  // Rotation adds to the rest pose: 10 + 60 degrees after half a second. Alpha multiplies: 0x80 is
  // about 0.5, and half of that is 0.25.
  EXPECT_NEAR(Part("Body/Arm").LocalEuler().z, 70, 0.01);
  EXPECT_NEAR(thing->Child("Body/Arm")->Get<SpriteRenderer>()->color.a, 0.25, 0.01);
  // Attack has no track for Body, so Body stands at its rest height, though Idle has one.
  EXPECT_EQ(Part("Body").LocalPosition().y, 2);
  animator->SetTrigger("Stagger");
  Steps(1);
  // The call at 0.4 s was made before the cut, and leaving the state makes its own call even
  // though the clip didn't reach its end.
  EXPECT_EQ(Heard(), "hit over ");
  EXPECT_NEAR(Part("Body/Arm").LocalEuler().z, 10, 0.01);
  EXPECT_EQ(animator->State(), "Stagger");
  Steps(30);
  EXPECT_EQ(animator->State(), "Idle");
}

TEST_F(AnimatorTest, HidingEndsAStateAndDropsTriggersButKeepsSwitches) {
  Build(kFight);
  animator->SetTrigger("Attack");
  Steps(2);
  animator->SetTrigger("Stagger");
  thing->SetActive(false);
  EXPECT_EQ(Heard(), "over ");
  // Attack stands before Block in the transitions, so a trigger that outlived the hiding would
  // win, and the state below would not be Block.
  animator->SetTrigger("Attack");
  animator->SetBool("Block", true);
  Steps(2);
  thing->SetActive(true);
  Steps(1);
  EXPECT_EQ(animator->State(), "Block");
  Steps(30);
  EXPECT_EQ(Heard(), "up ");  // a switch doesn't lead in again and again
  animator->SetBool("Block", false);
  Steps(1);
  EXPECT_EQ(Heard(), "down ");
  Destroy(thing);  // and now nobody listens
}

TEST_F(AnimatorTest, PausedOrSwitchedOffItKeepsItsPose) {
  Build(kFight);
  Steps(31);
  EXPECT_NEAR(Part("Body").LocalPosition().y, 3, 0.001);
  animator->speed = 0;
  // At speed 0 no transition is taken, but the trigger stays set. It also outlives switching the
  // animator off and on, and leads to Attack at the end; hiding the object would have dropped it.
  animator->SetTrigger("Attack");
  Steps(10);
  EXPECT_EQ(animator->Tag(), "Idle");
  animator->speed = 1;
  animator->SetEnabled(false);
  Steps(10);
  EXPECT_NEAR(Part("Body").LocalPosition().y, 3, 0.001);
  animator->SetEnabled(true);
  Steps(1);
  EXPECT_EQ(animator->State(), "Attack");
}

TEST_F(AnimatorTest, LayersShareTriggersAndBlendTheirPoses) {
  Build(R"({ parameters = { "Go" },
    states = { Idle = {}, Up = { clip = { tracks = { Body = { y = 4 } } } } }, transitions = { { on = "Go", to = "Up", blend = 1 } },
    layers = { { states = { Idle = {}, Turned = { clip = { tracks = { Arm = { rotation = 90 } } } } }, transitions = { { on = "Go", to = "Turned" } } } } })");
  Steps(1);
  animator->SetTrigger("Go");
  Steps(31);
  // Half of the one-second blend has passed: 2 + 4 / 2. The second layer's transition names no
  // blend and is already at its full 10 + 90.
  EXPECT_NEAR(Part("Body").LocalPosition().y, 4, 0.01);
  EXPECT_NEAR(Part("Body/Arm").LocalEuler().z, 100, 0.01);
  // An arm that is cut off is its own master.
  Ref<Object> arm = thing->Child("Body/Arm");
  arm->SetParent(nullptr);
  arm->transform.SetLocalEuler({0, 0, 33});
  Steps(40);
  EXPECT_NEAR(arm->transform.LocalEuler().z, 33, 0.01);
  EXPECT_NEAR(Part("Body").LocalPosition().y, 6, 0.01);
  Destroy(arm);
}

TEST_F(AnimatorTest, ARowOfClipsKeepsItsTime) {
  Build(R"({ first = "A", states = { A = { clip = { length = 0.11 } }, B = { clip = { length = 0.11, events = { 0.11, call("Strike", 1) } } } },
    transitions = { { from = "A", to = "B" }, { from = "B", to = "A" } } })");
  // 132 steps are 2.2 s, or 20 clips of 0.11 s, ten of them B. A clip lasts 6.6 steps; if each
  // change waited for a whole step, a clip would take 7 and only 18 would fit, so the remainder
  // must carry over.
  Steps(1 + 66 * 2);
  EXPECT_EQ(fighter->numbers.size(), 10u);
}

TEST_F(AnimatorTest, WrongNamesAreReported) {
  Build(R"({ parameters = { "Attack" }, states = { Idle = { clip = { tracks = { Leg = { y = 1 }, Body = { rotatoin = 1, x = { 0, 0, "OutCubik" } } },
      events = { 0.1, call("Sing") } } }, Lost = { clip = "nowhere" } },
    transitions = { { on = "Atack", to = "Idle" }, { from = "Idle", to = "Attack" } } })");
  std::vector<std::string> lines;
  // Cuts off the beginning that the lines share. Those with .itself concern the built object,
  // which has no Leg and nothing that knows Sing; the others can be told from the rig alone.
  for (auto& problem : Problems::All())
    lines.push_back(problem.Line().substr(std::string("test: thing.Animator.rig").size()));
  EXPECT_EQ(lines, (std::vector<std::string>{
      ".states.Idle.Body.rotatoin: is nothing that a clip can move",
      ".states.Idle.Body.x: knows no \"OutCubik\"",
      ".states.Lost: finds no clip \"nowhere\"",
      ".transitions.1: waits for \"Atack\", which is no parameter",
      ".transitions.2: leads to no state \"Attack\"",
      ": has no way to the state Lost",
      ".itself: moves \"Leg\", which is not there",
      ".itself.Idle: calls Sing, which nothing on thing knows"}));
}
