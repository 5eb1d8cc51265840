/*
 * Cuts hanging sheets with the blade and checks the pieces, the blows and what a slash does to the
 * player's streak and energy. Slash calls the cutting code directly, while Mouse plays a drag
 * through the pointer and the Blade prefab; blade.Cut stands for a key. Victim counts the blows
 * that reach a part through its TriggerHandler. What falls, is charged or is freed does so during
 * Step, so many checks need some frames first.
 */
#include <gtest/gtest.h>

#include "engine/audio/Audio.h"
#include "engine/core/Files.h"
#include "engine/core/PolygonCut.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/physics/Physics2D.h"
#include "game/combat/Kerfline.h"
#include "game/combat/SceneData.h"
#include "game/combat/ShardoDragToSlice.h"
#include "game/combat/SlicedObjectSettings.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/combat/TriggerHandler.h"
#include "game/core/PlayerData.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

// A part that remembers its blows, and may take revenge on others.
struct Victim : Component {
  int hits = 0;
  float damage = 0;
  Ref<Object> victim;
  // Needs a TriggerHandler on the same object, as the sheets below have.
  void OnCreated() override { object->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &Victim::Hit); }
  // Destroys its victim in the middle of a slash, while the blade may still have that one to deal
  // with.
  void Hit(const Blow& blow) { ++hits, damage = blow.damage, Destroy(victim); }
  template <class V> static void Describe(V&) {}
};
static const Known<Victim> victim("Victim");

class BladeTest : public testing::Test {
 protected:
  Services services;
  PlayerData& player = PlayerData::Instance();
  void SetUp() override {
    // Begins the clock anew, so that no test depends on the time used up by the one before.
    Time::Reset();
    Files::AddRoot("content");
    Build(R"({ name = "eye", tag = "MainCamera", position = { 0, 0, -3 }, Camera = {} })");
    Build(R"({ prefab = "combat/Blade" })");
    Step();
  }
  // A hanging sheet, two wide and two high.
  static Ref<Object> Sheet(const std::string& more = "") {
    // The text in more goes into the table as it is and must end with a comma. The tag and the
    // body are filled in only when more doesn't name them, since a later entry of the same key
    // would replace the given one.
    return Build(
        "{ name = 'sheet', SpriteRenderer = {}, Collider2D = { box = { 2, 2 } }, TriggerHandler = {}, Victim = {}, " +
        more + (more.find("tag") == more.npos ? "tag = 'Slice', " : "") +
        (more.find("Body2D") == more.npos ? "Body2D = {}" : "") + "}");
  }
  static Kerfline::Infos Slash(Vec3 from, Vec3 to) {
    Kerfline::Infos cut;
    Kerfline::CustomizedSliceAllSprites({from, to}, cut, "Slice", {});
    return cut;
  }
  void Step(int times = 1) {
    while (times-- > 0) {
      Time::Advance();
      auto& world = Use<World>();
      // Physics runs after the fixed step and before the frame, so components see the new
      // positions in the same step. What was destroyed is freed last.
      world.Start(), world.FixedStep(), Use<Physics2D>().Step(), world.Frame(), world.Free();
    }
  }
  // One frame of the mouse, in pixels of the window.
  void Mouse(Vec2 at, bool held) {
    auto& main = Use<Pointers>().main;
    // pressed compares with the held of the frame before, so it has to be worked out before held
    // is overwritten. It is true for one step only.
    main.pressed = held && !main.held, main.held = held, main.position = at;
    if (main.pressed) main.from = at;
    Step();
    main.pressed = false;
  }
};

