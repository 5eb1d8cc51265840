#include "Bench.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"

using namespace engine;

static const Bench busy("a busy scene", [] {
  std::string error;
  Blueprint::BuildScene(RunLua(R"(
    local pictures, objects = { "door", "bed", "katana", "window", "bowl", "chain" }, {}
    local function sheet(name, i, more)
      local object = { name = name, position = { (i % 20 - 10) * 0.3, (i // 20 - 7) * 0.25, i % 7 }, scale = 0.3, SpriteRenderer = { picture = "regions/dungeon/cell#" .. pictures[i % 6 + 1] } }
      for key, value in pairs(more) do object[key] = value end
      return object
    end
    for i = 1, 140 do objects[#objects + 1] = sheet("still", i, {}) end
    for i = 1, 100 do objects[#objects + 1] = sheet("solid", i, { Collider2D = { isTrigger = i % 2 == 0 }, Body2D = {} }) end
    for i = 1, 6 do
      local parts, tracks = {}, {}
      for k = 1, 10 do
        parts[k] = sheet("Part" .. k, k, {})
        tracks["Part" .. k] = { rotation = { 0, 0, 0.5, 30, 1, 0 }, y = { 0, 0, 0.4, 0.1, 1, 0 } }
      end
      objects[#objects + 1] = { name = "beast", children = parts, Animator = { rig = { states = { Idle = { loop = true, clip = { length = 1, tracks = tracks } } } } } }
    end
    for i = 1, 5 do
      objects[#objects + 1] = { name = "sparks", ParticleSystem = { pictures = { "regions/dungeon/cell#bowl" }, rate = 100, life = 1, looping = true, gravity = 1 } }
    end
    return { objects = objects })", "bench", &error), "bench");
  for (auto& sprite : AllOf<SpriteRenderer>()) {
    if (sprite->object->Name() == "still")
      Rotate(&sprite->object->transform, {0, 0, 40}, 1).Loops(-1, Loop::BackAndForth);
    if (sprite->object->Name() == "solid" && sprite->object->Id() % 5 < 3)
      MoveLocal(&sprite->object->transform, {0, 1, 2}, 2).Loops(-1, Loop::BackAndForth);
  }
  for (int i = 0; i < 600; ++i) StepFrame();
  long before = Allocations();
  Frames frames = Measure(600, StepFrame);
  Row("game work of a frame, mean", frames.mean, "ms");
  Row("game work of a frame, one in a hundred", frames.worst, "ms", 4);
  Row("allocations a frame", double(Allocations() - before) / 600, "", 0.01);
  Frames drawing = Measure(20, Graphics::DrawFrame);
  Row("drawing, without a graphics card", drawing.mean, "ms");
  Row("sprites drawn in a second", double(AllOf<SpriteRenderer>().size()) * 1000 / drawing.mean, "");
  Row("draw calls", Graphics::LastFrame().drawCalls, "", 100);
});

static const Bench throughput("a second of work", [] {
  Ref<Object> one = Create("one");
  one->Add<SpriteRenderer>();
  Row("objects cloned and destroyed", PerSecond(20000, [&] { Destroy(Clone(one)); }), "");
  Use<World>().Free();
  for (int i = 0; i < 10000; ++i) Value(0, 1, 1000, [](float) {});
  Row("steps of tweens", 10000 * PerSecond(50, StepFrame), "");
  std::string error;
  ScriptLua& lua = Use<Dialogue>().Lua();
  Row("conditions of conversations", PerSecond(50000, [&] { lua.Run("return Int('Day') > 2", "bench"); }), "");
  Row("small Lua tables read", PerSecond(2000, [&] { RunLua("return { a = 1, b = { 1, 2, 3 } }", "bench", &error); }),
      "");
});
