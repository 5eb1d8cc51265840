/*
 * Tests the flat physics: lines and pointers that look for colliders, triggers and collisions that
 * report meetings, and bodies that fall, roll and turn. Scenes are built from Lua text and moved
 * on by the fixture's Step, while Feeler writes what it is told into a string that a test reads
 * and empties. Depth is ignored when bodies touch, but it matters wherever a camera or an eye
 * point is involved.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/physics/Joints2D.h"
#include "engine/physics/Physics2D.h"
#include "tests/Build.h"

using namespace engine;

// Notes each message as a mark and a name: + for entering a trigger, - for leaving it, ! for the
// start of a collision. A partner that no longer exists is written as "?".
struct Feeler : Component, ContactHandler2D {
  std::string heard;
  bool bites = false;  // destroys what it meets
  void OnTriggerEnter2D(const Contact2D& c) override {
    heard += "+" + (c.other ? c.other->object->Name() : "?");
    if (bites && c.other) Destroy(c.other->object);
  }
  void OnTriggerExit2D(const Contact2D& c) override { heard += "-" + (c.other ? c.other->object->Name() : "?"); }
  void OnCollisionBegin2D(const Contact2D& c) override { heard += "!" + c.other->object->Name(); }
  template <class V> static void Describe(V& v) { FIELDS(bites); }
};
static const Known<Feeler> known("Feeler");

class Physics : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  void Step(int times = 1) {
    // Physics comes after the starts and the fixed step, and Free last, so what a handler destroys
    // is still there until the contacts have been told.
    while (times-- > 0)
      Time::Advance(), Use<World>().Start(), Use<World>().FixedStep(), Use<Physics2D>().Step(), Use<World>().Free();
  }
  static std::string Names(const std::vector<Hit2D>& hits) {
    std::string names;
    for (auto& hit : hits) names += hit.collider->object->Name();
    return names;
  }
  // Reading also empties the string, so messages gather from one reading to the next, over several
  // steps if need be.
  std::string Heard(Ref<Object> of) { return std::exchange(of->Get<Feeler>()->heard, ""); }
};

TEST_F(Physics, LinesFindAllThatTheyTouchNearestFirst) {
  Build(R"({ name = "far", position = { 5, 0, 90 }, Collider2D = { radius = 1 } })");
  Build(R"({ name = "big", Collider2D = { box = { 40, 40 } } })");
  Build(R"({ name = "off", Collider2D = { box = { 4, 4 }, enabled = false } })");
  Build(R"({ name = "flat", scale = 0, Collider2D = { box = { 4, 4 } } })");
  // A mirrored, turned parent. A corner (x, y) of the hook is scaled to (-3x, 0.5y), turned to
  // (-0.5y, -3x) and moved to (2 - 0.5y, -3x), so the shape spans 1 to 2 across and -3 to 0 in
  // height. The line at -0.5 thus crosses it from 1 to 2.
  Build(R"({ name = "turned", position = { 2, 0 }, scale = { -3, 0.5, 1 }, rotation = 90, children = {
    { name = "hook", Collider2D = { paths = { { { 0, 0 }, { 1, 0 }, { 1, 2 }, { 0, 2 } } } } } } })");
  auto hits = LineCast({{0, -0.5f}, {6, -0.5f}});
  ASSERT_EQ(Names(hits), "bighookfar");  // the big one contains both ends
  // The line starts and ends inside the big box, so its own ends stand in for entry and exit. The
  // disabled collider and the one scaled to nothing are not found.
  EXPECT_NEAR(hits[0].enter.x, 0, 1e-4); EXPECT_NEAR(hits[0].exit.x, 6, 1e-4);
  EXPECT_NEAR(hits[1].enter.x, 1, 1e-4); EXPECT_NEAR(hits[1].exit.x, 2, 1e-4);
  EXPECT_EQ(Names(LineCast({{0, -0.5f}, {6, -0.5f}}, Layers(Layer::Flesh))), "");
  // As an eye sees it: what lies far off to the side is covered by a blade close to the middle.
  hits = LineCast({{0.16f, -0.1f}, {0.16f, 0.1f}, Vec3{0, 0, -3}});
  EXPECT_EQ(Names(hits), "bigfar");
}

TEST_F(Physics, PointersFindWhatIsSeenInFront) {
  Build(R"({ name = "eye", tag = "MainCamera", position = { 0, 0, -3 }, Camera = {} })");
  Build(R"({ name = "near", position = { 0, 0, 0 }, Collider2D = { box = { 1, 1 } } })");
  Build(R"({ name = "wall", position = { 0, 0, 3 }, Collider2D = { box = { 3, 3 } } })");
  Build(R"({ name = "side", position = { 4, 0, 3 }, rotation = { 0, 90, 0 }, Collider2D = { box = { 4, 4 } } })");
  Ref<Camera> eye = Camera::Main();
  auto at = [&](Vec3 p) {
    Ref<Collider2D> found = PointCast(*eye, eye->WorldToScreen(p));
    return found ? found->object->Name() : "";
  };
  EXPECT_EQ(at({0.4f, 0, 0}), "near");
  // On its way to the wall this ray passes the near box's plane at 1.4 * 3 / 6 = 0.7, beyond its
  // edge at 0.5. The wall itself reaches to 1.5, so 2.2 below finds nothing.
  EXPECT_EQ(at({1.4f, 0, 3}), "wall");     // further away it looks smaller
  EXPECT_EQ(at({2.2f, 0, 3}), "");
  EXPECT_EQ(at({4, 0.5f, 2.5f}), "side");  // seen from the edge it still has a face
  // The filter passes over the nearest collider, and the search must go on to the one behind it
  // instead of giving up.
  EXPECT_EQ(
      PointCast(*eye, eye->WorldToScreen({}), kAllLayers, [](Collider2D& c) { return c.object->Name() != "near"; })
          ->object->Name(),
      "wall");
  // The nearest collider is 3 away from the eye, so a reach of 2 ends short of it.
  EXPECT_EQ(RayCast(*eye, eye->WorldToScreen({}), kAllLayers, 2), nullptr);
}

TEST_F(Physics, TriggersTellBothSidesOfEachMeeting) {
  auto blade = Build(R"({ name = "blade", Feeler = {}, Body2D = {}, Collider2D = { box = { 1, 1 }, isTrigger = true } })");
  auto arm = Build(R"({ name = "arm", position = { 3, 0, 8 }, Feeler = {}, Body2D = {}, Collider2D = { radius = 0.5 } })");
  Build(R"({ name = "ghost", Collider2D = { box = { 1, 1 } } })");  // the blade's body is enough for both
  Step();
  EXPECT_EQ(Heard(blade), "+ghost");
  // The blade now spans 2 to 3 and the arm begins at 2.5, so they overlap in the plane although
  // the arm lies 8 deeper. Three steps must still give one entry, not three.
  blade->transform.SetPosition({2.5f, 0, 0});
  Step(3);
  EXPECT_EQ(Heard(blade), "-ghost+arm"); EXPECT_EQ(Heard(arm), "+blade");
  auto collider = arm->Get<Collider2D>();
  // Switched off and on between two steps, the collider counts as a new one: the old meeting ends
  // and another begins. New paths further down do the same.
  collider->SetEnabled(false), collider->SetEnabled(true);
  Step();
  EXPECT_EQ(Heard(blade), "-arm+arm");
  blade->Get<Collider2D>()->SetPaths({{{-1, -1}, {1, -1}, {0, 1}}});
  Step(2);
  // Two pairs, because the arm was not read after its collider was switched: one comes from that
  // and one from the new paths.
  EXPECT_EQ(Heard(arm), "-blade+blade-blade+blade");
  arm->SetActive(false);
  Step();
  // The blade hears of the parting, but the hidden arm hears nothing itself.
  EXPECT_EQ(Heard(blade), "-arm+arm-arm"); EXPECT_EQ(Heard(arm), "");
}

TEST_F(Physics, ADeepTriggerTouchesWhatItCovers) {
  Build(R"({ name = "eye", tag = "MainCamera", position = { 0, 0, -3 }, Camera = {} })");
  // Seen from the eye at -3, the slash at (1, 0, 0) covers what lies around x = 2 at depth 3,
  // since that is twice as far. So it meets "covered" and not "beside", which has the same x as
  // the slash but appears at 0.5.
  auto slash = Build(R"({ name = "slash", position = { 1, 0 }, Feeler = {}, Collider2D = { box = { 0.2, 0.2 }, isTrigger = true, deep = true } })");
  Build(R"({ name = "beside", position = { 1, 0, 3 }, Body2D = {}, Collider2D = { box = { 0.5, 0.5 } } })");
  auto covered = Build(R"({ name = "covered", position = { 2, 0, 3 }, Body2D = {}, Collider2D = { box = { 0.5, 0.5 } } })");
  Step(2);
  EXPECT_EQ(Heard(slash), "+covered");
  covered->transform.SetPosition({3, 0, 3});
  Step();
  EXPECT_EQ(Heard(slash), "-covered");
}

TEST_F(Physics, AHandlerMayDestroyWhatItMeets) {
  // The mouth and the flies all destroy what they meet, so objects vanish while contacts are still
  // being reported. How many flies the mouth hears of is left open; just the first entry is
  // compared.
  auto mouth = Build(R"({ name = "mouth", Feeler = { bites = true }, Body2D = {}, Collider2D = { box = { 9, 9 }, isTrigger = true } })");
  for (int i = 0; i < 3; ++i) Build(R"({ name = "fly", Feeler = { bites = true }, Collider2D = { radius = 0.1 } })");
  Step(2);
  EXPECT_EQ(Heard(mouth).substr(0, 4), "+fly");
}

TEST_F(Physics, AStoneRollsOffARamp) {
  Build(R"({ name = "ramp", Collider2D = { paths = { { { -4, 2 }, { -4, 0 }, { 2, 0 }, { -1, 0.8 } } } } })");
  auto floor = Build(R"({ name = "floor", position = { 0, -3 }, Collider2D = { box = { 40, 1 } } })");
  auto stone = Build(R"({ name = "stone", position = { -3, 2.3, 7 }, Feeler = {}, Collider2D = { radius = 0.3 }, Body2D = { type = "dynamic" } })");
  Step(240);
  // The floor's top is at -3 + 0.5 = -2.5, and with the radius of 0.3 the stone rests at -2.2. Its
  // depth of 7 must come through the physics unchanged.
  EXPECT_GT(stone->transform.Position().x, 2); EXPECT_NEAR(stone->transform.Position().y, -2.2f, 0.02f);
  EXPECT_FLOAT_EQ(stone->transform.Position().z, 7);
  EXPECT_EQ(Heard(stone), "!ramp!floor");
  // A stone at rest has to notice that its support is gone and fall again.
  Destroy(floor);
  Step(30);
  EXPECT_LT(stone->transform.Position().y, -3);
}

TEST_F(Physics, AMotorTurnsItsHinge) {
  auto fan = Build(R"({ name = "fan", Collider2D = { box = { 2, 0.2 } }, Body2D = { type = "dynamic" }, Hinge2D = { motorSpeed = 90, motorTorque = 50 } })");
  Step(60);
  // 90 degrees a second over 60 steps is a quarter turn. The hinge must also hold the fan in place
  // against its weight.
  EXPECT_NEAR(fan->transform.Euler().z, 90, 3);
  EXPECT_LT(Length(fan->transform.Position()), 0.01f);
}

TEST_F(Physics, ScrapsAndSpikesNeverStopTheGame) {
  // Shapes that enclose next to nothing: three points on one line, three in the same spot, a
  // sliver 5 long and 0.0002 high, and two points alone. Building and stepping them must not bring
  // the game down.
  for (auto shape : {"{ 0, 0 }, { 1, 0 }, { 2, 0 }", "{ 0, 0 }, { 0, 0 }, { 0, 0 }",
                     "{ 0, 0 }, { 5, 0.0001 }, { 0, 0.0002 }", "{ 0, 0 }, { 1, 0 }"})
    Build(std::string("{ name = 'scrap', Collider2D = { paths = { { ") + shape +
          " } } }, Body2D = { type = 'dynamic' } }");
  Build(R"({ name = "floor", position = { 0, -1 }, Collider2D = { box = { 9, 1 } } })");
  Step(60);
  // The floor's middle is at -1, so the scrap that Find returns was not held up by it: its body
  // still falls, though it has no usable shape.
  EXPECT_LT(Find("scrap")->transform.Position().y, -1);
}
