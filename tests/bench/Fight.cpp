#include "Bench.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Blueprint.h"
#include "engine/pools/Pools.h"
#include "game/combat/Kerfline.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

static const Bench battle("the busiest battle: five monsters, their pieces, all effects", [] {
  std::string error;
  Blueprint::BuildScene(RunLua(R"(
    local objects = { { prefab = "combat/Blade" }, { prefab = "combat/Souls" }, { name = "hub", BattleManager = {} } }
    for i = 1, 5 do objects[#objects + 1] = {
      prefab = "minions/NewEyeMonster", name = "eye" .. i, active = true, position = { i - 3, 0, 0 },
      children = { { name = "Body", NewEyeMonster = { figures = { eyeHP = 1000000 } } } },
    } end
    objects[#objects + 1] = { name = "Floor", layer = "Enviroment", position = { 0, -2.2 }, Collider2D = { box = { 30, 2 } } }
    return { objects = objects })", "bench", &error), "bench");
  game::PlayerData& player = game::PlayerData::Instance();
  player.SetBattle(true);
  player.SlashStreak = 1;
  game::Slash slash{.curslashRange = 2, .damageModifier = 2};
  auto& effects = game::Config<game::PoolConfigObjects>();
  int frame = 0;
  auto fight = [&] {
    if (++frame % 20 == 0) {
      game::Kerfline::Infos cut;
      float y = float(frame % 7) * 0.1f - 0.3f;
      game::Kerfline::CustomizedSliceAllSprites({{-3, y, 0}, {3, y + 0.2f, 0}, Vec3{0, 0, -3}}, cut, "Slice", slash);
      for (auto effect :
           {&effects.blood, &effects.cutBloodSpark, &effects.parryBurst, &effects.blockSpark, &effects.incomingAttack})
        Spawn("Basic", *effect, {});
    }
    StepFrame();
  };
  for (int i = 0; i < 60; ++i) fight();
  Frames frames = Measure(600, fight);
  Row("game work of a frame, mean", frames.mean, "ms");
  Row("game work of a frame, one in a hundred", frames.worst, "ms", 4);
  Row("worst frame", frames.most, "ms", 16);
  Graphics::DrawFrame();
  Row("draw calls", Graphics::LastFrame().drawCalls, "", 200);
});
