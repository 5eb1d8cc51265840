#include <chrono>
#include <filesystem>
#include <fstream>
#include <thread>

#include "Bench.h"
#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Blueprint.h"
#include "engine/saves/Preferences.h"
#include "engine/saves/Saves.h"
#include "engine/scenes/Scenes.h"
#include "game/core/FSM.h"
#include "game/flow/Gamecore.h"

using namespace engine;
using Clock = std::chrono::steady_clock;

static double Since(Clock::time_point start) { return std::chrono::duration<double>(Clock::now() - start).count(); }

// Plays sixty frames a second, as a player sees them, until something holds. Gives the seconds that it took.
static double PlayUntil(const std::function<bool()>& holds, double& worst) {
  auto start = Clock::now(), next = start;
  while (!holds() && Since(start) < 20) {
    worst = std::max(worst, Milliseconds(StepFrame));
    Graphics::DrawFrame();
    next = std::max(next + std::chrono::microseconds(16'667), Clock::now());
    std::this_thread::sleep_until(next);
  }
  return Since(start);
}

// In megabytes, without the code of programs and drivers, which lies in files.
static double Memory() {
  std::ifstream status("/proc/self/status");
  std::string word;
  while (status >> word && word != "RssAnon:") continue;
  double kilobytes = 0;
  status >> kilobytes;
  return kilobytes / 1024;
}

static const Bench journey("the game at its own pace, without a graphics card", [] {
  Destroy(First<Camera>()->object);
  Background::SetExact(false);
  auto folder = std::filesystem::temp_directory_path() / "vazev-bench";
  Saves::SetFolder(folder), Preferences::SetFolder(folder);
  Use<Canvases>().Connect();
  Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
  auto isIn = [](game::FSMState place) {
    return game::FSM::Instance().curStateEnum == place && !game::FSM::Instance().isSceneTransited;
  };
  double worst = 0, longest = 0;
  game::Gamecore::Open("");
  Row("from the window to the title", PlayUntil([&] { return isIn(game::FSMState::MainMenu); }, worst), "s", 2.5);
  worst = 0;
  for (auto place : {game::FSMState::Dungeon1_1, game::FSMState::DungeonExplore1, game::FSMState::DungeonExplore4,
                     game::FSMState::Island1_1}) {
    game::FSM::Instance().Switch(place);
    PlayUntil([] { return !Scenes::IsDone(); }, worst);  // the old scene is seen until then
    longest = std::max(longest, PlayUntil([&] { return isIn(place); }, worst));
  }
  Row("in the dark between two scenes, at most", longest, "s", 1);
  Row("worst frame: room for a page of pictures", worst, "ms", 16);
  Row("memory, pictures included", Memory(), "MB", 400);
  Use<World>().Quit();
  std::filesystem::remove_all(folder);
});
