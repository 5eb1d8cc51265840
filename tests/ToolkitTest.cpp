#include <gtest/gtest.h>

#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/objects/Blueprint.h"
#include "engine/tweens/Tween.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/screen/Backgrounds.h"
#include "game/screen/ChangeSceneObject.h"
#include "game/screen/Foliage.h"
#include "game/screen/Movers.h"
#include "game/screen/PictureSwitchers.h"
#include "game/screen/Props.h"
#include "game/screen/Ropes.h"
#include "game/screen/Weather.h"

using namespace engine;
using namespace game;

class Toolkit : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Time::Reset(); }
  static Ref<Object> Build(const std::string& lua) {
    std::string error;
    Data data = RunLua("return " + lua, "test", &error);
    EXPECT_EQ(error, "");
    return Blueprint::Build(data, "test");
  }
  static void Step(int frames = 1) {
    while (frames-- > 0) {
      Time::Advance();
      Use<World>().Start(), Use<World>().FixedStep(), Use<Physics2D>().Step(), Use<World>().Frame(), Use<Tweens>().Step(), Use<World>().Free();
    }
  }
};

TEST_F(Toolkit, GrassBendsAwaySwingsBackAndSleeps) {
  auto grass = Build(R"({ name = "grass", SpriteRenderer = {}, FIBasic = { radius = 0.5, springiness = 2, reactivity = 2 } })");
  auto plant = grass->Get<FIBasic>();
  Step(2);
  EXPECT_FALSE(plant->IsEnabled());  // nobody pushes
  auto ball = Build(R"({ name = "ball", position = { -0.5, 1, 0 }, Collider2D = { radius = 0.3, isTrigger = true }, FIInteractor = { worldSpaceRadius = 0.6 } })");
  Step(40);
  EXPECT_TRUE(plant->IsEnabled());
  Vec3 top = grass->transform.Rotation() * Vec3{0, 1, 0};
  EXPECT_GT(top.x, 0.05f);
  EXPECT_NEAR(top.z, 0, 1e-3);
  ball->transform.SetPosition({9, 0, 0});
  Step(900);
  EXPECT_FALSE(plant->IsEnabled());
  EXPECT_NEAR((grass->transform.Rotation() * Vec3{0, 1, 0}).x, 0, 0.02);
}