TEST_F(BladeTest, SmallPiecesFallAndLargeOnesStay) {
  auto sheet = Sheet();
  auto cut = Slash({-3, 0.5f, 0}, {3, 0.5f, 0});
  ASSERT_EQ(cut.size(), 1u);
  EXPECT_FALSE(sheet->IsActive());
  ASSERT_EQ(cut[0].ChildObjects.size(), 2u);
  // The cut at 0.5 leaves 2 x 1.5 below and 2 x 0.5 above: three quarters stay hanging, and one
  // quarter falls with a mass of 0.25.
  auto large = cut[0].ChildObjects[0], small = cut[0].ChildObjects[1];
  EXPECT_FALSE(large->Get<SlicedObjectSettings>()->isDrop);
  EXPECT_TRUE(small->Get<SlicedObjectSettings>()->isDrop);
  EXPECT_NEAR(small->Get<Body2D>()->mass, 0.25f, 1e-4);
  Step(60);
  EXPECT_EQ(large->transform.Position().y, 0);
  EXPECT_LT(small->transform.Position().y, -2);
  // Measured against the whole, half of what is left is small.
  cut = Slash({0, -3, 0}, {0.01f, 3, 0});
  ASSERT_EQ(cut.size(), 1u);
  for (auto& piece : cut[0].ChildObjects) EXPECT_TRUE(piece->Get<SlicedObjectSettings>()->isDrop);
  SlicesPoolManager::Instance().ResetAll();
  EXPECT_FALSE(large->IsActive());
}

TEST_F(BladeTest, OneHearsWhatFallsOutOfThePictureAndNotWhatWasCutOffBelowIt) {
  auto isHeard = [&](const std::string& height) {
    Build("{ position = { 0, " + height + ", 0 }, Collider2D = { box = { 1, 1 } }, Landing = {}, "
          "Body2D = { type = 'dynamic' } }");
    for (int frame = 0; frame < 90 && Audio::Playing().empty(); ++frame) Step();
    return !Audio::Playing().empty();
  };
  // The silent case goes first: after the other one a sound may still be playing, and this check
  // would take it for its own.
  EXPECT_FALSE(isHeard("-20"));
  EXPECT_TRUE(isHeard("0"));
}

TEST_F(BladeTest, WhatIsNotToBeCutIsStillHit) {
  auto inside = Sheet("tag = 'Untagged', "), nailed = Sheet("Body2D = { type = 'static' }, "),
       spared = Sheet("SlicedObjectSettings = { sliceable = false }, ");
  // Both ends lie inside the sheets, which reach from -1 to 1. A cut needs a line that goes right
  // through, but a blow doesn't.
  EXPECT_TRUE(Slash({-0.5f, 0, 0}, {0.5f, 0, 0}).empty()) << "the blade never left the sheets";
  EXPECT_EQ(inside->Get<Victim>()->hits, 1);
  EXPECT_EQ(nailed->Get<Victim>()->hits, 0);
  // No step lies between this slash and the first, so both belong to one frame.
  auto cut = Slash({-2, 0, 0}, {2, 0, 0});
  EXPECT_EQ(inside->Get<Victim>()->hits, 1) << "two blades in one frame are one blow";
  ASSERT_EQ(cut.size(), 1u);
  // sliceable = false doesn't keep the sheet itself from being cut. It passes to the pieces, which
  // the next slash leaves whole.
  EXPECT_EQ(cut[0].SlicedObject, spared);
  EXPECT_TRUE(Slash({0, -3, 0}, {0, 3, 0}).empty()) << "its pieces are spared";
}

TEST_F(BladeTest, ManyAreHitAtOnceAndOneMayTakeAnotherAlong) {
  std::vector<Ref<Object>> sheets;
  for (int i = 0; i < 40; ++i) sheets.push_back(Sheet());
  // Every even sheet takes the next one with it when it is hit. All 40 lie under the blade, but 20
  // vanish during the slash and must be passed over.
  for (int i = 0; i < 40; i += 2) sheets[size_t(i)]->Get<Victim>()->victim = sheets[size_t(i + 1)];
  EXPECT_EQ(Slash({-2, 0, 0}, {2, 0.1f, 0}).size(), 20u);
}

TEST_F(BladeTest, AFullPoolGivesItsOldestPieces) {
  for (int i = 0; i < 130; ++i) Sheet();
  // 130 sheets give 260 pieces, 20 more than the pool holds, so the first ones are taken back
  // within the same slash.
  auto cut = Slash({-2, 0, 0}, {2, 0.1f, 0});
  EXPECT_EQ(cut.size(), 130u);
  for (int i = 0; i < 8; ++i) Slash({-2, float(i) * 0.2f - 0.7f, 0}, {2, float(i) * 0.2f - 0.7f, 0});
  Step(10);
  EXPECT_EQ(AllOf<SlicedSprite>().size(), 241u) << "240 pieces and what they are copied from";
}

