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
#include "game/regions/shrine/JapaneseLoopManager.h"

using namespace engine;

// One frame of each, in the middle of what moves there: fields, woods, water, and a corridor of six paper rooms.
static const Bench places("places without a graphics card, summed over all cores", [] {
  using game::JapaneseLoopManager;
  Destroy(First<Camera>()->object);
  Use<Canvases>().Connect();
  Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
  for (const char* name : {"Island_Sea", "ToBeach", "ToWindMill", "MushroomForestCamp", "JapaneseLoop"}) {
    game::FSMState place{};
    FromName(name, place);
    JapaneseLoopManager::Instance().currentSeq = JapaneseLoopManager::AnimationSeq::Seq1;  // it runs at once
    if (game::FSM::Instance().curStateEnum == game::FSMState::Entry) game::Gamecore::Open(name);
    else game::FSM::Instance().Switch(place);
    while (game::FSM::Instance().curStateEnum != place || game::FSM::Instance().isSceneTransited) StepFrame();
    constexpr int kFrames = 40, kUntilItMoves = 500;
    for (int i = 0; i < kUntilItMoves; ++i) StepFrame();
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
