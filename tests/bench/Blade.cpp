#include "Bench.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Blueprint.h"
#include "engine/physics/Physics2D.h"
#include "game/combat/Kerfline.h"

using namespace engine;

static const Bench blade("fifty sprites in one slash", [] {
  std::string error;
  Blueprint::Build(RunLua("return { name = 'Slices', SlicesPoolManager = {} }", "bench", &error), "bench");
  Blueprint::BuildScene(RunLua(R"(
    local objects = { { name = "Floor", layer = "Enviroment", position = { 0, -2.6 }, Collider2D = { box = { 30, 1 } } } }
    for i = 1, 50 do
      objects[#objects + 1] = { name = "sheet" .. i, tag = "Slice", layer = "Wood", position = { 0, (i - 25) * 0.04, 1 }, scale = 0.4, Collider2D = {}, Body2D = {},
        SpriteRenderer = { picture = "regions/dungeon/cell#" .. ({ "bed", "door", "katana", "window" })[i % 4 + 1] } }
    end
    return { objects = objects })", "bench", &error), "bench");
  for (int i = 0; i < 5; ++i) StepFrame();
  for (int slash = 1; slash <= 4; ++slash) {
    game::Kerfline::Infos cut;
    float x = 0.06f * float(slash - 2);
    double time = Milliseconds([&] {
      game::Kerfline::CustomizedSliceAllSprites({{x, -3, 0}, {x + 0.1f, 3, 0}, Vec3{0, 0, -3}}, cut, "Slice", {});
    });
    if (slash == 1 || slash == 4)
      Row(slash == 1 ? "the first slash" : "the fourth, through their pieces", time, "ms", 8);
    Frames after = Measure(40, StepFrame);
    if (slash == 4) Row("worst frame after it", after.most, "ms", 8);
  }
  Measure(400, StepFrame);
  Row("a frame with 200 pieces lying about", Measure(200, StepFrame).worst, "ms", 4);
  Graphics::DrawFrame();
  Row("draw calls", Graphics::LastFrame().drawCalls, "", 100);
});