TEST_F(BladeTest, PiecesThatWentWithAMonsterAreMadeAnew) {
  auto monster = Create("monster");
  for (int i = 0; i < 5; ++i) Sheet()->SetParent(monster);
  // The large pieces stay on the monster and are destroyed with it; the small ones fall away from
  // it. That makes 241 - 5 = 236.
  EXPECT_EQ(Slash({-2, 0.5f, 0}, {2, 0.5f, 0}).size(), 5u);
  Destroy(monster);
  Step();
  EXPECT_EQ(AllOf<SlicedSprite>().size(), 236u) << "five large pieces hung on it";
  SlicesPoolManager::Instance().ResetAll();
  EXPECT_EQ(AllOf<SlicedSprite>().size(), 241u);
  // 121 sheets need 242 pieces, just more than the pool has, so the pieces made anew are put to
  // use and the oldest are taken again.
  for (int i = 0; i < 121; ++i) Sheet();
  EXPECT_EQ(Slash({-2, 0, 0}, {2, 0.1f, 0}).size(), 121u);
}

TEST_F(BladeTest, ExplosionsLeaveNothingWhole) {
  auto sheet = Sheet();
  Kerfline::ExplodeSprite(sheet, 3, 20);
  float area = 0;
  int pieces = 0;
  for (auto& piece : AllOf<SlicedSprite>())
    if (piece->IsRunning()) area += PolygonCut::GetArea(piece->object->Get<Collider2D>()->Paths()[0]), ++pieces;
  EXPECT_GE(pieces, 3);
  EXPECT_NEAR(area, 4, 4e-3);
}

TEST_F(BladeTest, ADragIsASlashAndOnlyAFreshPressBeginsOne) {
  auto sheet = Sheet("tag = 'Untagged', ");
  Vec2 left{100, 360}, right{1180, 360};
  auto hits = [&] { return std::exchange(sheet->Get<Victim>()->hits, 0); };
  player.isMenuOn = true;
  // The press falls into the time of the menu. Dragging on after it has closed must not start a
  // slash, since that takes a new press.
  Mouse(left, true);
  player.isMenuOn = false;
  Mouse(right, true);
  Mouse(right, false);
  EXPECT_EQ(hits(), 0) << "the finger was down before the menu closed";
  Mouse(left, true);
  EXPECT_TRUE(player.isAiming);
  Mouse(right, true);
  // The drag is longer than a slash may be, so its range ends at the maximum.
  EXPECT_EQ(player.slash.curslashRange, player.slashMaxRange);
  Mouse(right, false);
  EXPECT_FALSE(player.isAiming);
  EXPECT_EQ(hits(), 1);
  EXPECT_NEAR(player.slash.SlashAngle, 90, 1e-3);
  Step(3);
  EXPECT_EQ(hits(), 0) << "the released slash touches what it has cut, but that is the same blow";
  // With manual mode off, pressing is enough to strike; the drag and the release after it add no
  // blow.
  player.SetBattle(true), player.SetAttackModeManual(false);
  Mouse({640, 360}, true);
  EXPECT_EQ(hits(), 1) << "each press is a slash";
  EXPECT_NEAR(player.slash.curslashRange, 1.6f, 1e-4);
  Mouse({660, 360}, true), Mouse({660, 360}, false);
  EXPECT_EQ(hits(), 0);
}

TEST_F(BladeTest, OneSlashIsOneStepOfTheStreak) {
  for (auto layer : {"Flesh", "Wood", "Metal"}) Sheet("tag = 'Untagged', layer = '" + std::string(layer) + "', ");
  auto touched = Sheet("tag = 'Untagged', layer = 'Flesh', ");
  touched->Get<TriggerHandler>()->enableTriggerDetection = true;
  player.SetBattle(true), player.SetAttackModeManual(true);
  // The line crosses four sheets, yet the streak may grow by one only.
  for (int slash = 1; slash <= 2; ++slash) {
    Mouse({300, 300}, true), Mouse({900, 400}, true), Mouse({900, 400}, false);
    Step(2);
    // Takes the sheet out of the slash and back in while detection is on. A second touch of the
    // same slash must not count as a second blow.
    for (float x : {50.f, 0.f}) touched->transform.SetPosition({x, 0, 0}), Step();  // as a wheel turns in it
    Step(10);
    EXPECT_EQ(player.SlashStreak, slash);
    EXPECT_EQ(touched->Get<Victim>()->hits, slash);
  }
  Mouse({600, 300}, true), Mouse({640, 300}, true), Mouse({640, 300}, false);
  Step(10);
  EXPECT_EQ(player.SlashStreak, 2) << "too short to count";
}

