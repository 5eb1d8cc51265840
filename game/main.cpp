#include "engine/app/Application.h"
#include "engine/app/Options.h"
#include "engine/audio/Audio.h"
#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/driver/Driver.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/Blueprint.h"
#include "engine/physics/WorldPointer.h"
#include "engine/saves/Preferences.h"
#include "engine/saves/Saves.h"
#include "engine/writing/LineIds.h"
#include "engine/writing/Rehearsal.h"
#include "game/core/ContentCheck.h"
#include "game/core/DriverAnswers.h"
#include "game/core/Gamecore.h"

using namespace engine;

int main(int count, char** words) {
  std::string script, scene;
  std::function<int()> tool;  // what a writer or designer asked for in place of the game
  Options options("vazev", VAZEV_VERSION, "Vazev: a paper theatre, a blade, and six days before the end of the world.");
  options.Add("--scene", "NAME", "start in one scene", [&](auto& value) { scene = value; })
      .Add("--drive", "FILE.lua", "play a script of the player driver and say whether it held", [&](auto& value) { script = value; })
      .Add("--check", "", "read all content and name every mistake", [&](auto&) { tool = game::PrintContentCheck; })
      .Add("--talk", "TITLE", "play one conversation here, without the game", [&](auto& title) { tool = [=] { return PlayInTerminal(title); }; })
      .Add("--talks", "COUNT", "read so many conversations at random and name the lines that never come",
           [&](auto& number) { tool = [=] { return PrintRandomReading(std::atoi(number.c_str())); }; })
      .Add("--ids", "", "give every new line of a conversation its id", [&](auto&) { tool = [] { return printf("%d lines got an id.\n", NameAllLines()), 0; }; });
  if (!options.Read(count, words)) return options.status;

  bool driven = !script.empty();
  if (driven) setenv("SDL_VIDEODRIVER", "offscreen", 0);
  Services services;
  Application::SetVersion(VAZEV_VERSION);
  Folders folders = Folders::Standard("vazev", driven || tool);
  Log::ToFile((folders.logs / "vazev.log").string());
  Saves::SetFolder(folders.saves);
  Preferences::SetFolder(folders.settings);
  Files::AddRoot(folders.content);
  Files::AddRoot(folders.program / "content");
  if (tool) return tool();
  Background::SetExact(driven);
  if (!Graphics::Open("Vazev", 1280, 720, WindowMode::Window)) return 1;
  if (!driven) Audio::Open();
  Use<Canvases>().Connect();
  WorldPointer::Connect();
  Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
  if (!game::Gamecore::Open(scene)) return 1;
  if (driven) {
    Driver driver;
    game::AnswerDriver(driver);
    return driver.Play(script);
  }
  Application::Run();
  return 0;
}
