/*
 * Plays the game twice in one process and compares what was seen as one long text. Each run makes
 * its own Services, goes from the title into a dungeon, and writes down time, state, language,
 * sprites and story variables on the way. Anything that outlives its run shows up as a difference
 * in the second text.
 */
#include <gtest/gtest.h>

#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"
#include "engine/saves/Preferences.h"
#include "engine/saves/Saves.h"
#include "engine/text/Texts.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/flow/Gamecore.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

// Everything that there is after a while, from the title into a scene.
static std::string PlayAWhile() {
  Services services;
  ScratchFolder folder;
  for (const char* root : {"content", BUILT "/content"}) Files::AddRoot(root);
  Saves::SetFolder(folder), Preferences::SetFolder(folder);
  Background::SetExact(true);
  Use<Canvases>().Connect();
  Blueprint::Build(LoadLua("core/cameras.prefab.lua"), "core/cameras.prefab.lua")->Keep();
  Gamecore::Open("");
  std::string seen;
  auto look = [&](int frames) {
    for (int i = 0; i < frames; ++i) StepFrame();
    // The random number is part of the record because it differs as soon as one run has drawn more
    // or fewer numbers than the other.
    seen += Text(Time::now, " ", Time::scale, " ", NameOf(FSM::Instance().curStateEnum), " ", Texts::Language(), " ",
                 Random::Int(0, 1000000), "\n");
    for (auto& place : AllOf<SpriteRenderer>())
      seen += Text(place->object->Path(), " ", place->object->Id(), " ", place->object->transform.Position().x, "\n");
    for (auto& [name, value] : Use<StoryStore>().Variables()) seen += name + "\n";
  };
  look(300);
  FSM::Instance().Switch(FSMState::Dungeon1_1);
  look(600);
  // Done after the last look, so the first text does not show it. If a changed variable, language,
  // time scale or flag survived the run, the next one would start from it.
  Use<StoryStore>().Set("Moon", 3), Texts::SetLanguage("zh"), Time::scale = 0.3f;
  PlayerData::Instance().isSheath = false;
  Use<World>().Quit();
  return seen;
}

TEST(TwoGames, InOneProcessStartAlike) {
  std::string first = PlayAWhile();
  // Two runs that both stayed at the title would be alike too, so the first has to have reached
  // the dungeon, in English.
  EXPECT_NE(first.find("Dungeon1_1 en"), first.npos) << first;
  EXPECT_EQ(PlayAWhile(), first);
}
