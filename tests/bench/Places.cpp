#include <GLES3/gl3.h>

#include <ctime>

#include "Bench.h"
#include "engine/canvas/Canvases.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Blueprint.h"
#include "game/core/FSM.h"
#include "game/flow/Gamecore.h"

using namespace engine;

// One frame of each, in the middle of what moves there.
static const Bench places("places out of doors without a graphics card, summed over all cores", [] {
  Destroy(First<Camera>()->object);
  Use<Canvases>().Connect();
  Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
  for (const char* name : {"Island_Sea", "ToBeach", "ToWindMill", "MushroomForestCamp"}) {
    game::FSMState place;
    FromName(name, place);
    if (game::FSM::Instance().curStateEnum == game::FSMState::Entry) game::Gamecore::Open(name);
    else game::FSM::Instance().Switch(place);
    while (game::FSM::Instance().curStateEnum != place || game::FSM::Instance().isSceneTransited) StepFrame();
    constexpr int kFrames = 40;
    for (int i = 0; i < 150; ++i) StepFrame();
    std::clock_t work = 0;
    for (int i = -kFrames; i < kFrames; ++i) {
      StepFrame();
      std::clock_t start = std::clock();
      Graphics::DrawFrame(), glFinish();
      if (i >= 0) work += std::clock() - start;
    }
    Row(name, double(work) * 1000 / CLOCKS_PER_SEC / kFrames, "ms");
  }
  Use<World>().Quit();
});
