/*
 * Checks contacts between 3D colliders, first as events over time and then as bare geometry. Two
 * small components serve the tests: one writes down the contacts it hears, the other moves its
 * object a little in each fixed step. The world's fixed step runs before the triggers, so contacts
 * are judged at the new places.
 */
#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/physics/Collider3D.h"
#include "tests/Build.h"

using namespace engine;

// Keeps the contacts as a string: a plus and the other's name on entering, a dot for staying, a
// minus on leaving. With hidesAtTouch the object switches itself off inside the callback, as a
// spell does that is used up by its hit.
struct Skin : Component, ContactHandler3D {
  std::string heard;
  bool hidesAtTouch = false;
  void OnTriggerEnter3D(const Contact3D& c) override {
    heard += "+" + c.other->object->Name();
    if (hidesAtTouch) object->SetActive(false);
  }
  void OnTriggerStay3D(const Contact3D&) override { heard += "."; }
  void OnTriggerExit3D(const Contact3D&) override { heard += "-"; }
  template <class V> static void Describe(V& v) { FIELDS(hidesAtTouch); }
};
// Registers the type under its name before the tests run, so that the texts given to Build can ask
// for it.
static const Known<Skin> known("Skin");

struct Flies : Component {
  void OnFixedStep() override { object->transform.SetPosition(object->transform.Position() - Vec3{0, 0, 0.1f}); }
  template <class V> static void Describe(V&) {}
};
static const Known<Flies> knownFlies("Flies");

class InSpace : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  void Step(int times) {
    while (times-- > 0)
      Time::Advance(), Use<World>().Start(), Use<World>().FixedStep(), Use<Triggers3D>().Step(), Use<World>().Free();
  }
};

TEST_F(InSpace, ASpellHurtsAlsoWhenItIsUsedUpByTheTouch) {
  auto player =
      Build("{ name = 'player', position = { 0, 0, -3 }, Skin = {}, Collider3D = { radius = 0.4, height = 2 } }");
  auto spell = Build(
      "{ name = 'spell', position = { 0, 0.9, 3 }, Skin = { hidesAtTouch = true }, Collider3D = { radius = 0.2 }, "
      "Flies = {} }");
  // After 50 steps of 0.1 the spell is at z = -2, still 1 away from the player, while the radii
  // add up to 0.6. The touch falls within the next ten steps, and the player hears enter, stay and
  // leave once each although the spell hid itself on entering.
  Step(50);
  EXPECT_EQ(player->Get<Skin>()->heard, "");
  Step(10);
  EXPECT_EQ(player->Get<Skin>()->heard, "+spell.-");
  spell->transform.SetPosition({0, 0, -3.2f}), spell->SetActive(true);
  Step(1);
  EXPECT_EQ(player->Get<Skin>()->heard, "+spell.-+spell.") << "taken from its pool again it is a new one";
}

TEST_F(InSpace, ShapesMeetWhereTheyAre) {
  // Pairs just inside and just outside. Spheres of radius 1 offset by 1.5 and 1.5 are 2.12 apart
  // and miss, though their bounding boxes overlap. A ball at 1.3 is 0.42 from the box's corner and
  // touches with radius 0.5; at 1.4 it is 0.57 away. The height of a capsule includes its round
  // ends.
  struct { const char *a, *b; bool touch; } cases[] = {
      {"radius = 1", "radius = 1, offset = { 1.9, 0, 0 }", true},
      {"radius = 1", "radius = 1, offset = { 1.5, 1.5, 0 }", false},
      {"box = { 2, 2, 2 }", "radius = 0.5, offset = { 1.3, 1.3, 0 }", true},
      {"box = { 2, 2, 2 }", "radius = 0.5, offset = { 1.4, 1.4, 0 }", false},
      {"radius = 0.5, height = 4", "radius = 0.5, offset = { 0.9, 1.5, 0 }", true},
      {"radius = 0.5, height = 4", "radius = 0.5, offset = { 0, 2.6, 0 }", false},
      {"box = { 4, 0.2, 4 }", "box = { 1, 1, 1 }, offset = { 2.4, 0.5, 2.4 }", true},
      {"box = { 4, 0.2, 4 }", "box = { 1, 1, 1 }, offset = { 2.4, 0.7, 2.4 }", false},
  };
  for (auto& c : cases) {
    auto a = Build(std::string("{ Collider3D = { ") + c.a + " } }"),
         b = Build(std::string("{ Collider3D = { ") + c.b + " } }");
    EXPECT_EQ(a->Get<Collider3D>()->Touches(*b->Get<Collider3D>()), c.touch) << c.a << " and " << c.b;
    // Asked the other way round too, since the answer may not depend on which shape is asked.
    EXPECT_EQ(b->Get<Collider3D>()->Touches(*a->Get<Collider3D>()), c.touch) << c.b << " and " << c.a;
  }
}