// What keys and pads do, who have nothing to draw a line with.
TEST_F(BladeTest, AKeyHitsCostsAndCountsLikeADrag) {
  Build("{ name = 'bar', Image = {}, EnergyBarController = { energyBar = 'bar' } }");
  auto& blade = *First<ShardoDragToSlice>();
  auto enemy = Sheet("tag = 'Untagged', layer = 'Flesh', "),
       wall = Sheet("tag = 'Untagged', Body2D = { type = 'static' }, ");
  EXPECT_TRUE(blade.CanCut(*enemy));
  EXPECT_FALSE(blade.CanCut(*wall)) << "no blade hits what is nailed down";
  // Fills up the energy and remembers the full amount for comparison.
  float full = player.currentEnergy = player.curMaxEnergy();
  blade.Cut(*enemy);
  Step(10);
  player.SetBattle(true), player.SetAttackModeManual(true);
  Step();
  EXPECT_EQ(player.currentEnergy, full) << "a cut on the way is charged in the next fight";
  // Forgets the blow from before the fight, so that hits and streak both count from 0.
  enemy->Get<Victim>()->hits = 0;
  for (int slash = 1; slash <= 3; ++slash) {
    blade.Cut(*enemy);
    Step(10);
    EXPECT_EQ(enemy->Get<Victim>()->hits, slash);
    EXPECT_EQ(player.SlashStreak, slash);
  }
  EXPECT_LT(player.currentEnergy, full);
}

// In a fight the length of a blow is its strength; a prop is cut where it is, and not what hangs beside it.
TEST_F(BladeTest, AKeyStrikesASmallPartAsHardAsALargeOne) {
  auto& blade = *First<ShardoDragToSlice>();
  auto finger = Build("{ name = 'finger', Collider2D = { box = { 0.2, 0.2 } }, TriggerHandler = {}, Body2D = {} }");
  blade.Cut(*finger);
  // Outside a fight the range stays close to the 0.2 of the finger, while in a fight it exceeds 2
  // for the same target.
  EXPECT_LT(player.slash.curslashRange, 0.3f);
  player.SetBattle(true);
  blade.Cut(*finger);
  EXPECT_GT(player.slash.curslashRange, 2);
}

// One thumb lowers the shield while the other draws already.
TEST_F(BladeTest, ALineThatBeginsBehindTheShieldIsCut) {
  auto enemy = Sheet("tag = 'Untagged', layer = 'Flesh', ");
  player.SetBattle(true), player.SetAttackModeManual(true);
  player.isBlock = true;
  // Unlike a press under the menu, one made behind the shield is kept: once the shield is down,
  // the rest of the drag becomes a slash.
  Mouse({200, 360}, true), Mouse({400, 360}, true);
  player.isBlock = false;
  Mouse({1100, 360}, true), Mouse({1100, 360}, false);
  EXPECT_EQ(enemy->Get<Victim>()->hits, 1);
}

TEST_F(BladeTest, ASlashThatIsDroppedCostsNothing) {
  Build("{ name = 'bar', Image = {}, EnergyBarController = { energyBar = 'bar' } }");
  player.SetBattle(true), player.SetAttackModeManual(true);
  float full = player.currentEnergy = player.curMaxEnergy();
  Mouse({200, 360}, true), Mouse({1100, 360}, true);
  // The conversation begins when the line is drawn but not yet released. It ends the aiming, and
  // the release that follows must not charge anything.
  player.isOnConversation = true;
  Mouse({1100, 360}, true), Mouse({1100, 360}, false);
  EXPECT_FALSE(player.isAiming);
  EXPECT_EQ(player.currentEnergy, full);
}
